import { StyleSheet, Text, View } from 'react-native';
import { Icon, mixin, themes, Touchable } from '@/ui';
import type { WidgetItem } from '../preview/palette';

const { zoom } = mixin;

export const ICON_SIZE = zoom(36);

interface IconTextButtonProps extends Pick<WidgetItem, 'icon' | 'text'> {
  /** The widget is in use; any other is faint. */
  actived?: boolean;
  onPress?: () => void;
}

export function IconTextButton({ icon, text, actived = false, onPress }: IconTextButtonProps) {
  const lines = [text].flat();
  return (
    <Touchable accessibilityLabel={lines.join(' ')} aria-selected={actived} onPress={onPress}>
      <View style={[styles.face, !actived && styles.faint]}>
        <Icon name={icon} size={ICON_SIZE} style={styles.icon} />
        {lines.map((line, at) => (
          <Text key={at} style={styles.line}>
            {line}
          </Text>
        ))}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  face: { width: zoom(70) },
  faint: { opacity: 0.3 },
  icon: { height: zoom(45), alignItems: 'center', justifyContent: 'center' },
  line: {
    ...mixin.mediumFont(themes.fontSize.verySmall),
    lineHeight: zoom(15),
    marginHorizontal: -zoom(7),
    textAlign: 'center',
  },
});
