/*
 * Draws an explaining card above a list of options, for use as the editor inside a popup form
 * item. A choice goes straight to onConfirm, with no separate step to confirm it.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { scaleImages } from '@/scale/dashboard/scaleImages';
import type { EditorProps } from '@/screens/shared/form';
import { OptionList } from '@/screens/shared/form/OptionList';
import { Icon, mixin, themes } from '@/ui';

/**
 * The label, the current value and onConfirm come from EditorProps, so the form item can hand them
 * over as to its other editors.
 */
interface MenuOptionPickerProps<Value> extends EditorProps<Value> {
  /**
   * The values are also the texts shown, so they have to be readable as they are, like 'KG'.
   */
  componentOptions: readonly Value[];
  /** What the choice is about. */
  hint: string;
}

/** A few values to choose from, under a card that explains them. */
export function MenuOptionPicker<Value extends string>(props: MenuOptionPickerProps<Value>) {
  // The option equal to defaultValue is marked as chosen; when none is equal, the list opens
  // without a mark.
  const { componentOptions, hint, label, defaultValue, onConfirm } = props;
  return (
    <>
      <View role="note" style={styles.card}>
        <Image source={scaleImages.popupInfo} style={styles.info} />
        <Text style={styles.hint}>{hint}</Text>
        <Icon name="close" size={20} style={styles.close} />
      </View>
      <OptionList
        label={label}
        options={componentOptions.map((value) => ({
          value,
          label: value,
          chosen: value === defaultValue,
        }))}
        onChoose={onConfirm}
      />
    </>
  );
}

const { zoom } = mixin;

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: zoom(8),
    marginTop: zoom(12),
    padding: zoom(14),
    borderRadius: 20,
    backgroundColor: themes.color.white,
    boxShadow: '0 3px 14px rgba(32, 35, 44, 0.2)',
  },
  info: { width: zoom(30), height: zoom(30) },
  hint: { ...mixin.regularFont(14), lineHeight: zoom(19), textAlign: 'center' },
  close: { position: 'absolute', top: zoom(10), right: zoom(10) },
});
