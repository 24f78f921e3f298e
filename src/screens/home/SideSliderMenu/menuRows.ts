import { EARBUDS, IOT_DEVICES, WATCH } from '@/app/config/categories';
import { sideSilderImages, type Picture } from '@/app/config/pictures';
import type { StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { switchHome } from '@/services/pairing/selectCategory';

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
  open: switchHome(EARBUDS),
};

const smartwatches: MenuRow = {
  index: 1,
  label: () => i18n.t('menuSmartwatches'),
  open: switchHome(WATCH),
};

const scale: MenuRow = {
  index: 2,
  label: () => i18n.t('tarvel'),
  open: switchHome(IOT_DEVICES),
};

/** In the order of display. */
export const menuRows: MenuRow[] = [smartwatches, earphones, scale];
