/*
 * Holds two typed texts and one message in local state, and hands a password on only once both
 * checks pass. Confirming stops at the first failed check, shows its message between the fields
 * and leaves the popup open. Focusing either field clears that message.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { mixin, themes } from '@/ui';
import type { EditorProps } from './EditorProps';
import { Operation } from './Operation';
import { formStyles } from './styles';

/**
 * Both bounds are allowed lengths: 6 and 16 characters pass, 5 and 17 don't.
 */
const SHORTEST = 6;
const LONGEST = 16;

/**
 * Declared outside the editor so that its identity survives each keystroke's render; a component
 * created inside would remount and lose the focus. `input` is spread last, so a caller can
 * override the defaults above it.
 */
const Field = ({ label, ...input }: { label: string } & TextInputProps) => (
  <View style={formStyles.row}>
    <Text style={[formStyles.label, styles.label]}>{label}</Text>
    <View style={[formStyles.box, styles.box]}>
      <TextInput
        accessibilityLabel={label}
        secureTextEntry
        autoCapitalize="none"
        autoCorrect={false}
        style={formStyles.input}
        {...input}
      />
    </View>
  </View>
);

/** A new password, typed twice. */
export function PasswordEditor({ onConfirm, closeMenu }: EditorProps<string>) {
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const [message, setMessage] = useState('');
  const clear = () => setMessage('');
  const confirm = () => {
    if (password.length < SHORTEST || password.length > LONGEST)
      return setMessage(i18n.t('passwordLengthLongError'));
    // Reached only with a password of valid length, so a wrong length is reported before a
    // mismatch.
    if (repeated !== password) return setMessage(i18n.t('matchPerviousEntry'));
    onConfirm(password);
    closeMenu();
  };
  return (
    <View>
      <Field label={i18n.t('New')} value={password} onChangeText={setPassword} onFocus={clear} />
      <Text role="alert" style={styles.message}>
        {message}
      </Text>
      <Field
        label={i18n.t('Repeat')}
        value={repeated}
        onFocus={clear}
        onChangeText={(typed) => {
          // The message of a failed confirm may appear while this field keeps its focus, so
          // `onFocus` alone wouldn't clear it.
          setRepeated(typed);
          clear();
        }}
      />
      <Operation onConfirm={confirm} onCancel={closeMenu} />
    </View>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  label: { flexShrink: 0, maxWidth: '50%' },
  box: { width: zoom(150), flexShrink: 1 },
  message: {
    ...mixin.regularFont(themes.fontSize.verySmall, themes.color.red),
    lineHeight: zoom(16),
    minHeight: zoom(16),
    textAlign: 'right',
  },
});
