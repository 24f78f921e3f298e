/*
 * Lists the nights of a week or month as rows of day label, sleep strip and hours slept, under a
 * fixed line of clock hours. The measured height of the whole chart sets the height of a row, and
 * longer periods scroll. The widths of the side cells and the hour labels are shared by the styles
 * so that the hours stay in line with the strips.
 */
import dayjs from 'dayjs';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DATETYPE } from '@/app/config/activityTypes';
import type { NightsSummary } from '@/app/store/types/activity';
import { WeekLabel } from '@/sync/constants/chartLabels';
import type { Span } from '@/sync/periods/spanOf';
import { mixin, StackBarChart, themes } from '@/ui';
import { hoursText, ordinal } from '../charts/axes';
import { useSize } from '../useSize';

const { zoom } = mixin;
/**
 * Evenly spaced, four hours apart across midnight. Each is also its label's React key, so none may
 * occur twice.
 */
const hours = ['18', '22', '02', '06', '10'];

interface SleepStripsProps {
  span: Span;
  /** Missing while they can't be told. */
  nights: NightsSummary['data'] | undefined;
}

/** The nights of a week or month, one under the other. Without any, each day has its empty row. */
export function SleepStrips({ span, nights }: SleepStripsProps) {
  const [{ height }, onLayout] = useSize();
  // With its margins a row takes 1.16 times this: at a height of 500 that is 58, so a week needs
  // 406 and a month scrolls.
  const row = Math.floor(0.1 * height);
  // Undefined and an empty list both give one row per day of the span, but the last cell differs:
  // "--" for undefined, "00:00h" for an empty list.
  const rows = nights?.length ? nights : span.days.map((day) => ({ day, value: 0, data: [] }));
  // `day()` counts from 0 for Sunday, which is how the week labels are looked up here. `date()`
  // counts from 1 and `ordinal` from 0, hence the 1 taken off.
  const label = (day: string) =>
    span.kind === DATETYPE.WEEK
      ? WeekLabel()[dayjs(day).day()]?.toUpperCase()
      : ordinal(dayjs(day).date() - 1);
  return (
    <View style={styles.chart} onLayout={onLayout}>
      <View style={styles.hours}>
        {hours.map((hour) => (
          <Text key={hour} style={styles.hour}>
            {hour}
          </Text>
        ))}
      </View>
      <ScrollView bounces={false}>
        {rows.map(({ day, value, data }) => (
          <View
            key={day}
            accessible
            style={[styles.row, { height: row, marginVertical: 0.08 * row }]}
          >
            <Text style={styles.cell}>{label(day)}</Text>
            <StackBarChart data={data} style={styles.strip} />
            <Text style={styles.cell}>{nights ? hoursText(value) : '--'}</Text>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Both the cells' width and the base of the hours' margin. Before scaling, the margin is 60 - 12 =
 * 48, which puts the centre of the first label on the strip's left edge.
 */
const SIDE = zoom(60);
const HOUR = zoom(24);

const styles = StyleSheet.create({
  chart: { flex: 1 },
  // The middle of each label stands over its hour.
  hours: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: SIDE - HOUR / 2,
  },
  hour: {
    ...mixin.mediumFont(13, '#bababc'),
    width: HOUR,
    lineHeight: zoom(24),
    textAlign: 'center',
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  cell: { ...mixin.lightFont(themes.fontSize.small), width: SIDE, textAlign: 'center' },
  strip: { flex: 1, alignSelf: 'stretch', backgroundColor: '#f6f7f9' },
});
