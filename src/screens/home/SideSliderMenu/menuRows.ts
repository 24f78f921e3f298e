import { IOT_DEVICES, TARVEL } from '@/app/config/categories';
import { sideSilderImages, type Picture } from '@/app/config/pictures';
import { resetAction } from '@/app/navigation/navigationActions';
import { AppConfig } from '@/app/store/AppConfig';
import type { StoreOperation } from '@/app/store/types/RootState';
import { selectDeviceCategory } from '@/device/pairing/selectDeviceCategory';
import { i18n } from '@/i18n/i18n';
import { selectProductAction } from '@/scale/services/state/writers';
import { switchPageToEarbuds, swtichPageToWatch } from './switchPage';

const icons: Picture[] = [
  sideSilderImages.earphones,
  sideSilderImages.smartwatches,
  sideSilderImages.tarvel,
  sideSilderImages.ebrolt,
];

export const sideSliderIcon = (index?: number): Picture =>
  index === undefined ? sideSilderImages.faleno : (icons[index] ?? sideSilderImages.earphones);

export interface MenuRow {
  index: number;
  label: () => string;
  open: StoreOperation;
}

const earphones: MenuRow = {
  index: 0,
  label: () => i18n.t('menuEarphones'),
  open: switchPageToEarbuds(),
};

const smartwatches: MenuRow = {
  index: 1,
  label: () => i18n.t('menuSmartwatches'),
  open: swtichPageToWatch(),
};

const scale: MenuRow = {
  index: 2,
  label: () => i18n.t('tarvel'),
  open: (dispatch) => {
    void AppConfig.SwtichToIoTDevices();
    dispatch(selectDeviceCategory(IOT_DEVICES));
    dispatch(selectProductAction(TARVEL));
    dispatch(resetAction('IoTMain'));
  },
};

/** In the order of display. */
export const menuRows: MenuRow[] = [smartwatches, earphones, scale];
