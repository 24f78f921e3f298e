import { EBROLT } from '@/app/config/categories';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { deletePairedDevice } from '@/device/pairing/pairingService';
import { dropOutcome } from '@/device/pairing/unsettled';
import { i18n } from '@/i18n/i18n';
import { shouldSubscribeBottleTopic } from '@/scale/services/bottle/shouldSubscribeBottleTopic';
import { Toast } from '@/ui/overlays/Toast';
import { resetDeleteMode } from './deleteModes';

const forgetBottle =
  (id: string): StoreOperation =>
  (dispatch, getState) => {
    dispatch(AppActions.ebroltDeviceInfo.del(id));
    if (getState().iot.ebrolt.deviceInfo.length > 0) return;
    dispatch(shouldSubscribeBottleTopic(false)).catch(() => {});
  };

/** Takes the device from the account; answers whether it is gone. */
export const deleteDeviceAction = (id?: string): StoreOperation<Promise<boolean | undefined>> =>
  inSession(async (dispatch, getState) => {
    if (!id) return undefined;
    const { code } = await deletePairedDevice(getState().account.account_id, id);
    const { account, iot, local } = getState();
    if (code !== 204 && code !== 404) {
      Toast.show(i18n.t('unpairError'));
      return false;
    }
    const { name = '' } = local.deviceStorage.find((device) => device.id === id) ?? {};
    dispatch(dropOutcome(name, account.pairings?.[name]));
    if (iot.product === EBROLT) dispatch(forgetBottle(id));
    dispatch(AppActions.deviceStorage.del(id));
    dispatch(resetDeleteMode());
    return true;
  });
