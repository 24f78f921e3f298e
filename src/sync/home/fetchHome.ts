import type { DateType } from '@/app/config/activityTypes';
import { stateStore } from '@/app/store/stateStore';
import type { Period } from '@/app/store/types/activity';
import type { HomeRecord } from '@/app/store/types/cache';
import { reformActDataV2, type ActivityValues } from '../periods/displayValues';
import { spanOf, type Span } from '../periods/spanOf';
import { composeActivity } from './composeActivity';
import { fetchActivity } from './fetchActivity';
import { composeSleep, fetchSleep } from './fetchSleep';
import { readOwner, type Owner } from './owner';
import { showsReads } from './periodUnread';
import { TypesReloadHelper } from './TypesReloadHelper';

export type HomeValues = Omit<HomeRecord, 'period' | 'dateType'>;

// Values are composed for what the home screen shows when they are ready, which may be another period than the one that
// was asked for.

function shownOnHome(): Span {
  const { period, dateType } = stateStore.getState().cache.activity;
  return spanOf(period, dateType);
}

const activityValues = (owner: Owner, span: Span): ActivityValues =>
  reformActDataV2(composeActivity(owner, span));

const generateUIDataWithoutFetching = (owner: Owner): ActivityValues =>
  activityValues(owner, shownOnHome());

/** The home screen's activities from what is on the phone, without its sleep. */
export const fetchHomeWithoutHttpRequest = (): ActivityValues =>
  generateUIDataWithoutFetching(readOwner());

/** The period's values as far as they are on the phone; nothing when there are none. */
export function storedHome(period: Period, kind: DateType): HomeValues | undefined {
  try {
    const owner = readOwner();
    const span = spanOf(period, kind);
    const values = { ...activityValues(owner, span), SLEEP: composeSleep(owner.appId, span) };
    return Object.values(values).some(Boolean) ? values : undefined;
  } catch {
    return undefined;
  }
}

/** The home screen's values after the service was asked for the period; null when they can't be told. */
export async function fetchHome(
  period: Period,
  kind: DateType,
  counted = true,
): Promise<HomeValues | null> {
  if (counted) TypesReloadHelper.toBegin();
  try {
    const asked = spanOf(period, kind);
    const owner = readOwner();
    const reads = await Promise.all([fetchActivity(owner, asked), fetchSleep(owner.appId, asked)]);
    const present = readOwner();
    if (present.appId !== owner.appId) return null;
    const shown = shownOnHome();
    if (shown.kind === asked.kind && shown.key === asked.key) showsReads(reads.flat());
    return { ...activityValues(present, shown), SLEEP: composeSleep(present.appId, shown) };
  } catch {
    return null;
  } finally {
    if (counted) TypesReloadHelper.toStop();
  }
}
