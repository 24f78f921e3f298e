import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';

const count = () => stateStore.getState().control.reload;
const add = (change: number) => void stateStore.dispatch(AppActions.reload(change));

/** The count of running refreshes; the home screen shows its indicator while there are any. */
export const TypesReloadHelper = {
  toBegin: () => add(1),
  toStop: () => count() > 0 && add(-1),
  forceToBegin: () => add(1 - count()),
  forceToStop: () => add(-count()),
};
