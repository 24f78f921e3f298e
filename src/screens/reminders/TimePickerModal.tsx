import { useState } from 'react';
import { date as appStart } from '@/app/utils/dates/date';
import { clipTime } from '@/app/utils/dates/parts';
import { autoFix } from '@/app/utils/text/digits';
import { i18n } from '@/i18n/i18n';
import { MultiPicker, Picker } from '@/ui';
import { offeredTimes, type TimeParts } from './offeredTimes';
import { ValueSheet, type SheetProps } from './Sheet';
import { modalStyles, wheelItemStyle } from './styles';

interface TimePickerModalProps extends SheetProps {
  /** Where the wheels start, and where they go when it changes. An empty list is the present time. */
  values?: TimeParts;
  /** The earliest time offered. */
  minTime?: TimeParts;
  /** One past the latest time in both places: [15, 21] offers 14:20 last. */
  maxTime?: TimeParts;
  onOK?: (time: [hours: string, minutes: string]) => void;
}

/** Chooses a time of day. The wheels keep their place between two openings. */
export function TimePickerModal(props: TimePickerModalProps) {
  const { visible, values = clipTime(appStart), minTime, maxTime, onClose, onOK } = props;
  const start = () => ({ given: values.join(), time: values.length ? values : clipTime() });
  const [{ given, time }, setHeld] = useState(start);
  if (given !== values.join()) setHeld(start());

  const { selection, hours, minutes } = offeredTimes(time, minTime, maxTime);
  const turn = (turned: string[]) =>
    setHeld({ given, time: offeredTimes(turned, minTime, maxTime).selection });
  const wheel = (label: string, rows: number[], digits: number) => (
    <Picker accessibilityLabel={label} style={modalStyles.wheel} itemStyle={wheelItemStyle}>
      {rows.map((row) => (
        <Picker.Item key={row} label={autoFix(row, digits)} value={String(row)} />
      ))}
    </Picker>
  );

  return (
    <ValueSheet
      visible={visible}
      title={i18n.t('TIME')}
      onClose={onClose}
      onConfirm={() => onOK?.(selection)}
    >
      <MultiPicker selectedValue={selection} onValueChange={turn} style={modalStyles.wheels}>
        {wheel(i18n.t('HOURS'), hours, 1)}
        {wheel(i18n.t('MINS'), minutes, 2)}
      </MultiPicker>
    </ValueSheet>
  );
}
