import { i18n } from '@/i18n/i18n';
import { MultiPicker, Picker, themes } from '@/ui';
import { pickerStyles } from '../pickerStyles';
import { WheelBand } from '../WheelBand';

export interface WheelItem<Value> {
  value: Value;
  label: string;
}

interface UnitWheelsProps<Unit extends string> {
  /** What is chosen, for screen readers. */
  label: string;
  values: readonly WheelItem<number>[];
  value: number;
  units: readonly WheelItem<Unit>[];
  unit: Unit;
  onChange: (value: number, unit: Unit) => void;
  unitSize?: number;
  /** On a dark picture. */
  white?: boolean;
}

/** A value from before may be none of those offered: it stands among them until the wheel is turned. */
const withHeld = (values: readonly WheelItem<number>[], held: number) =>
  values.some(({ value }) => value === held)
    ? values
    : [...values, { value: held, label: String(held) }].sort((a, b) => a.value - b.value);

/** A wheel of values beside one of units, over a band that marks the chosen row. */
export function UnitWheels<Unit extends string>(props: UnitWheelsProps<Unit>) {
  const { label, value, units, unit, onChange, unitSize, white = false } = props;
  const color = white ? themes.color.white : themes.color.normalTextColor;
  const look = { color, selectedItemColor: color };
  return (
    <WheelBand style={pickerStyles.multiPickerContainer}>
      <MultiPicker<number | Unit>
        selectedValue={[value, unit]}
        onValueChange={([nextValue, nextUnit]) => onChange(nextValue as number, nextUnit as Unit)}
        style={{ flex: 1 }}
      >
        <Picker
          accessibilityLabel={label}
          style={pickerStyles.pickerStyle}
          itemStyle={[pickerStyles.itemStyle, look]}
        >
          {withHeld(props.values, value).map((item) => (
            <Picker.Item key={item.value} {...item} />
          ))}
        </Picker>
        <Picker
          accessibilityLabel={i18n.t('settingsLabel.units')}
          style={pickerStyles.pickerStyle}
          itemStyle={[pickerStyles.unitItemStyle, look, unitSize ? { fontSize: unitSize } : null]}
        >
          {units.map((item) => (
            <Picker.Item key={item.value} {...item} />
          ))}
        </Picker>
      </MultiPicker>
    </WheelBand>
  );
}
