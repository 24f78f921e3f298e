/** The first record for each value of the field, in the order of the list. */
export function firstOfEach<Item extends object>(list: Item[], field: keyof Item): Item[] {
  const seen = new Set<unknown>();
  return list.filter((item) => !seen.has(item[field]) && seen.add(item[field]));
}
