import type { AppDispatch, RootState, StateReader } from './types/RootState';

interface StoreHolder {
  dispatch: AppDispatch;
  getState: StateReader;
}

const early = (): never => {
  throw new Error('The store is used before it was built');
};

/** Reaches the store from code that no screen runs. */
export const stateStore: StoreHolder & { register: (store: StoreHolder) => void } = {
  dispatch: early as unknown as AppDispatch,
  getState: early as () => RootState,
  register({ dispatch, getState }) {
    stateStore.dispatch = dispatch;
    stateStore.getState = getState;
  },
};
