import { StyleSheet, Text, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { mixin, themes } from '@/ui';
import { BulletLine } from '@/ui/basics/BulletLine';

/** What helps an update along. */
export const Advice = ({ lines }: { lines: readonly string[] }) => (
  <View style={styles.card}>
    <Text style={styles.title}>{i18n.t('UPDATE_RECOMMEND_TITLE')}</Text>
    {lines.map((line) => (
      <BulletLine key={line} style={styles.line}>
        {line}
      </BulletLine>
    ))}
  </View>
);

const { zoom } = mixin;
const { verySmall, small } = themes.fontSize;

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    gap: zoom(6),
    marginHorizontal: zoom(24),
    paddingVertical: zoom(16),
    paddingHorizontal: zoom(20),
    borderRadius: zoom(16),
    backgroundColor: '#f5f6f8',
  },
  title: { ...mixin.boldFont(verySmall, undefined, 1), lineHeight: zoom(verySmall + 6) },
  line: { ...mixin.regularFont(small), lineHeight: zoom(small + 6) },
});
