/*
 * Two pickers for a time of day, both built on TimeWheels, which differ only in the list of
 * minutes they offer. TimeWheels keeps the minute that was asked for and derives from it the
 * nearest time offered, which is what the wheels show and what is confirmed. The value leaves
 * through onConfirm, after which the menu closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { range } from '@/app/utils/lists/ranges';
import { secTransform } from '@/app/utils/text/minutes';
import { i18n } from '@/i18n/i18n';
import { PickerFrame, Wheel, type EditorProps } from '@/screens/shared/form';
import { mixin } from '@/ui';
import { itemsOf } from '../parts/wheelItems';

/** In minutes. */
export const WHOLE_DAY = 1440;

interface TimePickerProps extends EditorProps<number> {
  /** Minutes of the day. */
  timeRange?: [lowest: number, highest: number];
}

const hourOf = (time: number) => Math.floor(time / 60);
const twoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * On a tie the earlier entry wins. The list must not be empty, since reduce without a starting
 * value throws on an empty one.
 */
const nearest = (times: number[], wanted: number) =>
  times.reduce((best, time) => (Math.abs(time - wanted) < Math.abs(best - wanted) ? time : best));

/** Hours and minutes that never stand on anything but one of the times. */
function TimeWheels({ times, ...editor }: EditorProps<number> & { times: number[] }) {
  const { label, defaultValue = 0, onConfirm, closeMenu } = editor;
  const [wanted, setWanted] = useState(defaultValue);
  const time = nearest(times, wanted);
  // Keeps a turn of the hour wheel inside the chosen hour. With 08:00 to 09:30 on offer, going
  // from 08:45 to hour 9 asks for 585 and lands on 570, which is 09:30.
  const within = (hour: number) => times.filter((each) => hourOf(each) === hour);
  const confirm = () => {
    onConfirm(time);
    closeMenu();
  };
  return (
    <PickerFrame label={label} onConfirm={confirm} onCancel={closeMenu}>
      <View style={styles.wheels}>
        <Wheel
          label={i18n.t('HOURS')}
          items={itemsOf([...new Set(times.map(hourOf))], twoDigits)}
          value={hourOf(time)}
          onChange={(hour) => setWanted(nearest(within(hour), 60 * hour + (time % 60)))}
          style={styles.wheel}
        />
        <Wheel
          label={i18n.t('settingsLabel.minutes')}
          items={itemsOf(
            within(hourOf(time)).map((each) => each % 60),
            twoDigits,
          )}
          value={time % 60}
          onChange={(minute) => setWanted(60 * hourOf(time) + minute)}
          style={styles.wheel}
        />
      </View>
    </PickerFrame>
  );
}

/** Offers the times before the highest. */
export function TimeOfDayPicker({ timeRange = [0, WHOLE_DAY], ...editor }: TimePickerProps) {
  const [lowest, highest] = timeRange;
  // The lower bound gives way when the bounds meet: [600, 600] still offers 599, so TimeWheels
  // gets at least one time.
  return <TimeWheels {...editor} times={range(Math.min(lowest, highest - 1), highest)} />;
}

/** Offers the highest time too, which may lie after midnight. */
export function SleepTimePicker({ timeRange = [0, WHOLE_DAY - 1], ...editor }: TimePickerProps) {
  const [lowest, highest] = timeRange;
  // Minutes past midnight wrap around, so 1500 becomes 60, or 01:00, while the list keeps its
  // order and hour 23 stands before 00.
  const times = range(lowest, highest + 1).map((time) => time % WHOLE_DAY);
  return <TimeWheels {...editor} times={times} />;
}

/** What a row needs to hold a time of day. */
export const timeRow = (value: number) => ({ value, displayValue: secTransform(value) });

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row' },
  wheel: { width: mixin.zoom(70) },
});
