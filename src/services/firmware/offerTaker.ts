import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { CurrentDevice } from '@/app/store/types/WearableDevice';

type Offer = Pick<CurrentDevice, 'fota' | 'versionTxt' | 'version'>;

const deviceInUse = () => {
  const { mac, isConnect } = stateStore.getState().local.device;
  return isConnect ? mac : undefined;
};

/**
 * Puts an offer on the record of the device that is in use now. The service takes its time: when another device is in
 * use by then, the offer is dropped and the answer is false.
 */
export function offerTaker(): (offer: Offer) => boolean {
  const device = deviceInUse();
  return (offer) => {
    if (deviceInUse() !== device) return false;
    stateStore.dispatch(AppActions.device.update(offer));
    return true;
  };
}
