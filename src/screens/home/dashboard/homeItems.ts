/*
 * Turns the stored activity, goals, unit and device into the list of values that the home screen
 * draws. Each value is first cleaned of missing numbers and given its text, unit, icon and colour.
 * The list then loses the body temperature where no suitable watch is known. In a last pass the
 * goals give the percent, and the product decides what is dimmed and what can be opened. It keeps
 * no state: the same sources and language give the same list.
 */
import { ACTTYPE, goalKeyOf, type ActivityName } from '@/app/config/activityTypes';
import { HALVO, PEMRA4, VIRELL, VIRELLPLUS } from '@/app/config/productIds';
import type { HomeRecord } from '@/app/store/types/cache';
import type { LocalState } from '@/app/store/types/local';
import { numToFloat } from '@/app/utils/numbers/rounding';
import { convertValueByUnit, UNIT_TYPE } from '@/app/utils/units/conversion';
import { isHaveTemperatureDevice, isPemra4 } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import type { IconName } from '@/ui';
import { themes } from '@/ui/theme/themes';
import { bandOf, temperatureScale } from '../temperatureScale';

/** One value of the home screen, ready to be drawn. */
export interface HomeItem {
  type: ActivityName;
  /** As people read it. */
  text: string;
  unit: string;
  icon: IconName;
  /**
   * Fixed for each type except the body temperature, whose colour follows its band.
   */
  color: string;
  /** Percent of the goal; what has none is whole. */
  rate: number;
  /** The current watch doesn't measure it. */
  isDimmed: boolean;
  /** Whether there are details to open. */
  isOpen: boolean;
}

const { chartColor, color } = themes;

/** What a watch doesn't measure; another one of the same account may have. */
const unmeasured: Record<string, ActivityName[]> = {
  [PEMRA4]: [ACTTYPE.DURATION, ACTTYPE.HRATE],
  pemra4hr: [ACTTYPE.DURATION],
  [VIRELL]: [ACTTYPE.DURATION],
};

/** Values that have no details while they are 0. */
const openWithValue = (product: string): ActivityName[] => [
  ACTTYPE.BODY_TEMPERATURE,
  ...(product === VIRELLPLUS ? [ACTTYPE.DURATION] : (unmeasured[product] ?? [])),
];

/**
 * The keys are the answers of bandOf, so their spelling, capital L included, has to match it.
 */
const bandColors = { Low: chartColor.orange, normal: chartColor.green, high: chartColor.red };

/**
 * Whole percent, capped at 100: 3500 of 7000 gives 50, 9000 of 7000 gives 100. A goal that is 0,
 * negative or not a number gives 0 instead of a division by it.
 */
const reached = (value: number, goal: number): number =>
  goal > 0 ? Math.round(100 * Math.min(value / goal, 1)) : 0;

/** What the values are made of. */
export interface HomeSources extends Pick<
  LocalState,
  'goals' | 'unit' | 'device' | 'deviceStorage'
> {
  activity: HomeRecord;
}

/**
 * A connected device decides alone. Otherwise one suitable watch among the paired ones is enough,
 * whatever the type of the device that is away.
 */
const needsTemperature = ({ device, deviceStorage }: HomeSources): boolean =>
  device.isConnect
    ? isHaveTemperatureDevice(device.type)
    : deviceStorage.some(({ type }) => isHaveTemperatureDevice(type));

/**
 * Converts before it shortens to one decimal, so the number is exact in the unit that is shown.
 * The last argument depends on the product: 4.96 km becomes 4.9 on a Halvo and 5 on a Corvik3.
 */
function distanceIn({ activity, unit, device: { type } }: HomeSources): number {
  const value = activity.DISTANCE || 0;
  const distance = convertValueByUnit({ value, type: UNIT_TYPE.DISTANCE, unit });
  return numToFloat(distance, 1, !(type === HALVO || isPemra4(type)));
}

