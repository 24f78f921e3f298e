/*
 * Draws one wheel and leaves the chosen value with the caller; the measured size is its only
 * state. The `Picker.Item` children aren't rendered themselves: `itemsOf` reads their labels and
 * values into an array. `SnapList` works with places in that array, so one row number leads to the
 * text, the drawn row and the reported value.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { SnapList } from '../snapList/SnapList';
import { scale } from '../theme/scale';
import { PickerItem, itemsOf } from './PickerItem';
import { chosenSize, PickerRow } from './PickerRow';
import { wheelLook } from './wheelLook';

/**
 * Text style of the rows, with two settings that only the chosen row uses.
 */
export interface PickerItemStyle extends TextStyle {
  selectedItemColor?: string;
  selectedItemFontFamily?: string;
}

export interface PickerProps<Value> {
  /** What the wheel chooses; screen readers say it before the chosen row. */
  accessibilityLabel: string;
  selectedValue?: Value;
  onValueChange?: (value: Value) => void;
  /** The rows, each a `Picker.Item`. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Text of the rows; `height` and `lineHeight` together set how many are seen. */
  itemStyle?: StyleProp<PickerItemStyle>;
  isCyclic?: boolean;
}

const usualRows = 7;

/** A wheel of rows. It shows the value that its caller holds. */
export function Picker<Value>(props: PickerProps<Value>) {
  const { accessibilityLabel, selectedValue, onValueChange, isCyclic = false } = props;
  const items = itemsOf(props.children);
  const itemStyle = StyleSheet.flatten(props.itemStyle) ?? {};
  const { height, lineHeight } = itemStyle;
  // An item height of 200 with a line height of 40 asks for 5 rows. Fewer may be seen, because
  // `itemSize` below doesn't go under 1.3 times the chosen text.
  const rows =
    typeof height === 'number' && lineHeight ? Math.max(1, height / lineHeight) : usualRows;

  const box = StyleSheet.flatten(props.style) ?? {};
  // Stands in until the first layout; a width of 0 means not known yet.
  const [size, setSize] = useState({
    width: typeof box.width === 'number' ? box.width : 0,
    height: [box.height, height].find((given) => typeof given === 'number') ?? 200 * scale,
  });
  // Compared strictly, so the text "62" doesn't find 62. Of equal values the last row wins; -1
  // becomes row 0 below, without a report to the caller.
  const index = items.findLastIndex(({ value }) => value === selectedValue);

  return (
    <View
      style={[styles.wheel, { minHeight: 140 * scale, height }, props.style]}
      onLayout={({ nativeEvent: { layout } }) => {
        // A layout without height keeps the last size, or the list would get a length of 0.
        if (layout.height > 0) setSize({ width: layout.width, height: layout.height });
      }}
    >
      <SnapList
        count={items.length}
        index={Math.max(index, 0)}
        itemSize={Math.max(size.height / rows, 1.3 * chosenSize(itemStyle))}
        length={size.height}
        cyclic={isCyclic}
        look={wheelLook}
        label={accessibilityLabel}
        valueText={(row) => items[row]?.label ?? ''}
        renderItem={(row, chosen) => (
          <PickerRow
            label={items[row]?.label ?? ''}
            chosen={chosen}
            width={size.width}
            style={itemStyle}
          />
        )}
        onChoose={(row) => onValueChange?.(items[row]?.value as Value)}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

Picker.Item = PickerItem;

const styles = StyleSheet.create({ wheel: { overflow: 'hidden' } });
