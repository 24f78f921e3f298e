import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { UTILObjectDate } from '@/app/utils/dates/UTILObjectDate';
import { updateSecondTimeZone } from '@/device/protocols/secondTimeZone/actions';
import { HealthProData } from './today/HealthProData';
import { HomeActData } from './today/HomeActData';

/** Begins a new day when the one that the app shows is over. */
export const compareDate = (): StoreOperation => (dispatch, getState) => {
  const today = new Date();
  const { day } = UTILObjectDate(today);
  // On a journey, the moment at which the day began may belong to another day by now. Its totals keep its name.
  const isShown = UTILObjectDate(getState().cache.cacheDate).day === day;
  if (isShown && HomeActData.getDate() === day) return;
  HomeActData.clear();
  HealthProData.clear();
  dispatch(AppActions.cacheDate(today));
  // The clocks of the second city may have changed.
  updateSecondTimeZone().catch(() => {});
};
