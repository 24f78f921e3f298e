/*
 * Draws the form for a network's name and key that several pages of the Wi-Fi set-up share, along
 * with its two fields. The page above owns what is entered: the name comes in as a finished
 * element, the key as the state from `useWifiKey`, and the fields only report changes. The form
 * itself keeps nothing but whether the keyboard is up.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { Icon, mixin, themes } from '@/ui';
import { BackAndOn, Line, SetupPage } from '../SetupPage';
import type { WifiKey } from './useWifiEntry';

/**
 * Names and keys of networks are case-sensitive, so the keyboard must neither capitalise nor
 * correct them.
 */
const verbatim = { autoCapitalize: 'none', autoCorrect: false } as const;

/** The key of a network, with an eye that shows and hides it. */
export const WifiPasswordField = ({ entry }: { entry: WifiKey }) => (
  <View style={styles.box}>
    <TextInput
      {...verbatim}
      accessibilityLabel={i18n.t('settingsLabel.password')}
      placeholder={i18n.t('tapPassword')}
      placeholderTextColor={themes.color.gray}
      secureTextEntry={!entry.isShown}
      style={styles.input}
      value={entry.text}
      onChangeText={entry.type}
    />
    <Icon
      name={entry.isShown ? 'eye' : 'eyeWithLine'}
      size={zoom(22)}
      accessibilityLabel={i18n.t(entry.isShown ? 'hideKey' : 'showKey')}
      onPress={entry.flip}
    />
  </View>
);

/**
 * The caller has to keep the text in its own state and pass it back as `value`.
 */
export const NameField = (props: Pick<TextInputProps, 'value' | 'onChangeText'>) => (
  <View style={styles.box}>
    <TextInput
      {...verbatim}
      {...props}
      accessibilityLabel={i18n.t('ssidPlaceHolder')}
      placeholder={i18n.t('ssidPlaceHolder')}
      placeholderTextColor={themes.color.gray}
      style={styles.input}
    />
  </View>
);

/**
 * The message is a list of lines, and each line is its own key, so no two of them may be equal.
 */
const Warning = () => (
  <View role="note" style={styles.warning}>
    <Icon name="warning" size={zoom(24)} color={themes.color.red} />
    {i18n.t('AlertUserMessage').map((line) => (
      <Line key={line} style={styles.small}>
        {line}
      </Line>
    ))}
  </View>
);

/** As the language writes it: the label above ends in one. */
const colon = () => /\s?[:：]$/.exec(i18n.t('networkName'))?.[0] ?? ':';

interface WifiFormProps {
  /** Without one, the warning stands first. */
  hint?: string;
  /**
   * An element and not a string, since one page shows fixed text here and others a `NameField`.
   */
  name: ReactNode;
  entry: WifiKey;
  /**
   * False as long as the page has nothing to go on with. A page that checks the entry on the
   * press, as `ManualConfig` does, passes a function throughout.
   */
  onOK: (() => void) | false;
}

/** A network's name and key. While the keyboard is there, they have the page for themselves. */
export function WifiForm({ hint, name, entry, onOK }: WifiFormProps) {
  const [isTyping, setTyping] = useState(false);
  // With a hint the order is hint, fields, warning; without one it is warning, fields. The
  // password label borrows its ending from the label of the name: if that ends in a space and a
  // colon, so does this one, and if it has no colon, a plain ':' is added.
  return (
    <SetupPage
      title={i18n.t('wifiSetupTitle')}
      buttons={<BackAndOn onOK={onOK} />}
      onKeyboard={setTyping}
    >
      {!isTyping && (hint ? <Line>{hint}</Line> : <Warning />)}
      <View>
        <Text style={styles.label}>{i18n.t('networkName')}</Text>
        {name}
        <Text style={[styles.label, styles.second]}>
          {i18n.t('settingsLabel.password') + colon()}
        </Text>
        <WifiPasswordField entry={entry} />
      </View>
      {!isTyping && Boolean(hint) && <Warning />}
    </SetupPage>
  );
}

const { zoom } = mixin;
const { verySmall, small, middle } = themes.fontSize;

/**
 * In `input`, `lineHeight: undefined` comes after the font and so cancels any line height the font
 * brings. `minWidth: 0` lets the field shrink, so that a long key doesn't push the eye out of the
 * box.
 */
const styles = StyleSheet.create({
  label: { ...mixin.boldFont(small), lineHeight: zoom(small + 4), marginBottom: zoom(4) },
  second: { marginTop: zoom(14) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: zoom(10),
    paddingHorizontal: zoom(12),
    borderWidth: 1,
    borderColor: '#c9ccd2',
    borderRadius: 10,
  },
  input: {
    ...mixin.regularFont(middle),
    lineHeight: undefined,
    flex: 1,
    minWidth: 0,
    height: 42,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  warning: {
    alignItems: 'center',
    gap: zoom(3),
    padding: zoom(12),
    borderRadius: 14,
    backgroundColor: '#fdf1f1',
  },
  small: { fontSize: zoom(verySmall), lineHeight: zoom(verySmall + 4) },
});
