/** Compares dotted versions part by part, as numbers. A part that the other one lacks counts as 0. */
export function isLater(version: string, than: string): boolean {
  const other = than.split('.').map(Number);
  for (const [place, part] of version.split('.').map(Number).entries()) {
    const difference = part - (other[place] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
}
