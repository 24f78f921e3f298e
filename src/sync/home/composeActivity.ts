import { activities, DATETYPE, sampledNames, type Activity } from '@/app/config/activityTypes';
import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import { RealtimeActivityCacheORM } from '@/app/db/accessors/RealtimeActivityCacheORM';
import { UIHomeDataCacheORM } from '@/app/db/accessors/UIHomeDataCacheORM';
import { numToFloat } from '@/app/utils/numbers/rounding';
import { isBeDashel2 } from '@/device/products';
import type { ActivityValue } from '../periods/displayValues';
import type { Span } from '../periods/spanOf';
import { Today } from '../today/Today';
import type { Owner } from './owner';
import { uncountedSamples } from './uncountedSamples';

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

/** Today's values as the watch itself last told them, by type. */
function liveValues(appId: string, today: string): Map<string, number> {
  const rows = RealtimeActivityCacheORM.RACFind(appId, DATETYPE.DAY, today).rows;
  return new Map(rows.map(({ dataType, values }) => [dataType, Number(values)]));
}

/**
 * The period's activities in the service's units: what the service had when it was last asked, what came from the watch
 * since, and of a watch that tells its totals today's.
 */
export function composeActivity({ appId, deviceType }: Owner, span: Span): ActivityValue[] {
  const { kind, days } = span;
  const today = Today.toString(DATE_FORMAT_DAY);
  const liveDay = isBeDashel2(deviceType) ? days.indexOf(today) : -1;
  const live = liveDay < 0 ? undefined : liveValues(appId, today);

  const kept = UIHomeDataCacheORM.UIHDCFindMore(appId, null, kind, days).rows;
  const byDay = new Map(kept.map((row) => [row.dataType + row.date, row]));
  const rowsOf = (type: string) => days.map((day) => byDay.get(type + day));
  const waiting = uncountedSamples(
    appId,
    span,
    sampledNames.map((name) => ({
      id: activities[name].ACT_ID,
      until: rowsOf(activities[name].KEY).map((row, day) =>
        day === liveDay ? Infinity : (row?.LLTS ?? 0),
      ),
    })),
  );

  return sampledNames.map((name, at) => {
    const { KEY, decimals }: Activity = activities[name];
    const values = rowsOf(KEY).map((row) => row?.value ?? 0);
    const settled = values.filter((value, day) => value && day !== liveDay);
    const samples = waiting[at] ?? [];
    const told = live?.get(KEY);
    const latest = told && (decimals ? numToFloat(told, decimals) : Math.trunc(told));
    if (decimals === undefined)
      return { activity: name, value: sum([...settled, ...samples, latest ?? 0]) };
    if (kind === DATETYPE.DAY)
      return { activity: name, value: latest ?? samples.at(-1) ?? settled[0] ?? 0 };
    const means = values.filter(Boolean);
    const mean = means.length ? sum(means) / means.length : 0;
    return { activity: name, value: numToFloat(mean, decimals) };
  });
}
