import { inSession } from '@/app/store/inSession';
import { stateStore } from '@/app/store/stateStore';
import { fetchHome, fetchHomeWithoutHttpRequest } from './fetchHome';
import { showValues } from './showValues';

/**
 * Computes the home record anew for the period that the home screen shows: from the service, or `fromPhone` from what
 * is stored here, which asks nobody. With `counted`, the home screen shows that it reads. It never fails.
 */
export async function refreshHomeUI(fromPhone = false, counted = true): Promise<void> {
  const refresh = inSession(async (dispatch, getState) => {
    const { period, dateType } = getState().cache.activity;
    const values = fromPhone
      ? fetchHomeWithoutHttpRequest()
      : await fetchHome(period, dateType, counted);
    if (values) dispatch(showValues(values));
  });
  try {
    await stateStore.dispatch(refresh);
  } catch {
    // The home screen keeps its values.
  }
}
