import { StyleSheet, Text, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { mixin } from '@/ui';
import { fittingSize } from '@/ui/theme/fittingSize';

interface RegProgressBarProps {
  /** Five steps fill a stage. */
  current: number;
  numOfPages?: number;
  /** Two lines for each stage. */
  pagesString?: readonly (readonly string[])[];
  color?: string;
}

const STEPS = 5;
const { zoom } = mixin;
const circle = zoom(17);
const line = zoom(45);
const label = zoom(65);
/** Capitals are wider than most letters. */
const room = label * 0.85;

/** How thick the ring of a stage is, from a hairline on. A full stage is a disc. */
const rings = [StyleSheet.hairlineWidth, 2, 3.5, 5, 6.5];

const levelOf = (stage: number, current: number) =>
  Math.min(STEPS, Math.max(0, Math.floor(current) - STEPS * stage));

const ring = (level: number, color: string) =>
  level === STEPS ? { backgroundColor: color } : { borderColor: color, borderWidth: rings[level] };

/** How far the sign-up has come, in stages that fill one after the other. */
export function RegProgressBar({
  current,
  numOfPages = 5,
  pagesString = i18n.t('regProgressBar'),
  color = '#6f7680',
}: RegProgressBarProps) {
  const stages = Array.from({ length: Math.min(5, Math.max(3, numOfPages)) }, (_, i) => i);
  return (
    <View
      role="progressbar"
      aria-valuenow={Math.max(0, current)}
      aria-valuemax={STEPS * stages.length}
    >
      <View style={styles.row}>
        {stages.map((stage) => (
          <View key={stage} style={styles.row}>
            {stage > 0 && <View style={[styles.line, { backgroundColor: color }]} />}
            <View testID="stage" style={[styles.circle, ring(levelOf(stage, current), color)]} />
          </View>
        ))}
      </View>
      <View style={[styles.row, styles.labels]}>
        {pagesString.map((lines, stage) => (
          <View key={stage} style={styles.label}>
            {lines.map((text, position) => (
              <Text
                key={position}
                numberOfLines={1}
                style={[styles.text, { color, fontSize: fittingSize(text, size, room) }]}
              >
                {text}
              </Text>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

const size = Math.max(9, mixin.fontSize(9));
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  line: { width: line, height: StyleSheet.hairlineWidth },
  circle: { width: circle, height: circle, borderRadius: circle / 2 },
  labels: { marginTop: zoom(6), alignItems: 'flex-start' },
  // A little wider than the way from stage to stage, so that each stands under its own.
  label: { width: label, marginHorizontal: (circle + line - label) / 2 },
  text: { ...mixin.boldFont(9), lineHeight: size + 3, textAlign: 'center' },
});
