import { KeyboardAvoidingView, type ViewProps } from 'react-native';

/** Keeps its children above the on-screen keyboard. */
export const KeyboardAvoiding = (props: ViewProps) => (
  <KeyboardAvoidingView behavior="padding" {...props} />
);
