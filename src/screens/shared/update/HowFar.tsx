import { Easing, StyleSheet, Text, View } from 'react-native';
import type { Amount } from '@/services/firmware/updateState';
import { mixin, Progress, themes } from '@/ui';

/** How much of it is done, as a figure and a bar. */
export const HowFar = ({ progress, total }: Amount) => (
  <View style={styles.progress}>
    <Text style={styles.percent}>{`${Math.floor((100 * progress) / (total || 1))} %`}</Text>
    <Progress
      progress={progress}
      total={total}
      easing={Easing.out(Easing.quad)}
      easingDuration={300}
      customProgressColor={themes.color.blue}
    />
  </View>
);

const { zoom } = mixin;

const styles = StyleSheet.create({
  progress: { alignItems: 'center', gap: zoom(8) },
  percent: { ...mixin.boldFont(28), lineHeight: zoom(32) },
});
