import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { ControlState } from '@/app/store/types/control';

/** Shows or hides the delete buttons of the devices or the reminders. */
export const switchDeleteMode =
  (key: keyof ControlState['deleteMode']): StoreOperation =>
  (dispatch, getState) => {
    dispatch(AppActions.deleteMode({ [key]: !getState().control.deleteMode[key] }));
  };

export const resetDeleteMode = (): StoreOperation => (dispatch, getState) => {
  const { device, reminder } = getState().control.deleteMode;
  if (device || reminder) dispatch(AppActions.deleteMode({ device: false, reminder: false }));
};
