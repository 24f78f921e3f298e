/*
 * Asks for a line of text and gives the answer back as a promise. `askText` puts a prompt on the
 * overlay stack; the prompt holds the text, and `TextCard` draws it and reports changes and
 * presses. OK, cancel and a closing from outside all go through `onAnswer`, which takes the layer
 * away and settles the promise. `TextCard` can also be used alone by an owner that keeps the text
 * itself.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native';
import { KeyboardSafeAreaView } from '../layout/KeyboardSafeAreaView';
import { OverlayStack } from '../overlays/OverlayStack';
import { useClosing } from '../overlays/useClosing';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';

interface TextQuestion {
  title: string;
  message: string;
  cancel: string;
  ok: string;
  /** What stands in the field at first. */
  start?: string;
  /** What the field is like. */
  field?: TextInputProps;
}

/** Asks for one line of text; answers nothing when it is cancelled. */
export const askText = (question: TextQuestion): Promise<string | undefined> =>
  new Promise((resolve) => {
    // `onAnswer` reads `layer`, so it may run only after `show` has returned; an answer during
    // that call would find the constant unset.
    const layer = OverlayStack.show(
      <TextPrompt
        {...question}
        onAnswer={(text) => {
          // Hidden before the promise settles, so a caller that opens the next overlay after its
          // `await` does so when this one has been told to go.
          layer.hide();
          resolve(text);
        }}
      />,
    );
  });

interface TextPromptProps extends TextQuestion {
  /**
   * No argument means cancelled. OK on an empty field answers with an empty string, so callers
   * must compare with undefined if the two differ for them.
   */
  onAnswer: (text?: string) => void;
}

function TextPrompt({ start = '', onAnswer, ...question }: TextPromptProps) {
  // `start` counts for the first render only; after that the field follows what is typed.
  const [text, setText] = useState(start);
  // Covers ways out other than the two buttons, such as the back key, which would otherwise leave
  // the caller waiting.
  useClosing(onAnswer);
  // Cancel is wrapped so that the press event does not arrive as the text.
  return (
    <TextCard
      {...question}
      text={text}
      onChange={setText}
      onCancel={() => onAnswer()}
      onOK={() => onAnswer(text)}
    />
  );
}

interface TextCardProps extends Omit<TextQuestion, 'start'> {
  text: string;
  onChange: (text: string) => void;
  onCancel: () => void;
  onOK: () => void;
}

/** A card with one field over a dimmed screen. Its owner keeps the text and closes it. */
export function TextCard(props: TextCardProps) {
  const { title, message, cancel, ok, field, text, onChange, onCancel, onOK } = props;
  // `field` is spread after the focus, the return key and the label, so it can change those.
  // Value, handlers and style follow it and cannot be replaced. The done key does the same as OK.
  return (
    <KeyboardSafeAreaView outerStyle={styles.dimmed} style={styles.middle}>
      <View role="alertdialog" aria-modal aria-label={title} style={styles.card}>
        <Text style={styles.title}>{title}</Text>
        {message !== '' && <Text style={styles.message}>{message}</Text>}
        <TextInput
          autoFocus
          returnKeyType="done"
          accessibilityLabel={message || title}
          {...field}
          value={text}
          onChangeText={onChange}
          onSubmitEditing={onOK}
          style={styles.field}
        />
        <View style={styles.buttons}>
          <Pressable role="button" style={styles.button} onPress={onCancel}>
            <Text style={styles.label}>{cancel}</Text>
          </Pressable>
          <Pressable role="button" style={styles.button} onPress={onOK}>
            <Text style={[styles.label, styles.ok]}>{ok}</Text>
          </Pressable>
        </View>
      </View>
    </KeyboardSafeAreaView>
  );
}

const { zoom } = mixin;
const { black, red, white } = themes.color;
/**
 * The field sets `lineHeight` to undefined to drop any that the font mixin brings along.
 */
const styles = StyleSheet.create({
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: zoom(300),
    paddingTop: zoom(22),
    paddingHorizontal: zoom(22),
    paddingBottom: zoom(8),
    borderRadius: zoom(18),
    backgroundColor: white,
  },
  title: { ...mixin.boldFont(18), lineHeight: zoom(24), textAlign: 'center' },
  message: { ...mixin.regularFont(15), lineHeight: zoom(20), textAlign: 'center' },
  field: {
    ...mixin.regularFont(16),
    lineHeight: undefined,
    height: zoom(42),
    marginTop: zoom(14),
    marginBottom: zoom(8),
    borderBottomWidth: 1,
    borderColor: red,
    textAlign: 'center',
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end' },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: zoom(14) },
  label: { ...mixin.mediumFont(16, black), lineHeight: zoom(20) },
  ok: { color: red },
});
