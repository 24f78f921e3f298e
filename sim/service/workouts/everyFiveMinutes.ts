import type { Workout } from './Workout';

const SPAN = 300;

/**
 * A workout's samples, drawn together. Steps and calories are only known of the whole, and spread over it; the calories as
 * the kilocalories that their chart shows.
 */
export function everyFiveMinutes(workout: Workout): Record<string, number>[] {
  const { duration, steps = 0, calories = 0, sportItems } = workout;
  return Array.from({ length: Math.max(1, Math.ceil(duration / SPAN)) }, (_, at) => {
    const start = at * SPAN;
    const end = Math.min(duration, start + SPAN);
    const share = duration ? (end - start) / duration : 1;
    const within = sportItems.filter(({ time = 0 }) => time >= start && time < start + SPAN);
    const mean = (field: string) => {
      const values = within.flatMap((sample) => sample[field] ?? []);
      const sum = values.reduce((total, value) => total + value, 0);
      return values.length ? { [field]: Math.round(sum / values.length) } : {};
    };
    return {
      time: start,
      ...mean('altitude'),
      ...mean('pace'),
      ...mean('heartrate'),
      step: Math.round(steps * share),
      calorie: Math.round((calories * share) / 1000),
    };
  });
}
