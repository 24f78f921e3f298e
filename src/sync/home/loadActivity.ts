import type { DateType } from '@/app/config/activityTypes';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { Period } from '@/app/store/types/activity';
import type { StoreOperation } from '@/app/store/types/RootState';
import { fetchHome, storedHome } from './fetchHome';
import { showValues } from './showValues';

/**
 * Moves the home screen to the period, with what the phone knows of it. Of one that it knows nothing of, the values of the
 * last one stay until the service has answered.
 */
export const loadActivity = (period: Period, dateType: DateType): StoreOperation<Promise<void>> =>
  inSession(async (dispatch) => {
    dispatch(AppActions.activityHome({ period, dateType, ...storedHome(period, dateType) }));
    const values = await fetchHome(period, dateType);
    if (values) dispatch(showValues(values));
  });
