/*
 * Lets a person choose one text per wheel in a sheet and hands the choice over on confirmation.
 * The wheels' position is held here while they turn, so the caller hears of it through `onOK`
 * alone, and closing without confirming reports no selection.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ValueSheet, type SheetProps } from '@/screens/reminders/Sheet';
import { modalStyles, wheelItemStyle } from '@/screens/reminders/styles';
import { mixin, MultiPicker, Picker } from '@/ui';

interface ContentsPickerModalProps extends SheetProps {
  /** The rows of each wheel. */
  values: readonly (readonly string[])[];
  /** What a screen reader calls each wheel. */
  labels: readonly string[];
  /** Where the wheels stand at each opening. */
  selectedValues: readonly string[];
  title: string;
  unit: string;
  onOK: (selection: readonly string[]) => void;
}

/** A sheet with wheels of any texts. */
export function ContentsPickerModal(props: ContentsPickerModalProps) {
  const { visible, values, labels, selectedValues, title, unit, onOK, onClose } = props;
  // The joined text stands for what the props ask for: an open sheet with '70' and '5' gives
  // "true,70,5". Comparing texts, not arrays, lets a caller pass a new array of equal strings
  // without the wheels jumping back.
  const start = { given: [visible, ...selectedValues].join(), selection: selectedValues };
  const [{ given, selection }, setHeld] = useState(start);
  // Setting state during render restarts the wheels before the old position is painted. It runs
  // when the sheet opens or closes or other values are given.
  if (given !== start.given) setHeld(start);
  return (
    <ValueSheet visible={visible} title={title} onClose={onClose} onConfirm={() => onOK(selection)}>
      <MultiPicker
        selectedValue={selection}
        onValueChange={(turned) => setHeld({ given, selection: turned })}
        style={modalStyles.wheels}
      >
        {values.map((rows, at) => (
          <Picker
            key={at}
            accessibilityLabel={labels[at] ?? title}
            style={modalStyles.wheel}
            itemStyle={wheelItemStyle}
          >
            {rows.map((row) => (
              <Picker.Item key={row} label={row} value={row} />
            ))}
          </Picker>
        ))}
      </MultiPicker>
      <Text style={styles.unit}>{unit}</Text>
    </ValueSheet>
  );
}

const styles = StyleSheet.create({
  unit: {
    ...mixin.mediumFont(16),
    lineHeight: mixin.line(16, 20),
    marginBottom: mixin.zoom(14),
    textAlign: 'center',
  },
});
