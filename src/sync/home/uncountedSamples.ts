import {
  ActivityHistoryORM,
  type SampleValues as Sample,
} from '@/app/db/accessors/ActivityHistoryORM';
import type { Span } from '../periods/spanOf';
import { onePerMillisecond } from '../uploads/sendable';

export interface CountedType {
  /** Its number in the database. */
  id: number;
  /** For each day of the period the time in ms up to which its samples are in a value already. */
  until: readonly number[];
}

const timeOf = (sample: Sample) => sample[1];

/** Of a type's samples in the order of their times, those of the period that no value has yet. */
function uncounted(samples: readonly Sample[], { ends }: Span, until: readonly number[]): number[] {
  let day = 0;
  return onePerMillisecond(samples, timeOf)
    .filter((sample) => {
      const milliseconds = timeOf(sample);
      while (milliseconds >= (ends[day] ?? Infinity)) day += 1;
      return milliseconds > (until[day] ?? Infinity);
    })
    .map((sample) => sample[2]);
}

/** What came from the watch and is in no value yet, for each of the types; in the order of time. */
export function uncountedSamples(appId: string, span: Span, types: readonly CountedType[]) {
  const { start, end, ends } = span;
  const begins = types.flatMap(({ until }) =>
    until.flatMap((time, day) => {
      const midnight = ends[day - 1] ?? start;
      return time < (ends[day] ?? end) ? Math.max(time, midnight - 1) : [];
    }),
  );
  const samples = begins.length
    ? ActivityHistoryORM.findValues(appId, Math.min(...begins), end - 1)
    : [];
  return types.map(({ id, until }) =>
    uncounted(
      samples.filter((sample) => sample[0] === id),
      span,
      until,
    ),
  );
}
