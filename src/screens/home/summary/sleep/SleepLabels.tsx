/*
 * Shows a night's figures in two rows of three: begin, goal and wake-up above, the durations of
 * light sleep, deep sleep and waking below. The night may be missing or partly filled, and each
 * figure falls back to dashes on its own. A goal of 0 counts as none.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { SleepSummary } from '@/app/store/types/activity';
import { SLEEP_COLOR } from '@/sync/constants/sleepStages';
import { i18n, mixin } from '@/ui';
import { clockText } from '../charts/axes';
import { alignments, DetailValueLabel, type Align } from '../DetailValueLabel';

const { zoom } = mixin;

/**
 * Splits by position, so the hour needs two digits: "07:30" becomes the value "07" with the unit
 * "h30". A missing or empty time gives "--" and no unit.
 */
const clock = (time: string | undefined) =>
  time ? { value: time.slice(0, 2), unit: `h${time.slice(3)}` } : { value: '--', unit: '' };

/** When the night began and ended, and how long each of its stages lasted. */
export const SleepLabels = ({ night, goal }: { night?: Partial<SleepSummary>; goal: number }) => (
  <View style={styles.rows}>
    <View style={styles.row}>
      <DetailValueLabel title={i18n.t('BEGINTIME')} {...clock(night?.startTime)} />
      <DetailValueLabel title={i18n.t('GOAL')} value={goal || ' - '} unit=" h" align="center" />
      <DetailValueLabel title={i18n.t('WAKEUP')} {...clock(night?.endTime)} align="right" />
    </View>
    <View style={styles.row}>
      <SleepDurationLabel
        title={i18n.t('LIGHTSLEEP')}
        titleColor={SLEEP_COLOR.LIGHT}
        value={night?.lightDuration}
        align="left"
      />
      <SleepDurationLabel
        title={i18n.t('DEEPSLEEP')}
        titleColor={SLEEP_COLOR.DEEP}
        value={night?.deepDuration}
        align="center"
      />
      <SleepDurationLabel
        title={i18n.t('AWAKE')}
        titleColor={SLEEP_COLOR.AWAKE}
        value={night?.awakeDuration}
        align="right"
      />
    </View>
  </View>
);

interface SleepDurationLabelProps {
  title: string;
  titleColor: string;
  /** Minutes, if they are known. */
  value: number | undefined;
  /**
   * Places the column's items and the title's text alike, so both have to follow the same value.
   */
  align: Align;
}

/**
 * Only undefined is unknown: 0 minutes is a real duration and reads "00:00", while 95 reads
 * "01:35". A truthiness check would hide a night without waking. The equal widths keep the middle
 * column centred between the outer two.
 */
const SleepDurationLabel = ({ title, titleColor, value, align }: SleepDurationLabelProps) => (
  <View accessible style={{ width: zoom(110), alignItems: alignments[align] }}>
    <Text style={[mixin.boldFont(12, titleColor), { lineHeight: zoom(16), textAlign: align }]}>
      {title}
    </Text>
    <Text style={styles.duration}>{value === undefined ? '--' : clockText(value)}</Text>
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: zoom(10), paddingHorizontal: zoom(15), paddingBottom: zoom(10) },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-end' },
  duration: { ...mixin.lightFont(18), lineHeight: zoom(24) },
});
