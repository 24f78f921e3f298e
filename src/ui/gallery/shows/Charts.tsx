/*
 * Draws the chart widgets from made-up data, among them rings, a day of heart rates, a week as a
 * line and as bars, and charts without data. `HeartDay` is put together by hand from axes, grid,
 * path and tooltip. These line up only because they are given the same values, the same domain of
 * 0 to 287 and matching margins. `LineChart` and `BarChart` take their data and label formats as
 * props instead.
 */
import { scaleLinear } from 'd3-scale';
import { line } from 'd3-shape';
import { StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';
import { BarChart } from '../../charts/BarChart';
import { ChartValueTooltip } from '../../charts/ChartValueTooltip';
import { Grid } from '../../charts/Grid';
import { LineChart } from '../../charts/LineChart';
import { Measured } from '../../charts/Measured';
import { ProgressCircle } from '../../charts/ProgressCircle';
import { ProgressLine } from '../../charts/ProgressLine';
import { BlackText, BoldText, LightText, MediumText, RegularText } from '../../charts/textFaces';
import { valueScale, valueTicks } from '../../charts/valueScale';
import { XAxis } from '../../charts/XAxis';
import { YAxis } from '../../charts/YAxis';
import { themes } from '../../theme/themes';
import { Sample } from '../Sample';
import type { Show } from '../Show';

const { chartColor } = themes;

/** A heart over a day, every five minutes. */
const day = Array.from({ length: 288 }, (_, i) => ({
  value: Math.round(62 + 22 * Math.sin(i / 34) ** 2 + 9 * Math.sin(i / 5) + (i % 7)),
}));
/**
 * `YAxis`, `valueScale` and `valueTicks` all take this one object, so labels, grid and line rest
 * on the same values.
 */
const range = { values: day.map(({ value }) => value) };
const points = day.map(({ value }, x) => ({ x, y: value }));
/**
 * A slot is five minutes: 144 gives 12:00 and 287, the last, gives 23:55.
 */
const time = (slot: number) =>
  `${String(Math.floor(slot / 12)).padStart(2, '0')}:${String((slot % 12) * 5).padStart(2, '0')}`;

/**
 * The zero puts a day without steps in the middle of the bars.
 */
const week = [6420, 11830, 9100, 0, 14260, 7780, 3050];
const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/**
 * The third ring shows the look without a reading: text for its value and no `rate`.
 */
const Rings = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 14, alignItems: 'center' }}>
    <ProgressCircle
      icon="homeStep"
      value={12345}
      unit="STEPS"
      rate={100}
      radius={56}
      onPress={() => {}}
    />
    <ProgressCircle
      icon="homeCalorie"
      value={342}
      unit="KCAL"
      rate={62}
      radius={44}
      color={chartColor.pink}
    />
    <ProgressCircle
      icon="homeHeartRate"
      value="--"
      unit="AVG BPM"
      radius={44}
      color={chartColor.red}
    />
    <ProgressCircle
      icon="homeDistance"
      value="3.1"
      unit="KILOMETER"
      rate={4}
      radius={36}
      color={chartColor.green}
    />
  </View>
);

/**
 * The bottom margin of `YAxis` equals the height of 20 that `XAxis` takes below the plot, so the
 * value axis ends where the plot does.
 */
const HeartDay = () => (
  <View style={{ flexDirection: 'row', height: 180, gap: 6 }}>
    <YAxis {...range} format={String} style={{ marginBottom: 20 }} />
    <View style={{ flex: 1 }}>
      <View style={{ flex: 1 }}>
        <Measured style={StyleSheet.absoluteFill}>
          {({ width, height }) => {
            // The margins of 20 match `left` and `right` of `XAxis`, so a time label stands under
            // its point. At a width of 327, slot 0 lies at 20, slot 144 at 164 and slot 287 at
            // 307.
            const x = scaleLinear([0, 287], [20, width - 20]);
            const y = valueScale(range, height, 10);
            // The x accessor goes by the index and ignores the value. `line` gives null when there
            // is nothing to draw, and `??` turns that into an omitted `d`.
            const path = line<number>((_, i) => x(i), y)(range.values) ?? undefined;
            return (
              <>
                <Grid at={valueTicks(range).map(y)} width={width} />
                <Path d={path} stroke={chartColor.red} strokeWidth={1.5} fill="none" />
              </>
            );
          }}
        </Measured>
        <ChartValueTooltip
          data={points}
          domain={[0, 287]}
          xFormatLabel={time}
          yFormatLabel={String}
        />
      </View>
      <XAxis
        domain={[0, 287]}
        ticks={[0, 48, 96, 144, 192, 240]}
        format={time}
        left={20}
        right={20}
        style={{ height: 20 }}
      />
    </View>
  </View>
);

/**
 * The step labels turn 5000 into 5k and leave 0 without the k. Two charts get no `data` at all, to
 * show how they look when empty.
 */
const Page = () => (
  <>
    <Sample title="Rings">
      <Rings />
    </Sample>
    <Sample title="A day of 288 values, with the read-out under the finger">
      <HeartDay />
    </Sample>
    <Sample title="A line with its values">
      <LineChart
        data={[72.5, 72.1, 71.8, 72, 71.2, 70.9, 70.4].map((value) => ({ value }))}
        color={chartColor.mintGreen}
        xAxisformat={(i) => weekdays[i]}
        yAxisformat={(kg) => kg.toFixed(1)}
        numberOfTicks={4}
        fontSize={11}
        grid
        decorator
        decoratorRadius={3}
      />
    </Sample>
    <Sample title="Bars">
      <BarChart
        data={week}
        color={chartColor.yellow}
        xAxisformat={(i) => weekdays[i]}
        yAxisformat={(steps) => (steps ? `${steps / 1000}k` : '0')}
        numberOfTicks={4}
        fontSize={11}
      />
    </Sample>
    <Sample title="A day without values">
      <LineChart yAxisformat={String} numberOfTicks={2} fontSize={11} />
      <BarChart numberOfTicks={2} fontSize={11} />
    </Sample>
    <Sample title="Progress lines">
      <View style={{ gap: 8 }}>
        <ProgressLine rate={0} />
        <ProgressLine rate={40} />
        <ProgressLine rate={100} color={chartColor.blue} />
      </View>
    </Sample>
    <Sample title="Faces">
      <BlackText style={{ fontSize: 22 }}>8,420 steps</BlackText>
      <BoldText style={{ fontSize: 22 }}>8,420 steps</BoldText>
      <MediumText style={{ fontSize: 22 }}>8,420 steps</MediumText>
      <RegularText style={{ fontSize: 22 }}>8,420 steps</RegularText>
      <LightText style={{ fontSize: 22 }}>8,420 steps</LightText>
    </Sample>
  </>
);

export const show: Show = { title: 'Charts', Page };
