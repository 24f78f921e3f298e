import { AppActions } from './actions/AppActions';
import { stateStore } from './stateStore';
import type { Lack } from './types/account';
import type { StoreOperation } from './types/RootState';

/** Whether the phone is still without this of the signed-in account. */
export const isLacking = (lack: Lack): boolean =>
  stateStore.getState().account.lacks.includes(lack);

export const madeGood =
  (lack: Lack): StoreOperation =>
  (dispatch, getState) => {
    const { lacks } = getState().account;
    if (lacks.includes(lack))
      dispatch(AppActions.account({ lacks: lacks.filter((other) => other !== lack) }));
  };

export const nowLacks =
  (...more: Lack[]): StoreOperation =>
  (dispatch, getState) => {
    const { lacks } = getState().account;
    dispatch(AppActions.account({ lacks: [...new Set([...lacks, ...more])] }));
  };
