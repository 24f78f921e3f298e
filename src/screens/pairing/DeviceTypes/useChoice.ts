import { useDispatch } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { AppDispatch } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { devicesIn } from '@/device/pairing/registeredDevices';
import { i18n } from '@/i18n/i18n';
import { getPairedTarvels } from '@/scale/services/getPairedTarvels';
import { Toast, useAlert } from '@/ui';
import { useParams, type PairingParams } from '../useParams';
import { SCALE } from './offeredProducts';

const MOST_SCALES = 2;

interface ChoiceParams extends PairingParams {
  numOfScales: number;
}

/** What a press on a product does. An account that has all the scales it may have is told so. */
export function useChoice(tellLimit: () => void): (type: string) => Promise<void> {
  const dispatch = useDispatch<AppDispatch>();
  const { alert } = useAlert();
  const { isSetting, numOfScales } = useParams<ChoiceParams>();

  const chooseScale = async () => {
    let scales = numOfScales;
    if (!scales) {
      const answer = await getPairedTarvels(stateStore.getState().account.account_id);
      if (answer.code !== 200) return Toast.show(i18n.t('outLineAlert'));
      scales = devicesIn(answer).length;
    }
    if (scales >= MOST_SCALES) tellLimit();
    else dispatch(navigateAction('SetupByRole', { params: { goBack: true } }));
  };

  const prepare = (type: string) =>
    dispatch(navigateAction('DeviceConfirm', { params: { type, isSetting } }));

  const changeDevice = async (type: string) => {
    dispatch(AppActions.loading(1));
    const isFree = await ble.unPair('Another device is to be paired').catch(() => false);
    dispatch(AppActions.loading(-1));
    if (isFree) prepare(type);
  };

  return async (type) => {
    if (type === SCALE) await chooseScale();
    else if (!stateStore.getState().local.device.name) prepare(type);
    else
      alert({
        labels: i18n.t('changeDeviceAlert'),
        confirm: true,
        cancel: true,
        onConfirm: () => void changeDevice(type),
      });
  };
}
