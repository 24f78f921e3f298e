import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { CurrentDevice } from '@/app/store/types/WearableDevice';

type Offer = Pick<CurrentDevice, 'fota' | 'versionTxt' | 'version'>;

const linkedMac = () => {
  const { mac, isConnect } = stateStore.getState().local.device;
  return isConnect ? mac : undefined;
};

/**
 * Puts an offer on the record of the device that is linked now. The service takes its time: when another one is by
 * then, the offer is dropped and the answer is false.
 */
export function offerTaker(): (offer: Offer) => boolean {
  const mac = linkedMac();
  return (offer) => {
    if (linkedMac() !== mac) return false;
    stateStore.dispatch(AppActions.device.update(offer));
    return true;
  };
}
