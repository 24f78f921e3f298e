import { useMemo, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ScaleMetric, ScaleUnits } from '@/app/store/types/tarvel';
import { numToFloat } from '@/app/utils/numbers/rounding';
import { i18n } from '@/i18n/i18n';
import { YAxis } from '@/ui/charts/YAxis';
import { mixin } from '@/ui/theme/mixin';
import { monthName, NONE, partsWordInText, weightWord } from '../figures';
import { getHeaderTitle, type ScaleChartMetric } from '../metrics';
import { scaleColors } from '../scaleColors';
import { scaleImages } from '../scaleImages';
import { ScaleCard } from '../parts/ScalePage';
import { ScaleTitlePill } from '../parts/ScaleTitlePill';
import { useFinger } from '../parts/useFinger';
import { useSize } from '../parts/useSize';
import { ValueLabel } from '../ValueLabel';
import { Bubble, Plot } from './Plot';
import {
  axisOf,
  changeOf,
  draggedTo,
  isPresent,
  seriesOf,
  tapped,
  xOf,
  type Days,
  type Point,
} from './series';
import type { RangeKey, Window } from './windows';

const TAP = 5;
const SWIPE = 80;
const SWIPE_MS = 800;
const AXIS_WIDTH = 36;

interface ScaleChartCardProps {
  metric: ScaleChartMetric;
  timeUnit: RangeKey;
  window: Window;
  $data: Days;
  units: ScaleUnits;
  /** In the shown unit; 0 is none. */
  goalWeight: number;
  onDateArrowButtonPress: (isBack: boolean) => void;
}

function unitOf(metric: ScaleMetric, units: ScaleUnits): string {
  if (metric === 'bmi') return '';
  if (metric === 'hr') return i18n.t('BPM');
  return metric === 'weight' ? weightWord(units.weight) : partsWordInText(units);
}

const tickText = (value: number) => numToFloat(value, 2);

/** The point that the finger has chosen. It holds until the card shows something else. */
function useSelection(
  { metric, timeUnit, window, units, onDateArrowButtonPress }: ScaleChartCardProps,
  series: readonly Point[],
  width: number,
) {
  const shown = [metric.name, timeUnit, +window[0], units.weight, units.percent].join();
  const [held, setHeld] = useState<{ shown: string; index: number }>();
  if (held && held.shown !== shown) setHeld(undefined);
  const select = (index: number | undefined) => {
    if (index !== undefined && index !== held?.index) setHeld({ shown, index });
  };

  const start = useRef({ x: 0, time: 0 });
  const handlers = useFinger({
    onStart({ nativeEvent }) {
      start.current = { x: nativeEvent.locationX, time: Date.now() };
    },
    onMove({ dx, numberActiveTouches }) {
      if (numberActiveTouches === 1) select(draggedTo(series, start.current.x + dx, width));
    },
    onEnd({ dx }, isLifted) {
      if (!isLifted) return;
      if (Math.abs(dx) < TAP) select(tapped(series, start.current.x + dx, width));
      if (Math.abs(dx) < SWIPE || Date.now() - start.current.time >= SWIPE_MS) return;
      setHeld(undefined);
      onDateArrowButtonPress(dx > 0);
    },
  });
  const selectedIndex =
    held?.index ?? (timeUnit === 'default' ? series.findLastIndex(isPresent) : -1);
  return { selectedIndex, handlers };
}

/** One metric over the window. */
export function ScaleChartCard(props: ScaleChartCardProps) {
  const { metric, timeUnit, window, $data, units, goalWeight } = props;
  const { name, color, headerGradient } = metric;
  const { series, axis, months, dividers } = useMemo(() => {
    const series = seriesOf($data, name, timeUnit, window);
    const axis = { values: [], ...axisOf(series, name) };
    if (timeUnit !== 'default') return { series, axis };
    const months = [0, 1, 2].map((at) => window[0].add(at, 'month'));
    const [first = 0, second = 0] = months.map((month) => month.daysInMonth());
    return { series, axis, months, dividers: [first, first + second - 1] };
  }, [$data, name, timeUnit, window]);
  const { width, height, onLayout } = useSize();
  const { selectedIndex, handlers } = useSelection(props, series, width);
  const selected = series[selectedIndex];
  const unit = unitOf(name, units);
  const trend = changeOf(series);

  return (
    <ScaleCard {...handlers} testID={`${name} chart`} pointerEvents="box-only" style={styles.card}>
      <ScaleTitlePill
        title={getHeaderTitle(name)}
        firstStopColor={headerGradient[0]}
        secondStopColor={headerGradient[1]}
      />
      {name === 'weight' && (
        <View style={styles.statistics}>
          <ValueLabel
            imageSource={scaleImages.goal}
            imageStyle={styles.goal}
            value={goalWeight || NONE}
            unit={unit}
            textSize={mixin.fontSize(20)}
          />
          <ValueLabel
            iconName={trend ? (trend > 0 ? 'triangleUp' : 'triangleDown') : undefined}
            iconSize={30}
            iconColor={headerGradient[0]}
            value={trend || NONE}
            unit={unit}
            textSize={mixin.fontSize(20)}
          />
        </View>
      )}
      <View style={styles.chart}>
        <View style={styles.plot} onLayout={onLayout}>
          {height > 0 && <Plot {...{ series, axis, color, width, height, dividers }} />}
          {height > 0 && isPresent(selected) && (
            <Bubble
              point={selected}
              metric={name}
              unit={unit}
              hasDay={timeUnit !== 'year'}
              color={color}
              x={xOf(selectedIndex, series.length, width)}
            />
          )}
        </View>
        <YAxis {...axis} format={tickText} fontSize={10} style={styles.axis} />
      </View>
      {months && (
        <View style={styles.months}>
          {months.map((month, at) => (
            <Text key={at} numberOfLines={1} style={styles.month}>
              {/* Thai months have a point of their own. */}
              {monthName(month.month()).replace(/\.$/, '')}.{month.year()}
            </Text>
          ))}
        </View>
      )}
    </ScaleCard>
  );
}

const styles = StyleSheet.create({
  card: { userSelect: 'none' } as object,
  statistics: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: mixin.zoom(30),
    paddingHorizontal: 14,
  },
  goal: { width: 20, height: 20, marginRight: 4 },
  chart: { flex: 1, flexDirection: 'row', marginVertical: 3 },
  plot: { flex: 1 },
  axis: { width: AXIS_WIDTH },
  months: { flexDirection: 'row', marginRight: AXIS_WIDTH, paddingBottom: 4 },
  month: {
    ...mixin.regularFont(11, scaleColors.caption),
    lineHeight: mixin.line(11, 14),
    flex: 1,
    textAlign: 'center',
  },
});
