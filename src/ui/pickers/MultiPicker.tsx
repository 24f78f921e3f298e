import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { PickerProps } from './Picker';
import { itemsOf } from './PickerItem';

interface MultiPickerProps<Value> {
  /** One value a wheel; without it each wheel stands on its first row. */
  selectedValue?: readonly Value[];
  /** All values, and the place of the wheel that was turned. */
  onValueChange?: (values: Value[], wheel: number) => void;
  /** The wheels, each a `Picker`. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Wheels side by side with one value for all of them. */
export function MultiPicker<Value>(props: MultiPickerProps<Value>) {
  const { selectedValue, onValueChange, children, style } = props;
  const wheels = Children.toArray(children).filter((child) =>
    isValidElement<PickerProps<Value>>(child),
  );
  const values = selectedValue?.length
    ? selectedValue
    : wheels.map((wheel) => itemsOf(wheel.props.children)[0]?.value as Value);
  return (
    <View style={[{ flexDirection: 'row', justifyContent: 'center' }, style]}>
      {wheels.map((wheel, place) =>
        cloneElement(wheel, {
          selectedValue: values[place],
          onValueChange: (value: Value) =>
            onValueChange?.(
              values.map((other, i) => (i === place ? value : other)),
              place,
            ),
        }),
      )}
    </View>
  );
}
