import { needs } from '@/app/needs';
import type { StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { exitApp } from '@/platform/lifecycle/exitApp';

const TWICE_WITHIN = 2000;
let lastPress = 0;

// An agreed name without a caller here.
/** Leaves the app at the second press in short order; answers whether the press was only the first. */
export const backAction = (): StoreOperation<boolean> => () => {
  const now = Date.now();
  if (lastPress + TWICE_WITHIN >= now) {
    exitApp();
    return false;
  }
  lastPress = now;
  needs.showToast(i18n.t('exitHint'));
  return true;
};
