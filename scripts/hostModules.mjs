import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import prettier from 'prettier';
import ts from 'typescript';
import { project, stop } from './prepare.mjs';

/**
 * Writes what each module of a host app has to do, out of the types with which the app calls it: all that a module takes
 * and tells stands in its own section. The simulated handset gets the number of arguments of each operation. With `--check`
 * it only looks whether both are still true.
 */

const document = join(project, 'docs/host-modules.md');
const counts = join(project, 'sim/handset/argumentCounts.json');
const registry = join(project, 'src/root/hostModules.ts');
const intro = `# The modules of a host app, one by one

Written by \`node scripts/hostModules.mjs\` from the app's own types: change those, not this. [What a host app brings](host-app.md) says which platform needs which module, and what is missing without it.

A module is found by its name in \`NativeModules\`. Every argument is given, in this order, and an operation answers by a promise: \`void\` for one of which only the end counts. A failure rejects with a text. Numbers are doubles, \`unknown\` is never looked into, and of an enumeration the value is passed on, not the name. An event goes out by its name, with one value.
`;

const { config } = ts.readConfigFile(join(project, 'tsconfig.json'), ts.sys.readFile);
const { options } = ts.parseJsonConfigFileContent({ ...config, include: [] }, ts.sys, project);
const program = ts.createProgram([registry], { ...options, noEmit: true });
const checker = program.getTypeChecker();

const isOurs = (declaration) =>
  declaration.getSourceFile().fileName.startsWith(join(project, 'src'));

/** Where the name of a type, or of a value that a type speaks of, is declared. */
function declarationOf(name) {
  let symbol = checker.getSymbolAtLocation(name);
  if (symbol && symbol.flags & ts.SymbolFlags.Alias) symbol = checker.getAliasedSymbol(symbol);
  const [declaration] = symbol?.declarations ?? [];
  if (!declaration || !isOurs(declaration) || ts.isTypeParameterDeclaration(declaration)) return;
  if (ts.isEnumMember(declaration)) return declaration.parent;
  if (ts.isVariableDeclaration(declaration)) return declaration.parent.parent;
  const isWhole = ts.isInterfaceDeclaration(declaration) || ts.isTypeAliasDeclaration(declaration);
  return isWhole || ts.isEnumDeclaration(declaration) ? declaration : undefined;
}

/** The words that comments name: enumerations and constants. */
const words = new Map(
  program
    .getSourceFiles()
    .filter(({ fileName }) => fileName.startsWith(join(project, 'src/app/config')))
    .flatMap(({ statements }) => statements)
    .flatMap((statement) => {
      if (ts.isEnumDeclaration(statement)) return [[statement.name.text, statement]];
      if (!ts.isVariableStatement(statement)) return [];
      return [[statement.declarationList.declarations[0].name.getText(), statement]];
    }),
);

/** Everything that the node speaks of, in the order in which it does. */
function spokenOf(node, found = new Set()) {
  const note = (declaration) => {
    if (!declaration || found.has(declaration)) return;
    found.add(declaration);
    // The values of an enumeration are all there is to it.
    if (!ts.isEnumDeclaration(declaration)) spokenOf(declaration, found);
  };
  const visit = (inner) => {
    if (ts.isIdentifier(inner)) note(declarationOf(inner));
    ts.forEachChild(inner, visit);
  };
  ts.forEachChild(node, visit);
  for (const [, word] of node.getFullText().matchAll(/`(\w+)`/g)) note(words.get(word));
  return found;
}

/** The comment that belongs to the node alone. */
function remark(node) {
  const text = node.getFullText().slice(0, node.getStart() - node.getFullStart());
  const last = text
    .split(/\n\s*\n/)
    .at(-1)
    .trim();
  return last && `${last}\n`;
}

/** What a file says of all that follows in it. */
const foreword = (node) => /\n\n\/\/ (.+)\n\n/.exec(node.getSourceFile().text)?.[1];

/** An enumeration with its values written out, anything else as it stands. */
function written(node) {
  if (!ts.isEnumDeclaration(node)) return remark(node) + node.getText().replace(/^export /, '');
  const members = node.members.map(
    (member) =>
      `${remark(member)}${member.name.getText()} = ${JSON.stringify(checker.getConstantValue(member))},`,
  );
  return `${remark(node)}enum ${node.name.text} {\n${members.join('\n')}\n}`;
}

