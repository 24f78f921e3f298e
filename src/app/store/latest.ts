let asked = 0;
/** The number of the question whose answer was taken last, by what it was about. */
const taken = new Map<string, number>();

/** Hands the answer on, unless that to a later question about the same has come first. Answers what was told. */
export async function latest<Told>(
  about: string,
  ask: () => Promise<Told | undefined>,
  take: (told: Told) => void,
): Promise<Told | undefined> {
  const mine = (asked += 1);
  const told = await ask();
  if (told === undefined || mine < (taken.get(about) ?? 0)) return told;
  taken.set(about, mine);
  take(told);
  return told;
}
