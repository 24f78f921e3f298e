import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { i18n, Icon, mixin, themes } from '@/ui';

interface WatchFacePageHeaderProps {
  /** Heads a choice, not the designer. */
  select?: boolean;
  onPress: () => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The close button over the title of a watch-face page. */
export const WatchFacePageHeader = ({
  select,
  onPress,
  color = themes.color.gray,
  style,
}: WatchFacePageHeaderProps) => (
  <View style={[styles.header, style]}>
    <Icon name="close" size={mixin.fontSize(38)} color={color} onPress={onPress} />
    <Text role="heading" style={styles.title}>
      {i18n.t(select ? 'selectAWatchface' : 'createYourWatchface')}
    </Text>
  </View>
);

const { zoom } = mixin;
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: zoom(6), ...mixin.padding(zoom(10), zoom(16)) },
  title: { ...mixin.boldFont(16, undefined, 0.5), lineHeight: zoom(20), textAlign: 'center' },
});
