import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { isToday } from '../periods/needUpdateBle';
import { HomeActData } from '../today/HomeActData';
import type { HomeValues } from './fetchHome';

/** Shows the values of the home screen's period. Today's are kept, so that the next start begins with them. */
export const showValues =
  (values: Partial<HomeValues>): StoreOperation =>
  (dispatch, getState) => {
    dispatch(AppActions.activityHome(values));
    const { period, dateType } = getState().cache.activity;
    if (isToday(period, dateType)) HomeActData.setData(values);
  };
