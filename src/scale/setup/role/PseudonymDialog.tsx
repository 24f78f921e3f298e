/*
 * Asks for a pseudonym in a modal card and hands it to the caller once its format is right. Typed
 * text passes through `keptOfAlias` into local state, and both the button and the keyboard's
 * submit key run the same check. The dialog neither saves nor hides itself: that is up to the
 * caller, through `visible` and the two callbacks.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { aliasField, keptOfAlias } from '@/screens/shared/profile/aliasField';
import { mixin, ModalWrapper, themes, Toast } from '@/ui';
import { BorderedButton } from '../BorderedButton';
import { Line } from '../SetupPage';

interface PseudonymDialogProps {
  visible: boolean;
  onCancel: () => void;
  onConfirm: (pseudonym: string) => void;
}

/** Asks for the name that the scale shows. Only its buttons close it. */
export function PseudonymDialog({ visible, onCancel, onConfirm }: PseudonymDialogProps) {
  // Lives here and not inside the modal, so the typed text is still there when the dialog is
  // hidden and shown again without being unmounted.
  const [pseudonym, setPseudonym] = useState('');
  const confirm = () => {
    // Two to five capital letters from A to Z: 'AB' passes, while 'A', 'ABCDEF' and 'Ab' bring the
    // toast and leave the dialog open.
    if (/^[A-Z]{2,5}$/.test(pseudonym)) onConfirm(pseudonym);
    else Toast.show(i18n.t('pseudoFormatErrorToast'));
  };
  const title = i18n.t('settingsLabel.pseudonym');
  return (
    <ModalWrapper visible={visible} position="top" onRequestClose={() => {}} style={styles.card}>
      <Line bold role="heading">
        {title}
      </Line>
      <TextInput
        {...aliasField()}
        accessibilityLabel={title}
        autoFocus
        autoCorrect={false}
        style={styles.field}
        value={pseudonym}
        onChangeText={(typed) => setPseudonym(keptOfAlias(typed))}
        onSubmitEditing={confirm}
      />
      <Line>{i18n.t('pseudoFormatHint')}</Line>
      <View style={styles.buttons}>
        <BorderedButton title={i18n.t('cancel')} style={styles.button} onPress={onCancel} />
        <BorderedButton title={i18n.t('confirm')} style={styles.button} onPress={confirm} />
      </View>
    </ModalWrapper>
  );
}

const { zoom } = mixin;
/**
 * In `field`, `lineHeight: undefined` comes after the spread font, so that it overrides a line
 * height set there.
 */
const styles = StyleSheet.create({
  // High enough to stay clear of the keyboard.
  card: {
    top: '10%',
    gap: zoom(12),
    marginHorizontal: zoom(24),
    padding: zoom(20),
    borderRadius: 18,
  },
  field: {
    ...mixin.mediumFont(22, themes.color.normalTextColor, 3),
    lineHeight: undefined,
    height: 44,
    borderBottomWidth: 1,
    borderColor: themes.color.red,
    textAlign: 'center',
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  buttons: { flexDirection: 'row', gap: zoom(12) },
  button: { flex: 1, width: 'auto' },
});
