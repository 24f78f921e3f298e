import { DATETYPE, type DateType } from '@/app/config/activityTypes';
import type { NightsSummary, Period, SleepSummary } from '@/app/store/types/activity';
import { readOwner } from '../home/owner';
import { asHours, secondsAsleep } from '../home/secondsAsleep';
import { spanOf } from '../periods/spanOf';
import { fetchNights, type Night } from './fetchNights';
import { endedAfter, sleepPoints } from './sleepPoints';

/** What the charts show: a night on a clock's dial, or from six in the evening on. */
const DIAL_HOURS = 12;
const STRIP_HOURS = 16;

const noNight: SleepSummary = {
  deepDuration: 0,
  lightDuration: 0,
  awakeDuration: 0,
  value: 0,
  startTime: '00:00',
  endTime: '00:00',
  data: [],
};

const clockTime = (datetime = '') => datetime.slice(11, 16);

function nightOf({ summary = {}, values = [] }: Night): SleepSummary {
  if (values.length < 2) return noNight;
  const { deep = 0, light = 0, awake = 0 } = summary;
  return {
    deepDuration: deep / 60,
    lightDuration: light / 60,
    awakeDuration: awake / 60,
    value: asHours(secondsAsleep(summary)),
    startTime: clockTime(values[0]?.datetime),
    endTime: clockTime(values.at(-1)?.datetime),
    data: sleepPoints(endedAfter(values, DIAL_HOURS), DIAL_HOURS),
  };
}

const rowsOf = (nights: readonly Night[]): NightsSummary => ({
  data: nights.map(({ day, summary, values = [] }) => ({
    day,
    value: values.length > 1 ? asHours(secondsAsleep(summary)) : 0,
    data: sleepPoints(values, STRIP_HOURS),
  })),
});

/** What the detail page shows of the sleep; null when the service can't be read, nothing while it is being read already. */
export async function fetchSleepSummary(
  period: Period,
  kind: DateType,
): Promise<SleepSummary | NightsSummary | null | undefined> {
  const nights = await fetchNights(readOwner().appId, spanOf(period, kind));
  if (!nights) return nights;
  if (kind !== DATETYPE.DAY) return rowsOf(nights);
  return nights[0] ? nightOf(nights[0]) : noNight;
}
