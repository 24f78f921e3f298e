/*
 * Decides whether the home page shows a firmware banner, and what a press on it does. Earbuds on
 * an iPhone take a way of their own, which asks first and then opens a page. In the other cases
 * the text of the offer is built from the current device and checked against the kind of page, and
 * a press hands over to startUpdate.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { Banner, useAlert } from '@/ui';
import { startUpdate } from '../startUpdate';
import { isOfferFor, offerText } from './firmwareOffer';

/** Offers the update of the current device. On an iPhone the earbuds are asked for one when their owner wants that. */
export function FirmwareBanner({ isForEarBuds }: { isForEarBuds: boolean }) {
  const dispatch = useDispatch<AppDispatch>();
  const { alert } = useAlert();
  const device = useSelector(({ local }: RootState) => local.device);
  const isWanted = useSelector(({ control }: RootState) => control.showFotaUpdateTip);
  // This comes before the check of isWanted, so here the banner shows even when no update tip is
  // set.
  if (isForEarBuds && hostOS() === 'ios') {
    const look = () => dispatch(navigateAction('OryneOTAPutOutDevice'));
    const labels = [i18n.t('OryneOperationWillCheck')];
    return (
      <Banner
        active
        header={i18n.t('checkForNewUpdate')}
        icon="update"
        onPress={() => alert({ labels, cancel: true, confirm: true, onConfirm: look })}
      />
    );
  }
  if (!isWanted) return null;
  const offer = offerText(device);
  const isOfEarbuds = offer.includes('Oryne');
  // The earbuds' page takes only an offer that names them. A watch's page refuses such an offer,
  // and also one for a product that the watch's name does not show. Without an offer the text is
  // empty and both end here.
  if (isForEarBuds ? !isOfEarbuds : isOfEarbuds || !isOfferFor(device)) return null;
  return (
    <Banner
      active={Boolean(device.fota) && ble.isConnected()}
      header={i18n.t('updateBannerHeader')}
      body={offer}
      icon="update"
      onPress={() => dispatch(startUpdate())}
    />
  );
}
