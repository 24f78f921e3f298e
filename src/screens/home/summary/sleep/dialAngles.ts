import dayjs from 'dayjs';
import type { SleepPoint } from '@/app/store/types/activity';
import { SLEEP_TYPE } from '@/sync/constants/sleepStages';

type Arc = readonly [from: number, to: number];

/** Twelve hours are a full turn. */
const DAY = 720;

function angleOf(time: string): number {
  const at = dayjs(time);
  return Math.round(30 * (at.hour() + at.minute() / 60 + at.second() / 3600));
}

const arc = (from: string, to: string): Arc => [
  angleOf(from) - (dayjs(from).date() === dayjs(to).date() ? 0 : DAY),
  angleOf(to),
];

/** Where a night stands on the clock's dial: as a whole, and each sleep from its begin to its end. */
export function dialAngles(points: readonly Pick<SleepPoint, 'time' | 'type'>[]) {
  const [first, last] = [points[0], points.at(-1)];
  if (!first || !last || first === last)
    return { startAngle: 0, endAngle: 0, angles: [[0, 0] as Arc] };
  const sleeps: string[][] = [];
  for (const { time, type } of points) {
    if (type === SLEEP_TYPE.BEGIN) sleeps.push([time]);
    if (type === SLEEP_TYPE.END) sleeps.at(-1)?.push(time);
  }
  const [startAngle, endAngle] = arc(first.time, last.time);
  const angles = sleeps.flatMap(([from, to]) => (from && to ? [arc(from, to)] : []));
  return { startAngle, endAngle, angles };
}
