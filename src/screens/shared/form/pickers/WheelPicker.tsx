import { useState, type PropsWithChildren, type ReactNode } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { mixin, Picker } from '@/ui';
import type { EditorProps } from '../EditorProps';
import { Operation } from '../Operation';
import { pickerStyles } from '../styles';

export interface WheelItem<Value> {
  value: Value;
  label: string;
}

interface PickerFrameProps {
  label: string;
  /** Stands under the label. */
  aside?: ReactNode;
  /** Stands between the wheels and the bar. */
  below?: ReactNode;
  onConfirm: () => void;
  onCancel: () => void;
}

/** What all pickers share: the label, the box around their wheels and the bar under both. */
export const PickerFrame = (props: PropsWithChildren<PickerFrameProps>) => (
  <View>
    <View style={pickerStyles.row}>
      <View style={{ flexShrink: 1 }}>
        <Text style={pickerStyles.label}>{props.label}</Text>
        {props.aside}
      </View>
      <View style={pickerStyles.box}>{props.children}</View>
    </View>
    {props.below && <View style={{ marginTop: mixin.zoom(10) }}>{props.below}</View>}
    <Operation onConfirm={props.onConfirm} onCancel={props.onCancel} />
  </View>
);

interface WheelProps<Value> {
  label: string;
  items: readonly WheelItem<Value>[];
  value: Value;
  onChange: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
}

function nearest<Value>(items: readonly WheelItem<Value>[], value: Value): Value {
  if (typeof value !== 'number') return value;
  const distance = (item: WheelItem<Value>) => Math.abs(Number(item.value) - value);
  const least = Math.min(...items.map(distance));
  return items.find((item) => distance(item) === least)?.value ?? value;
}

/** For a number that it doesn't offer, the wheel stands on the nearest one. */
export function Wheel<Value>({ label, items, value, onChange, style }: WheelProps<Value>) {
  return (
    <Picker
      accessibilityLabel={label}
      selectedValue={nearest(items, value)}
      onValueChange={onChange}
      style={[pickerStyles.wheel, style]}
      itemStyle={pickerStyles.item}
    >
      {items.map((item, place) => (
        <Picker.Item key={place} {...item} />
      ))}
    </Picker>
  );
}

interface WheelPickerProps<Value> extends EditorProps<Value> {
  defaultValue: Value;
  items: readonly WheelItem<Value>[];
  style?: StyleProp<ViewStyle>;
}

/** An editor of one wheel. Unturned, it hands back the value that it started with. */
export function WheelPicker<Value>(props: WheelPickerProps<Value>) {
  const { label, items, style, onConfirm, closeMenu } = props;
  const [value, setValue] = useState(props.defaultValue);
  const confirm = () => {
    onConfirm(value);
    closeMenu();
  };
  return (
    <PickerFrame label={label} onConfirm={confirm} onCancel={closeMenu}>
      <Wheel label={label} items={items} value={value} onChange={setValue} style={style} />
    </PickerFrame>
  );
}
