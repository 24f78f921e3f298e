import { useDispatch } from 'react-redux';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { AppDispatch } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { useAlert } from '@/ui';

/** Goes on once no other device is in use. One that is, is given up only if the person agrees. */
export function useFreePhone(): (goOn: () => void) => void {
  const dispatch = useDispatch<AppDispatch>();
  const { alert } = useAlert();

  const giveUp = async (goOn: () => void) => {
    dispatch(AppActions.loading(1));
    const isFree = await ble.unPair('搜索设备，断开原有设备').catch(() => false);
    dispatch(AppActions.loading(-1));
    if (isFree) goOn();
  };

  return (goOn) => {
    if (!stateStore.getState().local.device.name) goOn();
    else
      alert({
        labels: i18n.t('changeDeviceAlert'),
        confirm: true,
        cancel: true,
        onConfirm: () => void giveUp(goOn),
      });
  };
}
