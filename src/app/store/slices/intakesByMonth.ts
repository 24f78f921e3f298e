import dayjs from 'dayjs';
import type { EbroltIntake } from '../types/ebrolt';

/** Which of two records of one drink holds: the one stored or the one that arrived. */
function settled(stored: EbroltIntake, arrived: EbroltIntake): EbroltIntake {
  if (stored.isDelete) return stored;
  if (arrived.isDelete) return { ...stored, isDelete: true };
  if (stored.id) return { ...stored, value: arrived.value };
  return stored.value > arrived.value ? stored : arrived;
}

/** Puts the drinks into the lists of their months; one instant is one drink. */
export function intakesByMonth(
  months: Record<string, EbroltIntake[]>,
  drinks: EbroltIntake[],
): Record<string, EbroltIntake[]> {
  const merged = { ...months };
  for (const drink of drinks) {
    const arrived = { ...drink, isDelete: drink.isDelete ?? false };
    const month = dayjs(drink.datetime).format('YYYY-MM');
    const list = merged[month] ?? [];
    const instant = dayjs(drink.datetime).valueOf();
    const isSame = ({ datetime }: EbroltIntake) => dayjs(datetime).valueOf() === instant;
    merged[month] = list.some(isSame)
      ? list.map((stored) => (isSame(stored) ? settled(stored, arrived) : stored))
      : [...list, arrived];
  }
  return merged;
}
