import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import { canActive } from '../../canActive';
import { addBleListeners, BLE_LISTENER, removeBleListener } from '../../listeners';
import { needs } from '../../needs';
import { RealStepEvent, RealStepProtocol } from './RealStepProtocol';

export { uploadGS } from './uploadGS';

const PROTOCOL = 'IRealStepProtocol';

/** Shows on the home screen that it reads, unless told not to. A function is called once that no longer shows. */
export const getRealStep = canActive(async (markers: boolean | (() => unknown) = true) => {
  const { dispatch } = stateStore;
  if (markers) dispatch(AppActions.reload(1));
  try {
    await needs.realStepListener(await RealStepProtocol.getRealStep());
  } catch {
    // The next sync asks again.
  }
  if (markers) dispatch(AppActions.reload(-1));
  if (typeof markers === 'function') markers();
}, PROTOCOL);

export const realStepsMonitor = canActive(() => {
  const listener = RealStepEvent.addListener((totals) => needs.realStepListener(totals));
  addBleListeners(BLE_LISTENER.REAL_STEP, listener);
}, PROTOCOL);

export const removeRealStepsMonitor = () => removeBleListener(BLE_LISTENER.REAL_STEP);
