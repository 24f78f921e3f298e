import dayjs from 'dayjs';
import { ACTTYPE_OBJ, DATETYPE, type ActivityKey } from '@/app/config/activityTypes';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import { RealtimeActivityCacheORM } from '@/app/db/accessors/RealtimeActivityCacheORM';
import type { SummaryPoint } from '@/app/store/types/activity';
import type { Span } from '../periods/spanOf';

const { HEARTRATE, BODY_TEMPERATURE } = ACTTYPE_OBJ;
const SLOT_MINUTES = 5;

const minuteOf = (date: dayjs.ConfigType) => dayjs(date).hour() * 60 + dayjs(date).minute();

/** The points with another value at one place, new or not. */
function changed(points: SummaryPoint[], point: SummaryPoint): SummaryPoint[] {
  const placeOf = ({ hour = 0, minute = 0 }: SummaryPoint) => 60 * hour + minute;
  const others = points.filter((other) => placeOf(other) !== placeOf(point));
  return [...others, point].sort((one, other) => placeOf(one) - placeOf(other));
}

/** Today's last temperature takes the place of its five minutes. */
function withTemperature(points: SummaryPoint[], appId: string, { start, end }: Span) {
  const { KEY } = BODY_TEMPERATURE;
  const reading = ActivityHistoryORM.findByAppId(appId, KEY, start - 1, end - 1).rows.at(-1);
  if (!reading) return points;
  const minute = Math.floor(minuteOf(reading.date) / SLOT_MINUTES);
  return changed(points, { minute, value: reading.value });
}

/** Today's points with what the watch told since the service got its last sample. */
export function withLiveValue(
  points: SummaryPoint[],
  appId: string,
  type: ActivityKey,
  span: Span,
): SummaryPoint[] {
  if (type === BODY_TEMPERATURE.KEY) return withTemperature(points, appId, span);
  const live = RealtimeActivityCacheORM.RACFind(appId, DATETYPE.DAY, span.key, type).first;
  if (!live) return points;
  const told = parseInt(live.values, 10);
  if (type === HEARTRATE.KEY) return changed(points, { minute: minuteOf(undefined), value: told });

  // A total: what the hours don't hold yet belongs to the present one.
  const rest = told - points.reduce((total, { value }) => total + value, 0);
  const hour = dayjs().hour();
  const before = points.find((point) => point.hour === hour)?.value ?? 0;
  return rest > 0 ? changed(points, { hour, value: before + rest }) : points;
}
