/**
 * Ends the process with code 1 on an unfit Node; 21.x fails whatever its minor version.
 */
const [major, minor] = process.versions.node.split('.').map(Number);

// What the bundler asks for.
const isFit = major > 22 || (major === 22 && minor >= 12) || (major === 20 && minor >= 19);

if (!isFit) {
  console.error(`Rivanta needs Node 20.19, 22.12 or later; this is ${process.versions.node}.`);
  process.exit(1);
}
