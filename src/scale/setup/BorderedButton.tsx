import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, mixin, themes, Touchable, type IconName } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';

interface BorderedButtonProps {
  title: string;
  icon?: IconName;
  /** Of one among several: whether it is the chosen one. */
  isChosen?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const BorderedButton = ({ title, icon, isChosen, onPress, style }: BorderedButtonProps) => (
  <Touchable
    accessibilityLabel={title}
    aria-selected={isChosen}
    style={[styles.button, isChosen && styles.chosen, style]}
    onPress={onPress}
  >
    {icon && <Icon name={icon} size={zoom(20)} />}
    <CentredText style={[styles.title, isChosen && styles.chosenTitle]}>{title}</CentredText>
  </Touchable>
);

const { zoom } = mixin;
const { borderColor, red, white } = themes.color;
const { small } = themes.fontSize;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: zoom(8),
    width: zoom(310),
    minHeight: 44,
    paddingHorizontal: zoom(14),
    paddingVertical: 4,
    borderWidth: 1,
    borderColor,
    borderRadius: 22,
    backgroundColor: white,
  },
  chosen: { borderColor: red, backgroundColor: red },
  title: { ...mixin.regularFont(small), lineHeight: zoom(small + 4), flexShrink: 1 },
  chosenTitle: { color: white, ...themes.face.Bold },
});
