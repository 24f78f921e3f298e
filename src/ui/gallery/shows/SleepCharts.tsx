/*
 * Draws made-up nights in the two sleep charts: one on a clock face, an empty one, and four as
 * bars below one another. `night` turns a start and a list of stage lengths into the timed,
 * coloured shares that both charts take.
 */
import { View } from 'react-native';
import { SleepDayChart } from '../../charts/SleepDayChart';
import { StackBarChart } from '../../charts/StackBarChart';
import { RegularText } from '../../charts/textFaces';
import { Sample } from '../Sample';
import type { Show } from '../Show';

const colors = { awake: '#d371c5', light: '#2aa5e4', deep: '#1f78a3' };

/** Stages one after another, by their minutes, for a chart of so many hours. */
function night(start: string, stages: [keyof typeof colors, number][], hours: number) {
  let at = new Date(start).getTime();
  return stages.map(([stage, minutes], key) => {
    // `toISOString` writes UTC, so the offset is taken off first to keep the local clock. At UTC+2
    // the offset is -120 minutes, so 23:10 stays "2025-05-11T23:10:00" once the slice has cut the
    // milliseconds and the Z.
    const time = new Date(at - new Date(at).getTimezoneOffset() * 60_000)
      .toISOString()
      .slice(0, 19);
    // Moved on only after `time` is taken, so each stage carries its start: 23:10, then 00:05
    // after 55 minutes.
    at += minutes * 60_000;
    // 55 minutes are about 7.6 percent of 12 hours, but 5.7 of 16.
    return { key, time, percent: (minutes / 60 / hours) * 100, color: colors[stage] };
  });
}

/**
 * These add up to 450 minutes, the 7.5 hours that the clock's `total` states by hand.
 */
const stages: [keyof typeof colors, number][] = [
  ['light', 55],
  ['deep', 80],
  ['light', 90],
  ['awake', 15],
  ['light', 70],
  ['deep', 60],
  ['light', 80],
];

const nights = ['2025-05-11T23:10', '2025-05-12T22:30', '2025-05-14T01:05', '2025-05-14T21:50'];

const Page = () => (
  <>
    <Sample title="One night on the clock">
      <View style={{ alignItems: 'center' }}>
        <SleepDayChart
          width={280}
          height={280}
          data={night('2025-05-11T23:10', stages, 12)}
          startAngle={-25}
          angles={[[-25, 200]]}
          total="7.5"
          onPress={() => {}}
        />
      </View>
    </Sample>
    <Sample title="A day without sleep">
      <View style={{ alignItems: 'center' }}>
        <SleepDayChart width={200} height={200} angles={[[0, 0]]} total={0} />
      </View>
    </Sample>
    <Sample title="Nights side by side, from 18 to 10 o'clock">
      <View style={{ gap: 6 }}>
        {nights.map((start) => (
          <View key={start} style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
            <RegularText style={{ width: 44 }}>{start.slice(11)}</RegularText>
            <StackBarChart data={night(start, stages, 16)} style={{ flex: 1, height: 22 }} />
          </View>
        ))}
      </View>
    </Sample>
  </>
);

export const show: Show = { title: 'Sleep', Page };
