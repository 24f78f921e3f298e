import { AppActions } from './actions/AppActions';
import type { Equalizer } from './types/local';
import type { StoreOperation } from './types/RootState';

/** Changes the given fields of the earbuds' stored equaliser. */
export const equalizerAction =
  (fields: Partial<Equalizer>): StoreOperation =>
  (dispatch) => {
    dispatch(AppActions.updateEqualizer({ ...fields }));
  };
