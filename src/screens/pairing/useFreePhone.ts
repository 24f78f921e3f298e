import { stateStore } from '@/app/store/stateStore';
import { whileLoading } from '@/app/store/whileLoading';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { useAlert } from '@/ui';

/** Goes on once no other device is in use or on its way. One that is, is given up only if the person agrees. */
export function useFreePhone(): (goOn: () => void) => void {
  const { alert } = useAlert();

  const giveUp = async (goOn: () => void) => {
    const unPair = () => ble.unPair('搜索设备，断开原有设备');
    if (await whileLoading(unPair).catch(() => false)) goOn();
  };

  return (goOn) => {
    if (!stateStore.getState().local.device.name && !ble.isTaken()) goOn();
    else
      alert({
        labels: i18n.t('changeDeviceAlert'),
        confirm: true,
        cancel: true,
        onConfirm: () => void giveUp(goOn),
      });
  };
}

/** For a way to the search: Android finds no device while it is connected to one. */
export function useFreeSearch(): (goOn: () => void) => void {
  const whenFree = useFreePhone();
  return hostOS() === 'android' ? whenFree : (goOn) => goOn();
}
