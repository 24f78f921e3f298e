/*
 * Shows a period's total in a progress ring, with a labelled figure in each lower corner. The
 * total is turned to text once by toShow; that text fills the ring and, where the activity has a
 * goal, is read back as a number for the percentage, which the ring and the left corner share.
 * Activities without a goal get a full ring, and the lowest and highest measured values in the
 * corners. The ring's size follows from the measured size of the header, so it is drawn only once
 * there is room for it.
 */
import { StyleSheet, View } from 'react-native';
import { ACTTYPE, DATETYPE, type ActivityName, type DateType } from '@/app/config/activityTypes';
import type { ActivitySummary } from '@/app/store/types/activity';
import { currentUnit } from '@/sync/units/currentUnit';
import { i18n, mixin, ProgressCircle } from '@/ui';
import { summaryPageStyle } from '../pageStyles';
import { achieved, ACT_CONFIG, mapStdGoals, toShow } from './activities';
import { DetailValueLabel } from './DetailValueLabel';
import { BandsButton } from './TemperatureBands';
import { useSize } from './useSize';

interface SummaryProgressHeaderProps {
  activity: ActivityName;
  pageColor: string;
  /** Missing while they can't be told. */
  values: ActivitySummary | undefined;
  /**
   * Zero or less counts as nothing reached: achieved then gives 0 and doesn't divide.
   */
  goal: number;
  dateType: DateType;
  onBack: () => void;
}

const { zoom } = mixin;

/** What the lower corners say: how much of the goal is reached, or the limits of what was measured. */
function corners({ activity, values, goal, dateType }: SummaryProgressHeaderProps, rate: number) {
  // An activity without a goal key has undefined here and falls through to the limits below.
  if (mapStdGoals[activity])
    return [
      { icon: 'achieve', title: i18n.t('ACHIEVE'), value: values ? rate : '--', unit: '%' },
      { icon: 'goal', title: i18n.t('GOAL'), value: goal, unit: ACT_CONFIG[activity].unit() },
    ] as const;
  const isRate = activity === ACTTYPE.HRATE;
  const isOfDay = isRate && dateType === DATETYPE.DAY;
  const unit = isRate ? i18n.t('BPM') : currentUnit.show();
  // The || also turns a limit of 0 into dashes, not just a missing one.
  return [
    { title: i18n.t(isOfDay ? 'MINTODAY' : 'MIN'), value: values?.minRate || '--', unit },
    { title: i18n.t(isOfDay ? 'MAXTODAY' : 'MAX'), value: values?.maxRate || '--', unit },
  ] as const;
}

/** The period's total in its ring. */
export function SummaryProgressHeader(props: SummaryProgressHeaderProps) {
  const { activity, pageColor, values, goal, onBack } = props;
  const [{ width, height }, onLayout] = useSize();
  const { unit, icon } = ACT_CONFIG[activity];
  const total = toShow(activity, values?.value);
  // The percentage is taken from the rounded text, so it agrees with what is read: a distance of
  // 4.96 shows as 5.0 and reaches 100 % of a goal of 5, not 99 %. Without values the text is '--',
  // which Number would turn into NaN, hence the 0.
  const rate = mapStdGoals[activity] ? achieved(values ? Number(total) : 0, goal) : 100;
  const [left, right] = corners(props, rate);
  // Half the shorter side less a margin. This is negative while the size is 0, and the ring is
  // then left out.
  const radius = Math.min(width, height) / 2 - zoom(20);
  return (
    <View style={styles.header} onLayout={onLayout}>
      <DetailValueLabel {...left} color={pageColor} style={summaryPageStyle.achieve} />
      <DetailValueLabel {...right} color={pageColor} align="right" style={summaryPageStyle.goal} />
      {radius > 0 && (
        <View pointerEvents="box-none" style={styles.ring}>
          <ProgressCircle
            value={total}
            unit={unit().toUpperCase()}
            icon={icon}
            largeIconSize={Math.min(38, radius / 2)}
            radius={radius}
            color={pageColor}
            rate={rate}
            textStyle={{ marginTop: radius > 65 ? 4 : 0 }}
            onPress={onBack}
          />
        </View>
      )}
      {activity === ACTTYPE.BODY_TEMPERATURE && <BandsButton style={styles.info} />}
    </View>
  );
}

/**
 * The ring's layer covers the whole header and lies over both labels; box-none on it lets touches
 * beside the circle through.
 */
const styles = StyleSheet.create({
  header: { flexGrow: 1, minHeight: zoom(126) },
  ring: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  info: { position: 'absolute', right: 15, top: 15 },
});
