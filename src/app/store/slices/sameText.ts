export const sameText = (one: unknown, other: unknown): boolean =>
  JSON.stringify(one) === JSON.stringify(other);

/** Whether the change's first field is new to the record or has another value there. */
export function firstFieldDiffers(
  change: Record<string, unknown>,
  record: Record<string, unknown>,
): boolean {
  const [name] = Object.keys(change);
  return name !== undefined && !(name in record && sameText(change[name], record[name]));
}
