import type { DateType } from '@/app/config/activityTypes';
import { AppActions } from '@/app/store/actions/AppActions';
import type { Period } from '@/app/store/types/activity';
import type { StoreOperation } from '@/app/store/types/RootState';
import { inSession } from '@/services/account/inSession';
import { fetchHome } from './fetchHome';

/** Moves the home screen to the period. It keeps the values it has until the new ones come. */
export const loadActivity = (period: Period, dateType: DateType): StoreOperation<Promise<void>> =>
  inSession(async (dispatch) => {
    dispatch(AppActions.activityHome({ period, dateType }));
    const values = await fetchHome(period, dateType);
    if (values) dispatch(AppActions.activityHome(values));
  });
