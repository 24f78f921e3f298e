import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { today } from '@/app/utils/dates/days';
import { updateSecondTimeZone } from '@/device/protocols/secondTimeZone/actions';
import { HealthProData } from './today/HealthProData';
import { HomeActData } from './today/HomeActData';

/** Begins a new day when the one that the app shows is over. */
export const compareDate = (): StoreOperation => (dispatch, getState) => {
  const day = today();
  if (getState().cache.cacheDate === day) return;
  HomeActData.clear();
  HealthProData.clear();
  dispatch(AppActions.cacheDate(day));
  // The clocks of the second city may have changed.
  updateSecondTimeZone().catch(() => {});
};
