/*
 * Checks, on confirming, that the app may scan and that Bluetooth is on, and then opens the scan.
 * Android's permissions are asked for one after the other, and a refused first one spares the
 * second prompt.
 */
import { AppConstants } from '@/app/config/AppConstants';
import {
  androidRequireLocationPermissions,
  newBluetoothPermissions,
} from '@/app/permissions/androidPrompts';
import { iosPermissions } from '@/app/permissions/iosPermissions';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { isBluetoothRefused, SmartHome } from '@/scale/services/link/SmartHome';
import { useGoOn } from '@/screens/shared/useGoOn';
import { useAlert } from '@/ui';
import { BackAndOn } from '../SetupPage';
import { StepPage } from './StepPage';

/** A refusal explains itself. An iPhone asks when Bluetooth is first used. */
const mayScan = async () =>
  hostOS() === 'ios' ||
  ((await newBluetoothPermissions()) && (await androidRequireLocationPermissions()));

/** Sees to it that the phone can look for scales. */
export function ScalePermissionsPage() {
  const goOn = useGoOn();
  const { alert } = useAlert();

  // Nothing is remembered between presses: after changing a setting the person confirms again and
  // all checks are repeated. On iOS a refused permission also looks like Bluetooth being off,
  // hence the second question before the general alert.
  async function confirm() {
    if (!(await mayScan())) return;
    if (await SmartHome.isBluetoothOpen()) goOn('ScaleScanDevices');
    else if (hostOS() === 'ios' && (await isBluetoothRefused())) iosPermissions.bluetoothIOS();
    else alert({ labels: i18n.t('openBluetooth'), confirm: true });
  }

  return (
    <StepPage
      text={i18n.t('enableBluetooth')}
      picture={AppConstants.blueToothConfirmImage}
      buttons={<BackAndOn onOK={() => void confirm().catch(() => {})} />}
    />
  );
}
