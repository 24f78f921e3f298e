/*
 * Wraps TextInput in the look of the sign-up pages and colours its underline while the field has
 * the focus. One flag of state is set on focus and cleared on blur. The caller's props are spread
 * after the first four defaults and can replace them, but before secureTextEntry, so passwordMode
 * alone decides whether the text is hidden.
 */
import { useState, type Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { mixin, themes } from '@/ui';

interface UnderlineTextInputProps extends TextInputProps {
  /** Hides what is typed. */
  passwordMode?: boolean;
  ref?: Ref<TextInput>;
}

const { normalTextColor, borderColor, red } = themes.color;

/** The one-line field of the sign-up pages. */
export function UnderlineTextInput({
  passwordMode = false,
  style,
  onFocus,
  onBlur,
  ...rest
}: UnderlineTextInputProps) {
  const [isTyping, setTyping] = useState(false);
  return (
    <TextInput
      autoCapitalize="none"
      returnKeyType="done"
      placeholderTextColor={normalTextColor}
      accessibilityLabel={rest.placeholder}
      {...rest}
      secureTextEntry={passwordMode}
      onFocus={(event) => {
        setTyping(true);
        // Taken out of the props and called here, since this handler stands after the spread and
        // would otherwise replace the caller's.
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setTyping(false);
        onBlur?.(event);
      }}
      style={[styles.field, isTyping && styles.typing, style]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    ...mixin.lightFont(themes.fontSize.middle, normalTextColor, 1),
    lineHeight: undefined,
    width: mixin.zoom(250),
    height: mixin.zoom(46),
    paddingVertical: 0,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor,
    backgroundColor: 'transparent',
    textAlign: 'center',
    // The underline says that the field has the focus.
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  typing: { borderColor: red },
});
