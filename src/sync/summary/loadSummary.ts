import {
  ACTTYPE,
  DATETYPE,
  isMeasured,
  type ActivityName,
  type DateType,
} from '@/app/config/activityTypes';
import { needs } from '@/app/needs';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { Period, SummaryRecord } from '@/app/store/types/activity';
import type { StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { storedHome } from '../home/fetchHome';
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

/** What the phone can tell of a period without the service: a total, but nothing measured and no single nights. */
function valuesWithoutService(name: ActivityName | undefined, period: Period, dateType: DateType) {
  const isOfNights = name === ACTTYPE.SLEEP && dateType !== DATETYPE.DAY;
  const value = name && !isMeasured(name) && !isOfNights && storedHome(period, dateType)?.[name];
  return { result: value ? { value, data: [] } : undefined, resultOf: undefined };
}

/** Moves the detail page to the period. It keeps the values it has until the new ones come or fail, if they are of the same kind. */
export const loadSummary = (period: Period, dateType: DateType): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const { activity, result: present, dateType: kind } = getState().cache.summary;
    const fromPhone = valuesWithoutService(activity, period, dateType);
    const hasValues = present && kind === dateType;
    dispatch(AppActions.cacheSummary({ period, dateType, ...(!hasValues && fromPhone) }));
    if (!activity) return;
    const result = await fetchSummary(activity, period, dateType);

    const { key } = spanOf(period, dateType);
    const shown = getState().cache.summary;
    const isStillShown =
      shown.activity === activity &&
      shown.dateType === dateType &&
      shown.period !== '' &&
      spanOf(shown.period, dateType).key === key;
    if (!isStillShown) return;
    if (result) dispatch(AppActions.cacheSummary({ result, resultOf: key }));
    if (result !== null) return;
    if (shown.resultOf !== key) dispatch(AppActions.cacheSummary(fromPhone));
    needs.showToast(i18n.t('outLineAlert'));
  });
