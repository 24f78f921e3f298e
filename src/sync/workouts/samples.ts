/** What a watch measured at one moment of a workout. */
export interface Sample {
  updateTime: string;
  [measured: string]: unknown;
}

/** Joins what was measured at the same time. Where two say the same thing, the later one holds. */
export function mergeByTime(samples: readonly Sample[]): Sample[] {
  const merged = new Map<string, Sample>();
  for (const sample of samples)
    merged.set(sample.updateTime, { ...merged.get(sample.updateTime), ...sample });
  return [...merged.values()];
}

/** The fields under the names that the map gives them; others keep theirs. */
export const renamed = (
  fields: object,
  names: Readonly<Record<string, string>>,
): Record<string, unknown> =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [names[name] ?? name, value]));
