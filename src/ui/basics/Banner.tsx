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
  if (!active) return null;
  const sign = <Icon name={icon} size={mixin.zoom(30)} color={themes.color.white} />;
  return (
    <View style={styles.place}>
      <Touchable onPress={onPress} accessibilityLabel={[header, body].filter(Boolean).join('. ')}>
        <GradientView colors={['#D75434', '#C3382F']} end={[1, 0]} style={styles.pill}>
          {sign}
          <View style={styles.texts}>
            <Text numberOfLines={body ? undefined : 2} style={body ? styles.header : styles.alone}>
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
const { large } = themes.fontSize;
const centred = { textAlign: 'center' } as const;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    paddingHorizontal: mixin.zoom(20),
    backgroundColor: white,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: mixin.zoom(15),
    borderRadius: mixin.zoom(25),
  },
  texts: { flex: 1, justifyContent: 'center', minHeight: 40, marginVertical: mixin.zoom(5) },
  header: { ...mixin.mediumFont(large, white), lineHeight: mixin.fontSize(large + 3), ...centred },
  body: { ...mixin.lightFont(10, white, 1), lineHeight: mixin.fontSize(13), ...centred },
  alone: { ...mixin.mediumFont(18, white), fontSize: 18, lineHeight: 21, ...centred },
});
