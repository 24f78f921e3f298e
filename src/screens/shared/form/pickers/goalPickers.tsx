/*
 * Editors for daily goals, each turning a list of numbers into labelled wheel items and leaving
 * the draft and its confirmation to `WheelPicker` or `UnitPicker`. Some lists are fixed, others
 * are read from the watch after mounting. A stored text is converted with `Number` on the way in,
 * so numbers are handed back.
 */
import { useEffect, useState } from 'react';
import { range } from '@/app/utils/lists/ranges';
import { ble } from '@/device/ble';
import type { RangeConfig } from '@/device/capabilities/DeviceSpecify';
import { i18n } from '@/i18n/i18n';
import type { EditorProps } from '../EditorProps';
import { UnitPicker } from './UnitPicker';
import { WheelPicker } from './WheelPicker';

/** Goals are stored as texts, and wheels compare strictly. */
type GoalProps = EditorProps<number | string, number>;

const HOUR = 3600;

/** What the connected model offers: nothing until it is known, and nothing without a watch. */
function useOffered(read: () => Promise<RangeConfig | undefined>): number[] {
  // Until the range arrives the list is empty, yet the wheel's value stands: confirming steps
  // early hands back the stored goal, or 7000.
  const [offered, setOffered] = useState<RangeConfig>();
  // `read` must keep its identity between renders, or the effect would ask the watch again each
  // time. `void` keeps the promise from being returned to React as a cleanup.
  useEffect(() => void read().then(setOffered), [read]);
  // The end is passed one step beyond the maximum.
  return offered ? range(offered.min, offered.max + offered.step, offered.step) : [];
}

const named = (values: number[], text: (value: number) => string) =>
  values.map((value) => ({ value, label: text(value) }));

export const StepsPicker = ({ defaultValue = 7000, ...editor }: GoalProps) => (
  <WheelPicker
    {...editor}
    defaultValue={Number(defaultValue)}
    items={named(useOffered(ble.getTargetStepRange), String)}
  />
);

/** Another unit keeps the number: 5 km become 5 miles. */
export function DistancePicker({ defaultValue = 5, ...editor }: GoalProps) {
  // Read once for both units, as the range doesn't depend on the unit; only the label changes, and
  // `convert` returns its value untouched.
  const offered = useOffered(ble.getTargetDistanceRange);
  const texts = i18n.t('enumerable.units.distance');
  return (
    <UnitPicker
      {...editor}
      texts={texts}
      startIn={() => Number(defaultValue)}
      itemsIn={(unit) => named(offered, (value) => `${value} ${texts[unit].toLowerCase()}`)}
      convert={(value) => value}
      by="distance"
    />
  );
}

export const CaloriesPicker = ({ defaultValue = 350, ...editor }: GoalProps) => (
  <WheelPicker
    {...editor}
    defaultValue={Number(defaultValue)}
    items={named(range(50, 5050, 50), (value) => `${value} ${i18n.t('kcal')}`)}
  />
);

export const ActiveTimePicker = ({ defaultValue = 900, ...editor }: GoalProps) => (
  <WheelPicker
    {...editor}
    defaultValue={Number(defaultValue)}
    items={named(useOffered(ble.getTargetDurationRange), (value) => `${value} ${i18n.t('min')}`)}
  />
);

/** In seconds. */
export const SleepPicker = ({ defaultValue = 8 * HOUR, ...editor }: GoalProps) => (
  <WheelPicker
    {...editor}
    defaultValue={Number(defaultValue)}
    items={named(range(HOUR, 25 * HOUR, HOUR), (value) => `${value / HOUR} ${i18n.t('h')}`)}
  />
);
