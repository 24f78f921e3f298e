import { useState, type ReactNode } from 'react';
import { Text, TextInput, View, type TextInputProps } from 'react-native';
import type { EditorProps } from './EditorProps';
import { formStyles } from './styles';

interface EditContentProps
  extends
    EditorProps<string>,
    Pick<TextInputProps, 'autoCapitalize' | 'maxLength' | 'keyboardType'> {
  spaceNotAllowed?: boolean;
  /** Where spaces aren't allowed: what is kept of the typed text. */
  onChangeText?: (typed: string) => string;
  /** Stands above the field. */
  hintComponent?: ReactNode;
}

/** Phones don't draw an ordinary space at the end of a text that is set to the right. */
const NO_BREAK_SPACE = '\u00a0';

/** A text that the keyboard's submit key commits. */
export function EditContent(props: EditContentProps) {
  const { label, spaceNotAllowed, onChangeText = (typed) => typed.trim() } = props;
  const [text, setText] = useState(props.defaultValue ?? '');
  const submit = () => {
    setText(text.trim());
    props.onConfirm(text.trim());
    props.closeMenu();
  };
  return (
    <View>
      {props.hintComponent}
      <View style={formStyles.row}>
        <Text style={formStyles.label}>{label}</Text>
        <View style={[formStyles.box, { flex: 1 }]}>
          <TextInput
            accessibilityLabel={label}
            autoFocus
            autoCorrect={false}
            autoCapitalize={props.autoCapitalize ?? 'none'}
            maxLength={props.maxLength}
            keyboardType={props.keyboardType}
            returnKeyType="done"
            style={formStyles.input}
            value={text}
            onChangeText={(typed) =>
              setText(spaceNotAllowed ? onChangeText(typed) : typed.replace(' ', NO_BREAK_SPACE))
            }
            onSubmitEditing={submit}
          />
        </View>
      </View>
    </View>
  );
}
