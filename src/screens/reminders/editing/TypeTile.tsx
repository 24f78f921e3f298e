/*
 * Draws one pressable tile for a reminder type, in a colour that the caller can use to show
 * whether the type is available.
 */
import { StyleSheet, Text } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { Icon, mixin, themes, Touchable } from '@/ui';
import type { TypeIcon } from '../listedReminders';
import { commonStyles } from '../styles';

interface TypeTileProps {
  /**
   * Serves twice: as the name of the icon and as the translation key of the text below it.
   */
  icon: TypeIcon;
  color?: string;
  onPress?: () => void;
}

/** A type of reminder: its icon over its name, a third of a row wide. */
export function TypeTile({ icon, color = themes.color.red, onPress }: TypeTileProps) {
  return (
    <Touchable onPress={onPress} style={styles.tile}>
      <Icon name={icon} size={mixin.zoom(48)} color={color} />
      <Text style={commonStyles.h4}>{i18n.t(icon)}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    ...commonStyles.cell,
    alignItems: 'center',
    gap: mixin.zoom(8),
    paddingVertical: mixin.zoom(16),
  },
});