/** The members of an interface of the registry and of those that it extends, by name. */
function membersOf(name) {
  const [symbol] = checker
    .getExportsOfModule(checker.getSymbolAtLocation(program.getSourceFile(registry)))
    .filter((each) => each.name === name);
  const members = checker.getPropertiesOfType(checker.getDeclaredTypeOfSymbol(symbol));
  return new Map(members.map((member) => [member.name, member.valueDeclaration]));
}

const modules = membersOf('HostModules');
const events = membersOf('HostEvents');

function section(name) {
  const sent = events.get(name);
  const all = [...spokenOf(modules.get(name))];
  const [module] = all;
  if (sent) for (const each of spokenOf(sent)) if (!all.includes(each)) all.push(each);
  const parts = [written(module)];
  if (sent) parts.push(`${remark(sent)}interface Events ${eventsIn(sent.type)}`);
  parts.push(
    ...all
      .slice(1)
      .filter((each) => !isListOfEvents(each, sent))
      .map(written),
  );
  const said = foreword(module);
  return `## ${name}\n\n${said ? `${said}\n\n` : ''}\`\`\`ts\n${parts.join('\n\n')}\n\`\`\`\n`;
}

/** How many arguments each operation takes; a phone refuses every other number. */
function argumentCounts(name) {
  const type = checker.getTypeAtLocation(modules.get(name));
  const count = (operation) => {
    const [signature] = checker.getTypeOfSymbol(operation).getCallSignatures();
    const each = signature.parameters.map((parameter) => {
      const isRest = parameter.valueDeclaration?.dotDotDotToken;
      return isRest ? checker.getTypeArguments(checker.getTypeOfSymbol(parameter)).length : 1;
    });
    return each.reduce((sum, one) => sum + one, 0);
  };
  return Object.fromEntries(type.getProperties().map((each) => [each.name, count(each)]));
}

const listOfEvents = (type) => (ts.isTypeReferenceNode(type) ? declarationOf(type.typeName) : type);
const isListOfEvents = (node, sent) => sent && listOfEvents(sent.type) === node;
/** The braces and what is between them, wherever the events are listed. */
const eventsIn = (type) =>
  listOfEvents(type)
    .getText()
    .replace(/^[^{]*/, '');

/** Modules that some file calls and the registry doesn't know. */
function unlisted() {
  const files = readdirSync(join(project, 'src'), { recursive: true }).filter((name) =>
    /(?<!\.test)\.tsx?$/.test(name),
  );
  const called = files.flatMap((name) =>
    [
      ...readFileSync(join(project, 'src', name), 'utf8').matchAll(
        /nativeModule<[^(]+\(\s*'(\w+)'/g,
      ),
    ].map(([, module]) => module),
  );
  return called.filter((name) => !modules.has(name));
}

const missing = unlisted();
if (missing.length > 0) stop(`src/root/hostModules.ts lacks ${missing.join(', ')}`);

const names = [...modules.keys()].sort((one, other) => one.localeCompare(other));
const overview = readFileSync(join(project, 'docs/host-app.md'), 'utf8');
const isFeature = (name) => modules.get(name).getSourceFile().fileName.includes('/device/');
const untold = names.filter((name) => !isFeature(name) && !overview.includes(`\`${name}\``));
if (untold.length > 0) stop(`docs/host-app.md doesn't name ${untold.join(', ')}`);

const made = {
  [document]: [intro, ...names.map(section)].join('\n'),
  [counts]: JSON.stringify(Object.fromEntries(names.map((name) => [name, argumentCounts(name)]))),
};
for (const [filepath, raw] of Object.entries(made)) {
  const text = await prettier.format(raw, {
    ...(await prettier.resolveConfig(filepath)),
    filepath,
  });
  if (!process.argv.includes('--check')) writeFileSync(filepath, text);
  else if (readFileSync(filepath, 'utf8') !== text)
    stop(
      `${relative(project, filepath)} is out of date: node scripts/hostModules.mjs writes it anew.`,
    );
}
