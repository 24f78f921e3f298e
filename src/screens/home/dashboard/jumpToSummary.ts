import type { ActivityName } from '@/app/config/activityTypes';
import { navigateAction } from '@/app/navigation/navigationActions';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';

/** Opens the details of a value for the period that the home screen shows. */
export const jumpToSummary =
  (activity: ActivityName): StoreOperation =>
  (dispatch, getState) => {
    const { period, dateType } = getState().cache.activity;
    dispatch(AppActions.replaceCacheSummary({ activity, period, dateType }));
    dispatch(navigateAction('Summary'));
  };
