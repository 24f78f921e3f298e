import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { AccountState } from './account';
import type { CacheState } from './cache';
import type { ControlState } from './control';
import type { IotState } from './iot';
import type { LocalState } from './local';

export interface RootState {
  account: AccountState;
  cache: CacheState;
  control: ControlState;
  local: LocalState;
  iot: IotState;
}

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;
export type StateReader = () => RootState;

/** Work on the store that is dispatched like an action and may answer later. */
export type StoreOperation<Answer = void> = (
  dispatch: AppDispatch,
  getState: StateReader,
) => Answer;
