/*
 * Draws a pressable gradient pill with the same icon at both ends and, between them, a header over
 * an optional body. Header and body are joined into one label, so a screen reader speaks of the
 * pill as a single button. The styles are built when the module loads, so the scaled sizes in them
 * do not change afterwards.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/glyphs';
import { GradientView } from '../layout/GradientView';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';
import { Touchable } from './Touchable';

interface BannerProps {
  header: string;
  body?: string;
  icon: IconName;
  onPress: () => void;
  active: boolean;
}

/** The red pill at the top of a page that offers something new. */
export function Banner({ header, body, icon, onPress, active }: BannerProps) {
  // An inactive banner leaves no gap in the page, since its margins go with it.
  if (!active) return null;
  // One element stands on both sides of the texts; its equal widths keep them in the middle.
  const sign = <Icon name={icon} size={mixin.zoom(24)} color={themes.color.white} />;
  return (
    <View style={styles.place}>
      <Touchable onPress={onPress} accessibilityLabel={[header, body].filter(Boolean).join('. ')}>
        <GradientView colors={['#D75434', '#C3382F']} end={[1, 0]} style={styles.pill}>
          {sign}
          <View style={styles.texts}>
            <Text numberOfLines={2} style={styles.header}>
              {header}
            </Text>
            {!!body && <Text style={styles.body}>{body}</Text>}
          </View>
          {sign}
        </GradientView>
      </Touchable>
    </View>
  );
}

const { white } = themes.color;
const centred = { textAlign: 'center' } as const;

const styles = StyleSheet.create({
  place: { marginVertical: mixin.zoom(5), paddingHorizontal: mixin.zoom(20) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: mixin.zoom(15),
    borderRadius: mixin.zoom(25),
  },
  texts: { flex: 1, justifyContent: 'center', minHeight: 30, marginVertical: mixin.zoom(4) },
  header: { ...mixin.mediumFont(16, white), lineHeight: mixin.line(16, 19), ...centred },
  body: { ...mixin.regularFont(11, white, 0.5), lineHeight: mixin.line(11, 13), ...centred },
});