function temperature({ activity, unit }: HomeSources) {
  const value = activity.BODY_TEMPERATURE || 0;
  // A missing or 0 temperature keeps the value 0, which later also closes its details.
  if (!value) return { value, text: '--', color: color.gray };
  const shown = numToFloat(convertValueByUnit({ value, type: UNIT_TYPE.TEMPERATIRE, unit }), 1);
  // The band is looked up with the converted number and its unit, so the colour agrees with the
  // text. The fixed decimal keeps 37 as "37.0".
  return { value, text: shown.toFixed(1), color: bandColors[bandOf(shown, unit)] };
}

/** The values of the home screen in their order. */
export function homeItems(sources: HomeSources): HomeItem[] {
  const { activity, goals, unit, device } = sources;
  // Missing values and those that are no number count as 0.
  const counted = (type: 'STEPS' | 'DURATION' | 'CAL' | 'SLEEP') => Number(activity[type]) || 0;
  const distance = distanceIn(sources);
  // A stored rate can be -1. It becomes 0 here, which reads "--".
  const heartRate = Math.max(activity.AVGRATE || 0, 0);
  const bodyTemperature = temperature(sources);

  type Shown = Omit<HomeItem, 'type' | 'rate' | 'isDimmed' | 'isOpen'> & { value: number };
  // The order of these keys is the order of the list that is returned.
  const items: Record<ActivityName, Shown> = {
    [ACTTYPE.DISTANCE]: {
      value: distance,
      text: String(distance),
      unit: i18n.t('enumerable.units.distance')[unit],
      icon: 'homeDistance',
      color: chartColor.green,
    },
    [ACTTYPE.DURATION]: {
      value: counted('DURATION'),
      text: String(counted('DURATION')),
      unit: i18n.t('MINS'),
      icon: 'homeActiveTime',
      color: chartColor.mintGreen,
    },
    [ACTTYPE.HRATE]: {
      value: heartRate,
      text: heartRate ? String(heartRate) : '--',
      unit: i18n.t('BPM'),
      icon: 'homeHeartRate',
      color: chartColor.red,
    },
    [ACTTYPE.STEPS]: {
      value: counted('STEPS'),
      text: String(counted('STEPS')),
      unit: i18n.t('STEPS'),
      icon: 'homeStep',
      color: chartColor.yellow,
    },
    [ACTTYPE.SLEEP]: {
      value: counted('SLEEP'),
      text: counted('SLEEP').toFixed(1),
      unit: i18n.t('HOURS'),
      icon: 'homeSleep',
      color: chartColor.blue,
    },
    [ACTTYPE.CAL]: {
      value: counted('CAL'),
      text: String(counted('CAL')),
      unit: i18n.t('KCAL'),
      icon: 'homeCalorie',
      color: chartColor.pink,
    },
    [ACTTYPE.BODY_TEMPERATURE]: {
      ...bodyTemperature,
      unit: temperatureScale[unit].sign,
      icon: 'bodyTemperature',
    },
  };
  const types = (Object.keys(items) as ActivityName[]).filter(
    (type) => type !== ACTTYPE.BODY_TEMPERATURE || needsTemperature(sources),
  );

  // What has no goal gets a full 100, even without a value. The sleep goal is kept in seconds
  // while the value is in hours, so a goal of 28800 is divided to 8. The other goals are compared
  // as they stand, the distance in the unit that is shown.
  const rateOf = (type: ActivityName, value: number) => {
    const key = goalKeyOf(type);
    if (!key) return 100;
    return reached(value, Number(goals[key]) / (key === 'sleep' ? 3600 : 1));
  };

  // Without a type the product is empty: nothing is dimmed, and only a body temperature of 0 is
  // closed.
  const { type: product = '' } = device;
  return types.map((type) => {
    // The bare number serves the percent and the details below, and is left out of the item.
    const { value, ...item } = items[type];
    return {
      type,
      ...item,
      rate: rateOf(type, value),
      isDimmed: Boolean(unmeasured[product]?.includes(type)),
      isOpen: value !== 0 || !openWithValue(product).includes(type),
    };
  });
}
