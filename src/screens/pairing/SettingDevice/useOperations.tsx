import { useDispatch } from 'react-redux';
import { requireModule } from '@/app/calls/missingModules';
import { EARBUDS } from '@/app/config/categories';
import { FileLogger } from '@/app/log/FileLogger';
import { navigateAction } from '@/app/navigation/navigationActions';
import {
  androidRequireLocationPermissions,
  LocationPermission,
  newBluetoothPermissions,
} from '@/app/permissions/androidPrompts';
import { inSession } from '@/app/store/inSession';
import { stateStore } from '@/app/store/stateStore';
import type { AppDispatch } from '@/app/store/types/RootState';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { whileLoading } from '@/app/store/whileLoading';
import { ble } from '@/device/ble';
import { Wearable } from '@/device/link/Wearable';
import { isHalvo } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { FirmwareUpdateNotice } from '@/screens/home/FirmwareUpdateNotice';
import { deleteDeviceAction } from '@/services/pairing/deleteDeviceAction';
import { resetDeleteMode, switchDeleteMode } from '@/services/pairing/deleteModes';
import { resetWatch } from '@/services/pairing/resetWatch';
import { switchTo } from '@/services/pairing/switchTo';
import { useAlert } from '@/ui';
import { OverlayStack } from '@/ui/overlays/OverlayStack';
import { preventDoubleClick } from '../preventDoubleClick';
import type { DeviceOperations } from './PairedDeviceRow';

const logFailure = (failure: unknown) => FileLogger.log('paired devices', failure);

/** What the buttons of a paired device do. */
export function useOperations(device: WearableDevice): DeviceOperations {
  const dispatch = useDispatch<AppDispatch>();
  const { alert } = useAlert();
  const inUse = () => stateStore.getState().local.device;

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

  const update = async () => {
    if (hostOS() === 'android' && !(await LocationPermission())) return;
    const { deviceCategory, device: current } = stateStore.getState().local;
    if (deviceCategory !== EARBUDS) dispatch(navigateAction('Update'));
    else if (hostOS() === 'ios') dispatch(navigateAction('OryneOTAPutOutDevice'));
    else if (current.fota) await Wearable.navigateToNativeOtaPage(current.fota.globalUrl);
  };

  const askToUpdate = () => {
    const { versionTxt = '' } = inUse();
    // This version is a big step, which has a page of its own.
    if (!isHalvo(device.type) || !versionTxt.includes('2.0')) {
      ask(i18n.t('updateAlert'), update);
      return;
    }
    dispatch(resetDeleteMode());
    const notice = OverlayStack.show(
      <FirmwareUpdateNotice
        info={versionTxt}
        onCancel={() => notice.hide()}
        onConfirm={() => {
          notice.hide();
          void update().catch(logFailure);
        }}
      />,
    );
  };

  return {
    onUse: () => {
      if (preventDoubleClick(true)) void dispatch(takeUp).catch(logFailure);
    },
    onUnPair: () => ask(i18n.t('unpairAlert'), unPair),
    onReset: () => ask(i18n.t('resetAlert'), () => dispatch(resetWatch(device))),
    onUpdate: askToUpdate,
    onDelete: () => void dispatch(deleteDeviceAction(device.id)).catch(logFailure),
    onLongPress: () => dispatch(switchDeleteMode('device')),
  };
}
