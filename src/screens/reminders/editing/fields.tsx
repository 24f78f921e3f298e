/*
 * Supplies the building blocks of the reminder editors: a page with cancel and confirm buttons,
 * rows of pressable fields, titled sections and the text form of a time. `timeText` passes an
 * unset time on as undefined, which `Field` in turn shows as an add sign, so the two can be joined
 * without a check between them.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { autoFix } from '@/app/utils/text/digits';
import { i18n } from '@/i18n/i18n';
import { Icon, mixin, NavigationButtons, Touchable } from '@/ui';
import { ReminderPage } from '../ReminderPage';
import { commonStyles } from '../styles';

interface EditorPageProps {
  onLeave: () => void;
  onSave: () => void;
}

/**
 * Both callbacks are left to the editor: nothing is saved or closed here.
 */
export const EditorPage = ({ onLeave, onSave, children }: PropsWithChildren<EditorPageProps>) => (
  <ReminderPage
    title={i18n.t('reminders')}
    contentStyle={styles.page}
    buttons={<NavigationButtons prev confirm onCancel={onLeave} onOK={onSave} />}
  >
    {children}
  </ReminderPage>
);

/** Fields beside each other. */
export const FieldRow = ({ children }: PropsWithChildren) => (
  <View style={styles.row}>{children}</View>
);

interface FieldProps {
  /**
   * Also read out before the value, as in "title, 8:05", or alone while there is no value.
   */
  title: string;
  /** Without one the field is an add button. */
  value?: string;
  onPress: () => void;
}

/** A value under its title, which opens the sheet that chooses it. */
export function Field({ title, value, onPress }: FieldProps) {
  // An empty text counts as no value. Midnight does not, because 0 minutes arrives here as the
  // text "0:00".
  return (
    <Touchable
      accessibilityLabel={value ? `${title}, ${value}` : title}
      onPress={onPress}
      style={styles.field}
    >
      <Text style={commonStyles.h3}>{title}</Text>
      <View style={styles.value}>
        {value ? <Text style={commonStyles.h1}>{value}</Text> : <Icon name="add" size={zoom(44)} />}
      </View>
    </Touchable>
  );
}

/** Such as "8:05". */
export const timeText = (time?: number): string | undefined =>
  time === undefined ? undefined : `${Math.floor(time / 60)}:${autoFix(time % 60, 2)}`;

export const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <Text style={commonStyles.h3}>{title}</Text>
    {children}
  </View>
);

/**
 * The components above use these constants only while rendering, when the module has already run
 * to its end. Code that runs at load time and needs `zoom` has to stand below this line.
 */
const { zoom } = mixin;
const styles = StyleSheet.create({
  page: { justifyContent: 'space-evenly', gap: zoom(8) },
  row: { flexDirection: 'row', justifyContent: 'center' },
  field: { width: '50%', alignItems: 'center', justifyContent: 'flex-end' },
  // As high with a value as without, so that a choice moves nothing.
  value: { ...commonStyles.center, height: zoom(56) },
  section: { alignItems: 'center', gap: zoom(12) },
});
