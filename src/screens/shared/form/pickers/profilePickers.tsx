/*
 * Editors for the profile, which differ in where the draft lives. The birthday keeps its own, the
 * country leaves it to `WheelPicker`, and height and weight leave it to `UnitPicker`, supplying
 * start values, items and conversion for each system. The gender has no draft at all: pressing an
 * option reports it straight away.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { DatePattern } from '@/app/config/dateOrders';
import { ImperialRange, MetricRange } from '@/app/config/heights';
import { METRIC, type MeasurementSystem } from '@/app/config/measurement';
import { range } from '@/app/utils/lists/ranges';
import { convertValueByUnit, UNIT_TYPE } from '@/app/utils/units/conversion';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { DatePicker, mixin } from '@/ui';
import { countryItems } from '../../countryItems';
import type { EditorProps } from '../EditorProps';
import { Operation } from '../Operation';
import { OptionList } from '../OptionList';
import { pickerStyles } from '../styles';
import { UnitPicker } from './UnitPicker';
import { WheelPicker } from './WheelPicker';

/** Day, month from 0 and year, whatever the order of the wheels. */
export function BirthdayPicker(
  props: EditorProps<readonly number[], number[]> & { dateFormat?: DatePattern },
) {
  const { label, defaultValue, closeMenu } = props;
  // Copied because the default is read-only. A missing or empty one becomes [1, 0, 1991], 1
  // January 1991, whose month the wheel shows as "01". `DatePicker` takes texts, so the numbers
  // are converted on the way in and back again.
  const [date, setDate] = useState(defaultValue?.length ? [...defaultValue] : [1, 0, 1991]);
  const confirm = () => {
    props.onConfirm(date);
    closeMenu();
  };
  return (
    <View>
      <View style={pickerStyles.row}>
        <Text style={pickerStyles.label}>{label}</Text>
      </View>
      <DatePicker
        isBirthdayPicker
        date={date.map(String)}
        dateFormat={props.dateFormat}
        monthFormat={(month) => String(month + 1).padStart(2, '0')}
        onValueChange={(turned) => setDate(turned.map(Number))}
        styles={{
          multiPickerContainer: [pickerStyles.box, styles.dates],
          pickerStyle: styles.date,
          itemStyle: { fontSize: hostOS() === 'ios' ? 14 : 16 },
        }}
      />
      <Operation onConfirm={confirm} onCancel={closeMenu} />
    </View>
  );
}

/** It starts with the gender's text, and hands back its key. */
export const GenderPicker = ({ defaultValue, onConfirm }: EditorProps<string>) => (
  <OptionList
    label={i18n.t('settingsLabel.gender')}
    options={(['MALE', 'FEMALE'] as const).map((value) => {
      const label = i18n.t(`enumerable.gender.${value}`);
      // Compares translated texts, so the default must be in the language now shown. `onConfirm`
      // still gets 'MALE' or 'FEMALE'.
      return { value, label, chosen: label === defaultValue };
    })}
    onChoose={onConfirm}
  />
);

export function CountryPicker(props: EditorProps<string> & { blackList?: readonly string[] }) {
  // Built once on mount; a `blackList` that changes while the picker is open has no effect.
  const [items] = useState(() => countryItems(props.blackList));
  return (
    <WheelPicker
      {...props}
      defaultValue={props.defaultValue || 'CH'}
      items={items}
      style={pickerStyles.wheels}
    />
  );
}

/**
 * Takes the kind of measure first, which leaves a function with the argument order that
 * `UnitPicker` expects of `convert`.
 */
const converted =
  (type: UNIT_TYPE) => (value: number, preunit: MeasurementSystem, unit: MeasurementSystem) =>
    convertValueByUnit({ value, type, preunit, unit, needFloat: false });

const heightsIn = (unit: MeasurementSystem) => (unit === METRIC ? MetricRange : ImperialRange);

/**
 * A converted height may fall between the choices, so this picks one that the new wheel has.
 */
function offeredHeight(value: number, from: MeasurementSystem, to: MeasurementSystem): number {
  const height = converted(UNIT_TYPE.LENGTH)(value, from, to);
  const offered = heightsIn(to).map((choice) => choice.value);
  // Metric needs an exact match, while imperial takes the first choice not below the height: with
  // choices of 60 and 62, a converted 61 gives 62. This relies on the imperial choices rising.
  const found = offered.find((other) => (to === METRIC ? other === height : other >= height));
  // Without a match the first choice is used, and the converted height itself only if the list is
  // empty.
  return found ?? offered[0] ?? height;
}

/** In centimetres or inches. */
export function HeightPicker({ defaultValue, ...editor }: EditorProps<number>) {
  // A missing or zero height starts at 170 or 67, by the unit in the store. Any other default is
  // taken as it is, so it must already be in that unit.
  const texts = i18n.t('enumerable.units.length');
  return (
    <UnitPicker
      {...editor}
      texts={texts}
      startIn={(unit) => defaultValue || (unit === METRIC ? 170 : 67)}
      itemsIn={(unit) =>
        heightsIn(unit).map(({ value, label }) => ({ value, label: `${label} ${texts[unit]}` }))
      }
      convert={offeredHeight}
      by="heightOrWeight"
    />
  );
}

/** In kilograms or pounds. */
export function WeightPicker({ defaultValue, ...editor }: EditorProps<number>) {
  // The items are whole numbers, so a default such as 65.4 puts the wheel on 65, but confirming
  // without turning it or switching the unit hands back 65.4.
  const texts = i18n.t('enumerable.units.quality');
  return (
    <UnitPicker
      {...editor}
      texts={texts}
      startIn={(unit) => defaultValue || (unit === METRIC ? 65 : 143)}
      itemsIn={(unit) =>
        (unit === METRIC ? range(20, 201) : range(44, 441)).map((value) => ({
          value,
          label: `${value} ${texts[unit]}`,
        }))
      }
      convert={converted(UNIT_TYPE.QUALITY)}
      by="heightOrWeight"
    />
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  dates: { marginTop: zoom(10) },
  date: { width: zoom(88), height: zoom(260), flexShrink: 1 },
});
