/*
 * Holds what the detail page needs to present an activity: its unit, icon and colour, the key of
 * its goal, the text of a total and the percentage reached. The tables are built once when the
 * module loads, while units and texts are looked up at each call.
 */
import {
  ACTTYPE,
  activityNames,
  type ActivityName,
  type GoalKey,
  goalKeyOf,
} from '@/app/config/activityTypes';
import { numToFloat } from '@/app/utils/numbers/rounding';
import { i18n } from '@/i18n/i18n';
import { currentUnit } from '@/sync/units/currentUnit';
import type { IconName } from '@/ui';
import { themes } from '@/ui/theme/themes';
import { bandColors } from '../temperatureScale';

const { chartColor } = themes;

/** How the detail page shows each activity. */
export const ACT_CONFIG: Record<
  ActivityName,
  { unit: () => string; icon?: IconName; color: string }
> = {
  STEPS: { unit: () => i18n.t('STEPS'), icon: 'homeStep', color: chartColor.yellow },
  DISTANCE: {
    // Being functions, the units follow a change of language or measurement system without the
    // table being rebuilt.
    unit: () => i18n.t('enumerable.units.distance')[currentUnit.unit()],
    icon: 'homeDistance',
    color: chartColor.green,
  },
  CAL: { unit: () => i18n.t('KCAL'), icon: 'homeCalorie', color: chartColor.pink },
  DURATION: { unit: () => i18n.t('MINS'), icon: 'homeActiveTime', color: chartColor.mintGreen },
  AVGRATE: { unit: () => i18n.t('AVGBPM'), icon: 'homeHeartRate', color: chartColor.red },
  SLEEP: { unit: () => i18n.t('MINS'), color: chartColor.blue },
  BODY_TEMPERATURE: {
    // The word for an average stands here because toShow already puts the degree unit behind the
    // value.
    unit: () => i18n.t('AVERAGE'),
    icon: 'bodyTemperature',
    color: bandColors.normal,
  },
};

/** Under which key the goal of an activity is kept; heart rate and body temperature have none. */
export const mapStdGoals = Object.fromEntries(
  activityNames.map((name) => [name, goalKeyOf(name)]),
) as Partial<Record<ActivityName, GoalKey>>;

/** A total as people read it, also one that isn't known. */
export function toShow(activity: ActivityName, value: number | undefined): string {
  // Only undefined counts as unknown here; 0 steps still reads "0".
  if (value === undefined) return '--';
  switch (activity) {
    case ACTTYPE.STEPS:
    case ACTTYPE.CAL:
      return String(Math.round(value));
    case ACTTYPE.DISTANCE:
    case ACTTYPE.SLEEP:
      // One decimal is kept even when it is zero: 4.96 becomes "5.0".
      return value.toFixed(1);
    case ACTTYPE.HRATE:
      // A heart rate of 0 means that there is no reading, so it shows as dashes.
      return String(value || '--');
    case ACTTYPE.BODY_TEMPERATURE:
      // The unit makes this text unfit for Number, unlike the totals that are compared with a
      // goal.
      return `${numToFloat(value, 1)} ${currentUnit.show()}`;
    default:
      return String(value);
  }
}

/** Percent of the goal, 100 at most. */
export const achieved = (total: number, goal: number): number =>
  goal > 0 ? Math.min(Math.round((100 * total) / goal), 100) : 0;
