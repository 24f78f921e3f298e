/*
 * Collects a code in one string and draws it over a row of boxes, while an invisible text field of
 * 1 by 1 takes the keys. `press` checks a key, upper-cases it and appends it, or goes through
 * `focus` to take the last character off. A press on a box also goes through `focus`, which cuts
 * the code there. The field's own value is kept empty, so the string in state is the only record
 * of what was typed.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Text, TextInput, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { Touchable } from '../basics/Touchable';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';

interface CodeInputProps {
  codeLength?: number;
  type?: 'char' | 'number';
  /** Hears the whole code when the last box is filled. */
  onFulfill?: (code: string) => void;
  ref?: Ref<CodeInputHandle>;
}

export interface CodeInputHandle {
  /** Empties every box and goes back to the first. */
  clear: () => void;
}

/**
 * The anchors let single characters through, so key names such as Shift or Enter fail the test.
 */
const taken = { char: /^[A-Za-z\d]$/, number: /^\d$/ };
const keyboards = {
  char: { ios: 'ascii-capable', android: 'visible-password' },
  number: { ios: 'number-pad', android: 'numeric' },
} as const;

/** A code, one character a box. */
export function CodeInput({
  codeLength = 6,
  type = 'char',
  onFulfill = () => {},
  ref,
}: CodeInputProps) {
  const [code, setCode] = useState('');
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({ clear: () => setCode('') }));

  /** Goes on from that box; what stands in it and behind it is dropped. */
  const focus = (box: number) => {
    field.current?.focus();
    // With A7B entered, box 1 leaves A. A box at or past the end changes nothing, and neither does
    // -1, which Backspace gives in an empty code.
    if (box >= 0 && box < code.length) setCode(code.slice(0, box));
  };

  const press = (key: string) => {
    if (key === 'Backspace') return focus(code.length - 1);
    // A full code takes no further characters, so `onFulfill` isn't called again until something
    // has been removed and typed anew.
    if (!taken[type].test(key) || code.length >= codeLength) return;
    const next = code + key.toUpperCase();
    setCode(next);
    if (next.length < codeLength) return;
    field.current?.blur();
    onFulfill(next);
  };

  return (
    <View style={{ flexDirection: 'row', justifyContent: 'center', marginTop: 20 }}>
      {Array.from({ length: codeLength }, (_, box) => (
        <Touchable
          key={box}
          accessibilityLabel={`${box + 1} / ${codeLength}: ${code[box] ?? ''}`}
          onPress={() => focus(box)}
          style={{
            alignItems: 'center',
            justifyContent: 'center',
            width: 34,
            height: 52,
            marginHorizontal: 5,
            borderWidth: 1,
            borderRadius: 4,
            borderColor: box === code.length ? themes.color.borderColor : themes.color.gray,
          }}
        >
          <Text style={mixin.regularFont(24)}>{code[box]}</Text>
        </Touchable>
      ))}
      <TextInput
        ref={field}
        aria-label={i18n.t('code')}
        value=""
        autoCapitalize="none"
        autoCorrect={false}
        underlineColorAndroid="transparent"
        returnKeyType="done"
        keyboardType={keyboards[type][hostOS()]}
        onKeyPress={({ nativeEvent }) => press(nativeEvent.key)}
        // Android gives the focus to no field without a size.
        style={{ position: 'absolute', width: 1, height: 1, padding: 0, opacity: 0 }}
      />
    </View>
  );
}
