/*
 * Asks the watch for the hour intervals of one reminder type and lets the user pick one on a wheel
 * inside a sheet. The answer fills the rows, a turn of the wheel records a choice, and confirming
 * hands that choice to the owner as a one-item list of text.
 */
import { useEffect, useState } from 'react';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { MultiPicker, Picker } from '@/ui';
import type { RemindOneTile } from '../editing/remindOneTypeTiles';
import { ValueSheet, type SheetProps } from '../Sheet';
import { modalStyles, wheelItemStyle } from '../styles';

interface IntervalPickerModalProps extends SheetProps {
  config: RemindOneTile;
  onOK?: (interval: [hours: string]) => void;
}

export const intervalText = (hours: number | string): string => `${hours} h`;

/** Chooses among the intervals that the watch offers for a type. Where it offers none, confirming only closes. */
export function IntervalPickerModal({ visible, config, onClose, onOK }: IntervalPickerModalProps) {
  // Holds the type of the first render, so a new `config` object from the owner does not make the
  // effect ask the watch again.
  const [type] = useState(config.value);
  const [offered, setOffered] = useState<string[]>([]);
  useEffect(() => {
    // Zero and missing entries are dropped and the rest become text, the form in which the wheel
    // reports its values: [0, 4, 8] gives '4' and '8'. A failed request leaves the list empty.
    ble
      .remindOneGetSupportedRemindIntervalsByRemindType(type)
      .then((intervals = []) => setOffered(intervals.filter(Boolean).map(String)))
      .catch(noop);
  }, [type]);
  const [turned, setTurned] = useState<string>();
  // Until the wheel is turned, the first offered interval counts as chosen, so confirming at once
  // still yields a value.
  const selection = turned ?? offered[0];

  return (
    <ValueSheet
      visible={visible}
      title={i18n.t('customRepeat')}
      onClose={onClose}
      onConfirm={() => selection && onOK?.([selection])}
    >
      <MultiPicker
        selectedValue={[selection]}
        onValueChange={([hours]) => setTurned(hours)}
        style={modalStyles.wheels}
      >
        <Picker
          accessibilityLabel={i18n.t('interval')}
          style={modalStyles.wheel}
          itemStyle={wheelItemStyle}
        >
          {offered.map((hours) => (
            <Picker.Item key={hours} label={intervalText(hours)} value={hours} />
          ))}
        </Picker>
      </MultiPicker>
    </ValueSheet>
  );
}
