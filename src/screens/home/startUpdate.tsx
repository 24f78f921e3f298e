import { requireModule } from '@/app/calls/missingModules';
import { EARBUDS } from '@/app/config/categories';
import { FileLogger } from '@/app/log/FileLogger';
import { navigateAction } from '@/app/navigation/navigationActions';
import { permissions } from '@/app/permissions/permissions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { Wearable } from '@/device/link/Wearable';
import { isOryne } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { switchHome } from '@/services/pairing/selectCategory';
import { alertOperations } from '@/ui/alerts/alertState';
import { OverlayStack } from '@/ui/overlays/OverlayStack';
import { FirmwareUpdateNotice } from './FirmwareUpdateNotice';
import { offerText } from './header/firmwareOffer';

/** Opens what updates the current device, whichever home it is asked from. */
const openUpdate = (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
  if (hostOS() === 'android' && !(await permissions.LocationPermission())) return;
  const { device, deviceCategory } = getState().local;
  if (!isOryne(device.type)) {
    dispatch(navigateAction('Update'));
    return;
  }
  // Their home alone hears how the update ends.
  if (deviceCategory !== EARBUDS) dispatch(switchHome(EARBUDS));
  if (hostOS() === 'ios') dispatch(navigateAction('OryneOTAPutOutDevice'));
  else if (device.fota && requireModule('WearableModule'))
    await Wearable.navigateToNativeOtaPage(device.fota.globalUrl);
};

/** Asks whether to update the current device, and opens its update. Version 2.0 of the Halvo is explained first. */
export const startUpdate = (): StoreOperation => (dispatch, getState) => {
  const offer = offerText(getState().local.device).toLowerCase();
  const onConfirm = () =>
    void dispatch(openUpdate()).catch((failure) => FileLogger.log('firmware update', failure));

  if (offer.includes('halvo') && offer.includes('2.0')) {
    const notice = OverlayStack.show(
      <FirmwareUpdateNotice
        info={offer}
        onCancel={() => notice.hide()}
        onConfirm={() => {
          notice.hide();
          onConfirm();
        }}
      />,
    );
    return;
  }
  alertOperations.alert({ labels: i18n.t('updateAlert'), cancel: true, confirm: true, onConfirm });
};
