/*
 * Takes the running totals of the day from the watch, writes them to the database and converts
 * them for display. Depending on the kind of watch, they also go to `HealthProData`, start
 * `uploadGS` or refresh the home screen. The order matters, because the conversion changes the
 * same object that was stored before.
 */
import { activities, countedNames, DATETYPE, type CountedName } from '@/app/config/activityTypes';
import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import { RealtimeActivityCacheORM } from '@/app/db/accessors/RealtimeActivityCacheORM';
import { stateStore } from '@/app/store/stateStore';
import type { RealStep } from '@/device/contract/activity';
import { isBeDashel2, isCorvik3, isDashel2 } from '@/device/products';
import { uploadGS } from '@/device/protocols/liveSteps/actions';
import { unitGet } from '@/device/protocols/unit/actions';
import { accountId } from '../accountId';
import { refreshHomeUI } from '../home/refreshHomeUI';
import { transformAct } from '../periods/displayValues';
import { isToday } from '../periods/needUpdateBle';
import { HealthProData } from '../today/HealthProData';
import { Today } from '../today/Today';
import { localLatestTimestampOfType } from '../uploads/latestDates';

type Totals = Record<CountedName, number>;

/** Not every watch counts everything. */
const totalsOf = (live: Partial<RealStep>) =>
  Object.fromEntries(countedNames.map((name) => [name, live[activities[name].KEY] ?? 0])) as Totals;

function storeTotals(totals: Totals): void {
  const appId = accountId();
  const rows = countedNames.map((name) => ({
    appId,
    dateType: DATETYPE.DAY,
    date: Today.toString(DATE_FORMAT_DAY),
    dataType: activities[name].KEY,
    value: String(totals[name]),
    LLTS: localLatestTimestampOfType(name, true, appId),
  }));
  RealtimeActivityCacheORM.RACUpdateValues(rows);
}

/** Whether the home screen shows what a watch changes all day. */
function showsLiveValues(): boolean {
  const { period, dateType } = stateStore.getState().cache.activity;
  // A period longer than a day passes whatever its dates are; a single day has to be today.
  return dateType !== DATETYPE.DAY || isToday(period, dateType);
}

/** Takes today's totals, which the watch tells while they grow. It never fails. */
export async function realStepListener(live: RealStep): Promise<void> {
  try {
    const { type = '', name } = stateStore.getState().local.device;
    const totals = totalsOf(live);
    storeTotals(totals);
    // Changes `totals` in place, so the rows must be written first: a distance of 600 is stored as
    // 600 and is 0.6 from here on.
    transformAct(totals);
    if (!isDashel2(type)) {
      HealthProData.setData(totals, name);
      // Those others hand their walk on when a sync ends.
      if (!isCorvik3(type)) uploadGS(type).catch(() => {});
    }
    // Reads what the phone has stored, so it relies on the rows written above.
    if (isBeDashel2(type) && showsLiveValues()) void refreshHomeUI(true);
    // Not awaited, so the surrounding `try` wouldn't see a rejection; it needs its own `catch`.
    unitGet().catch(() => {});
  } catch {
    // The next totals come soon.
  }
}
