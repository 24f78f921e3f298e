/*
 * Provides a text button and the bar of two such buttons that cancels or confirms. Neither holds
 * state.
 */
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { mixin, Touchable } from '@/ui';
import { thumbSlop } from '@/ui/basics/thumbSlop';
import { operationStyles as styles } from './styles';

interface FormButtonProps {
  title: string;
  onPress?: () => void;
  /** Makes it one of several choices. */
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * `selected` has three cases: undefined leaves a plain button, while true and false both make it a
 * radio button, checked or not. The press event is not passed on, so handlers with optional
 * parameters are called without any.
 */
export const FormButton = ({ title, onPress = () => {}, selected, style }: FormButtonProps) => (
  <Touchable
    {...(selected !== undefined && { accessibilityRole: 'radio', 'aria-checked': selected })}
    hitSlop={thumbSlop(mixin.zoom(24))}
    style={[styles.button, selected && styles.selected, style]}
    onPress={() => onPress()}
  >
    <Text style={[styles.text, selected && styles.selectedText]}>{title}</Text>
  </Touchable>
);

interface OperationProps {
  /**
   * Both buttons are drawn even without a handler; a press then does nothing.
   */
  onConfirm?: () => void;
  onCancel?: () => void;
}

/** The bar that ends an editor. */
export const Operation = ({ onConfirm, onCancel }: OperationProps) => (
  <View style={styles.bar}>
    <FormButton title={i18n.t('CANCEL')} onPress={onCancel} />
    <FormButton title={i18n.t('OK')} onPress={onConfirm} />
  </View>
);
