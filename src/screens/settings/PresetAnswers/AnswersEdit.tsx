/*
 * Takes the text of one new answer and hands it to the onBack of the page that opened it. OK and
 * the keyboard's submit both run confirm, which checks the text by refusalOf and, if it passes,
 * calls onBack and leaves; cancelling only leaves. Typed text goes through withoutEmoji on each
 * change, so what is checked and handed over is what the field shows.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { FileLogger } from '@/app/log/FileLogger';
import { i18n } from '@/i18n/i18n';
import { dismissKeyboard } from '@/platform/keyboard';
import { useParams } from '@/screens/shared/useParams';
import { KeyboardSafeAreaView, mixin, themes, Toast, Touchable } from '@/ui';
import { useClose, useCloseWithoutWatch } from '@/screens/shared/useClose';
import { refusalOf, withoutEmoji } from './answerRules';

export interface AnswersEditParams {
  /** Hears the new answer. */
  onBack: (text: string) => unknown;
  /**
   * How many answers there were when this page was opened; from 10 on, one more is refused.
   */
  answersLen: number;
}

/** Where a new preset answer is written. */
export function AnswersEdit() {
  const close = useClose();
  const { onBack, answersLen = 0 } = useParams<'AnswersEdit'>();
  const [text, setText] = useState('');
  // A ref and not state, because it has to hold at once: a second OK or submit before the page is
  // gone would otherwise hand the answer over twice.
  const isLeft = useRef(false);
  useCloseWithoutWatch();

  const leave = () => {
    isLeft.current = true;
    dismissKeyboard();
    close();
  };
  const confirm = () => {
    if (isLeft.current) return;
    FileLogger.log('AnswersEdit', `${text} -> ${answersLen}`);
    // A refusal keeps the page open with the text in place, for instance at 91 code units, one
    // over the limit.
    const refusal = refusalOf(text, answersLen);
    if (refusal) return Toast.show(i18n.t(refusal));
    // Not awaited, so the page closes without waiting for the watch.
    onBack?.(text);
    leave();
  };

  return (
    <KeyboardSafeAreaView style={styles.page}>
      <View style={styles.header}>
        <Touchable onPress={leave} style={styles.button}>
          <Text style={styles.cancel}>{i18n.t('CANCEL')}</Text>
        </Touchable>
        <Touchable onPress={confirm} style={styles.button}>
          <Text style={styles.ok}>{i18n.t('OK')}</Text>
        </Touchable>
      </View>
      <TextInput
        autoFocus
        multiline
        numberOfLines={LINES}
        returnKeyType="done"
        submitBehavior="submit"
        // Phones go by `submitBehavior`; a browser submits a field of several lines only with this.
        blurOnSubmit
        accessibilityLabel={i18n.t('ADD_PRESET_ANSWER')}
        value={text}
        onChangeText={(typed) => setText(withoutEmoji(typed))}
        onSubmitEditing={confirm}
        style={styles.field}
      />
    </KeyboardSafeAreaView>
  );
}

const { zoom } = mixin;
const { red, gray, black } = themes.color;
const { middle } = themes.fontSize;
const LINES = 10;
/**
 * Shared by the text and the field's greatest height, which is 10 such lines plus 28 for the
 * padding of 14 above and below.
 */
const lineHeight = zoom(middle + 6);

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { flexDirection: 'row', justifyContent: 'space-between', marginTop: zoom(12) },
  button: { minHeight: 48, justifyContent: 'center', paddingHorizontal: zoom(24) },
  cancel: { ...mixin.regularFont(middle, black, 1), lineHeight },
  ok: { ...mixin.boldFont(middle, red, 1), lineHeight },
  field: {
    ...mixin.regularFont(middle),
    lineHeight,
    flex: 1,
    // A browser would keep room for all lines, also where the keyboard leaves less.
    minHeight: 0,
    maxHeight: LINES * lineHeight + zoom(28),
    margin: zoom(24),
    marginTop: zoom(8),
    padding: zoom(14),
    borderWidth: 1,
    borderColor: gray,
    borderRadius: zoom(12),
    textAlignVertical: 'top',
  },
});
