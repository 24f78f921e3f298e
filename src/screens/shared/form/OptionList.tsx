/*
 * Draws options as text rows inside menu options and reports the value of the pressed one through
 * `onChoose`. It holds no state: the caller works out which option is chosen and must pass new
 * options to move the mark.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { MenuOption, mixin, themes } from '@/ui';
import { formStyles, pickerStyles } from './styles';

interface OptionListProps<Key> {
  label: string;
  /**
   * `value` doubles as the React key, so it must be unique within the list. `chosen` only picks
   * the bold or light face; nothing here limits it to one option.
   */
  options: readonly { value: Key; label: string; chosen: boolean }[];
  onChoose: (value: Key) => void;
  style?: StyleProp<ViewStyle>;
}

/** A label beside a column of choices, each of which closes the popup. */
export function OptionList<Key extends string>(props: OptionListProps<Key>) {
  return (
    <View style={[pickerStyles.row, styles.list]}>
      <Text style={[formStyles.label, styles.label]}>{props.label}</Text>
      <View style={[pickerStyles.box, styles.column, props.style]}>
        {props.options.map(({ value, label, chosen }) => (
          <MenuOption key={value} style={styles.option} onSelect={() => props.onChoose(value)}>
            <Text style={[formStyles.value, chosen ? styles.chosen : styles.other]}>{label}</Text>
          </MenuOption>
        ))}
      </View>
    </View>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  list: { paddingBottom: zoom(12) },
  label: { paddingTop: zoom(3) },
  column: { minWidth: zoom(108) },
  option: { paddingHorizontal: zoom(10) },
  chosen: themes.face.Bold,
  other: themes.face.Light,
});
