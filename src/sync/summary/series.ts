/** A period's values in their order, as the phone keeps them beside the smallest and the largest of all. */
export interface Series {
  values: (number | null)[];
  min: number | null;
  max: number | null;
}

const shown = (value: number | null | undefined) => String(value ?? null);
const read = (text: unknown): number | null =>
  text === undefined || text === 'null' ? null : Number(text);

export const writeSeries = ({ values, min, max }: Series): string =>
  JSON.stringify({ values: values.map(shown).join('|'), min: shown(min), max: shown(max) });

export function readSeries(text: string): Series {
  const { values, min, max } = JSON.parse(text) as { values: string; min: string; max: string };
  return { values: values.split('|').map(read), min: read(min), max: read(max) };
}
