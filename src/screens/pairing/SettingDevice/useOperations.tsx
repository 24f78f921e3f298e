import { useDispatch } from 'react-redux';
import { requireModule } from '@/app/calls/missingModules';
import { FileLogger } from '@/app/log/FileLogger';
import {
  androidRequireLocationPermissions,
  newBluetoothPermissions,
} from '@/app/permissions/androidPrompts';
import { inSession } from '@/app/store/inSession';
import type { AppDispatch } from '@/app/store/types/RootState';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { whileLoading } from '@/app/store/whileLoading';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { startUpdate } from '@/screens/home/startUpdate';
import { deleteDeviceAction } from '@/services/pairing/deleteDeviceAction';
import { resetDeleteMode, switchDeleteMode } from '@/services/pairing/deleteModes';
import { resetWatch } from '@/services/pairing/resetWatch';
import { switchTo } from '@/services/pairing/switchTo';
import { useAlert } from '@/ui';
import { preventDoubleClick } from '../preventDoubleClick';
import type { DeviceOperations } from './PairedDeviceRow';

const logFailure = (failure: unknown) => FileLogger.log('paired devices', failure);

/** What the buttons of a paired device do. */
export function useOperations(device: WearableDevice): DeviceOperations {
  const dispatch = useDispatch<AppDispatch>();
  const { alert } = useAlert();

  const ask = (labels: readonly string[], work: () => Promise<unknown>) => {
    dispatch(resetDeleteMode());
    const onConfirm = () => void work().catch(logFailure);
    alert({ labels, confirm: true, cancel: true, onConfirm });
  };

  const change = async () => {
    if ((await dispatch(switchTo(device))) === false)
      alert({ labels: i18n.t('openBluetooth'), confirm: true });
  };

  const takeUp = inSession(async (_, getState) => {
    if (!requireModule('WearableModule') || !(await newBluetoothPermissions())) return;
    if (hostOS() === 'android') await androidRequireLocationPermissions().catch(() => {});
    if (!getState().local.device.name) await change();
    else
      alert({
        labels: i18n.t('toggleUseAlert'),
        confirm: true,
        cancel: true,
        onConfirm: () => void change().catch(logFailure),
      });
  });

  const unPair = () => {
    const work = () => ble.unPair('手动断开连接');
    return hostOS() === 'android' ? whileLoading(work) : work();
  };

  return {
    onUse: () => {
      if (preventDoubleClick(true)) void dispatch(takeUp).catch(logFailure);
    },
    onUnPair: () => ask(i18n.t('unpairAlert'), unPair),
    onReset: () => ask(i18n.t('resetAlert'), () => dispatch(resetWatch(device))),
    onUpdate: () => {
      dispatch(resetDeleteMode());
      dispatch(startUpdate());
    },
    onDelete: () => void dispatch(deleteDeviceAction(device.id)).catch(logFailure),
    onLongPress: () => dispatch(switchDeleteMode('device')),
  };
}
