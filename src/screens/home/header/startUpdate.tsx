/*
 * Leads from a press on the offer to the update itself. The text of the offer decides both steps:
 * which question is asked first, and whether agreeing opens the update page or raises the event
 * for earbuds. Both questions end in the same function, which checks the permission before it does
 * anything.
 */
import { appEvents } from '@/app/events/appEvents';
import { navigateAction } from '@/app/navigation/navigationActions';
import { permissions } from '@/app/permissions/permissions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { alertOperations } from '@/ui/alerts/alertState';
import { OverlayStack } from '@/ui/overlays/OverlayStack';
import { FirmwareUpdateNotice } from '../FirmwareUpdateNotice';
import { offerText } from './firmwareOffer';

/**
 * Other systems than Android pass without being asked.
 */
const mayUpdate = async (): Promise<boolean> =>
  hostOS() !== 'android' || Boolean(await permissions.LocationPermission());

/** Asks whether to update the device in use, and opens its update. Version 2.0 of the Halvo is explained first. */
export const startUpdate = (): StoreOperation => (dispatch, getState) => {
  const { device } = getState().local;
  // In small letters, because the checks below look for names in small letters.
  const offer = offerText(device).toLowerCase();
  const update = async () => {
    if (!(await mayUpdate())) return;
    if (offer.includes('oryne')) appEvents.emit('onOryneOtaClicked', device);
    else dispatch(navigateAction('Update'));
  };

  // "halvo version 2.0(57)" gets the notice, "halvo version 1.9(12)" the plain question.
  if (offer.includes('halvo') && offer.includes('2.0')) {
    const notice = OverlayStack.show(
      <FirmwareUpdateNotice
        info={offer}
        onCancel={() => notice.hide()}
        onConfirm={() => {
          // Closed first, so that the notice does not stay up while the permission is asked for.
          notice.hide();
          void update();
        }}
      />,
    );
    return;
  }
  alertOperations.alert({
    labels: i18n.t('updateAlert'),
    cancel: true,
    confirm: true,
    onConfirm: () => void update(),
  });
};
