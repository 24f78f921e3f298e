import {
  ACTTYPE,
  ACTTYPE_OBJ_SINGLE,
  DATETYPE,
  type ActivityName,
  type DateType,
} from '@/app/config/activityTypes';
import type { ActivitySummary, Period, SummaryPoint } from '@/app/store/types/activity';
import { isBeDashel2 } from '@/device/products';
import { readOwner } from '../home/owner';
import { convertSummary } from '../periods/displayValues';
import { isToday } from '../periods/needUpdateBle';
import { spanOf, type Span } from '../periods/spanOf';
import { fetchSeries } from './fetchSeries';
import type { Series } from './series';
import { withLiveValue } from './withLiveValue';

const { HRATE, BODY_TEMPERATURE } = ACTTYPE;
const SLOT_MINUTES = 5;

/** The values at their places. A time of the day without a heart rate has no point, everything else is 0 then. */
function pointsOf({ values }: Series, name: ActivityName, { kind, days }: Span): SummaryPoint[] {
  return values.flatMap((given, at): SummaryPoint[] => {
    const value = name === BODY_TEMPERATURE ? (given ?? 0) : Math.trunc(given ?? 0);
    if (kind !== DATETYPE.DAY) return [{ date: days[at], value }];
    if (name === BODY_TEMPERATURE) return [{ minute: at, value }];
    if (name !== HRATE) return [{ hour: at, value }];
    return given === null ? [] : [{ minute: SLOT_MINUTES * at, value }];
  });
}

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

const totalled = (points: SummaryPoint[], name: ActivityName): ActivitySummary => ({
  value: convertSummary(sum(points.map(({ value }) => value)), name),
  data: points.map((point) => ({ ...point, value: convertSummary(point.value, name) })),
});

/** The limits are the service's, unless a `live` value, which it doesn't have yet, lies beyond them. */
function averaged(
  points: SummaryPoint[],
  name: ActivityName,
  { min, max }: Series,
  live: number[],
) {
  const measured = points.map(({ value }) => value).filter((value) => value > 0);
  if (measured.length === 0) return { value: 0, data: points, maxRate: 0, minRate: 0 };
  const mean = sum(measured) / measured.length;
  const maxRate = Math.max(max ?? Math.max(...measured), ...live);
  const minRate = Math.min(min ?? Math.min(...measured), ...live);
  return name === HRATE
    ? {
        value: Math.round(mean),
        data: points,
        maxRate: Math.trunc(maxRate),
        minRate: Math.trunc(minRate),
      }
    : { value: mean, data: points, maxRate, minRate };
}

/** What the detail page shows of an activity in the period; null when the service can't be read. */
export async function fetchActivitySummary(
  name: ActivityName,
  period: Period,
  kind: DateType,
): Promise<ActivitySummary | null> {
  const type = ACTTYPE_OBJ_SINGLE(name);
  if (!type) return null;
  const { appId, deviceType } = readOwner();
  const span = spanOf(period, kind);
  const read = await fetchSeries(appId, type.KEY, span);
  if (read === null) return null;
  const series = read ?? { values: [], min: null, max: null };
  const known = pointsOf(series, name, span);
  const isLive = isBeDashel2(deviceType) && isToday(period, kind);
  const points = isLive ? withLiveValue(known, appId, type.KEY, span) : known;
  if (name !== HRATE && name !== BODY_TEMPERATURE) return totalled(points, name);
  const live = points.filter((point) => point.value > 0 && !known.includes(point));
  return averaged(
    points,
    name,
    series,
    live.map(({ value }) => value),
  );
}
