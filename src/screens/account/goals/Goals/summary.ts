import { DatePattern } from '@/app/config/dateOrders';
import { METRIC } from '@/app/config/measurement';
import type { CacheState } from '@/app/store/types/cache';
import type { Goals } from '@/app/store/types/local';
import { fillDate } from '@/app/utils/text/digits';
import { i18n } from '@/i18n/i18n';
import type { IconName } from '@/ui';

export interface SummaryItem {
  /** The page on which it is changed. */
  route: 'Country' | 'Height' | 'Weight' | 'Birth' | 'Steps' | 'Distance' | 'Active' | 'Calories';
  icon: IconName;
  value: string;
  unit: string;
}

/** A quarter of the page has room for six letters. */
const cut = (name: string) => (name.length > 6 ? `${name.slice(0, 6).trimEnd()}…` : name);

const heightText = (height: number, unit: string): string => {
  if (unit === METRIC) return String(height);
  const inches = Math.round(height);
  return `${Math.floor(inches / 12)},${inches % 12}`;
};

const dayAndMonth = ([, month = 0, day = 1]: readonly number[], order: DatePattern) => {
  const parts = [fillDate(day), fillDate(month + 1)];
  return (order === DatePattern.DDMMYY ? parts : parts.reverse()).join(' / ');
};

/** What was entered, in a row for the person and one for the goals. */
export function summary(
  { profile, unit }: Pick<CacheState, 'profile' | 'unit'>,
  goals: Goals,
  order: DatePattern,
): [SummaryItem[], SummaryItem[]] {
  const { country, height, heightUnit, weight, weightUnit, dateOfBirth } = profile;
  const countries: Record<string, string> = i18n.t('country');
  const { length, quality, distance } = i18n.t('enumerable.units');
  return [
    [
      { route: 'Country', icon: 'region', value: cut(countries[country] ?? ''), unit: country },
      {
        route: 'Height',
        icon: 'ruler',
        value: heightText(height, heightUnit),
        unit: length[heightUnit],
      },
      { route: 'Weight', icon: 'weight1', value: String(weight), unit: quality[weightUnit] },
      {
        route: 'Birth',
        icon: 'birthday1',
        value: dayAndMonth(dateOfBirth, order),
        unit: String(dateOfBirth[0]),
      },
    ],
    [
      { route: 'Steps', icon: 'steps', value: goals.step, unit: i18n.t('STEPS') },
      { route: 'Distance', icon: 'location', value: goals.distance, unit: distance[unit] },
      { route: 'Active', icon: 'clock', value: goals.duration, unit: i18n.t('MINS') },
      { route: 'Calories', icon: 'calorie', value: goals.calorie, unit: i18n.t('KCAL') },
    ],
  ];
}
