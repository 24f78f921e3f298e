import { ACTTYPE, type ActivityName, type DateType } from '@/app/config/activityTypes';
import { needs } from '@/app/needs';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { Period, SummaryRecord } from '@/app/store/types/activity';
import type { StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { TypesReloadHelper } from '../home/TypesReloadHelper';
import { spanOf } from '../periods/spanOf';
import { fetchActivitySummary } from './fetchActivitySummary';
import { fetchSleepSummary } from './fetchSleepSummary';

/** The detail page's values: null when they can't be read, nothing while another reading will bring them. */
export async function fetchSummary(
  name: ActivityName,
  period: Period,
  kind: DateType,
): Promise<SummaryRecord['result'] | null> {
  TypesReloadHelper.toBegin();
  try {
    return name === ACTTYPE.SLEEP
      ? await fetchSleepSummary(period, kind)
      : await fetchActivitySummary(name, period, kind);
  } catch {
    return null;
  } finally {
    TypesReloadHelper.toStop();
  }
}

/** Moves the detail page to the period. It keeps the values it has until the new ones come. */
export const loadSummary = (period: Period, dateType: DateType): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    dispatch(AppActions.cacheSummary({ period, dateType }));
    const { activity } = getState().cache.summary;
    if (!activity) return;
    const result = await fetchSummary(activity, period, dateType);

    const shown = getState().cache.summary;
    const isStillShown =
      shown.activity === activity &&
      shown.dateType === dateType &&
      shown.period !== '' &&
      spanOf(shown.period, dateType).key === spanOf(period, dateType).key;
    if (!isStillShown) return;
    if (result) dispatch(AppActions.cacheSummary({ result }));
    if (result === null) needs.showToast(i18n.t('outLineAlert'));
  });
