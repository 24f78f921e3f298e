import { refusal } from '../Site';

const dayAfter = (day: string, days: number) =>
  new Date(Date.parse(day) + days * 86_400_000).toISOString().slice(0, 10);

const lengths = {
  'of-day': () => 1,
  'of-week': () => 7,
  'of-month': (first: string) =>
    new Date(Date.UTC(Number(first.slice(0, 4)), Number(first.slice(5, 7)), 0)).getUTCDate(),
};

/** Every day of the period, "YYYY-MM-DD". A month is named "YYYY-MM", everything else by its first day. */
export function daysOf(period: string, date: string): string[] {
  const first = period === 'of-month' ? `${date}-01` : date;
  const length = lengths[period as keyof typeof lengths];
  if (!length || !/^\d{4}-\d\d-\d\d$/.test(first) || Number.isNaN(Date.parse(first)))
    throw refusal(404, 'There is no such period');
  return Array.from({ length: length(first) }, (_, at) => dayAfter(first, at));
}
