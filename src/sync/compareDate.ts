import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { UTILObjectDate } from '@/app/utils/dates/UTILObjectDate';

/** Begins a new day when the one that the app shows is over. */
export const compareDate = (): StoreOperation => (dispatch, getState) => {
  const today = new Date();
  if (UTILObjectDate(getState().cache.cacheDate).day === UTILObjectDate(today).day) return;
  dispatch(AppActions.cacheDate(today));
};
