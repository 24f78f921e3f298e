import { hostOS } from '@/platform/host';
import { nativeModule } from '@/platform/native';

export interface ScreenIdleModule {
  setIdleEnable: (staysLit: boolean) => void;
}

export const ScreenIdelUtil = {
  /** Keeps the screen of an iPhone lit, or lets it go dark again; other phones see to that themselves. */
  setIdleEnable(staysLit: boolean): void {
    if (hostOS() !== 'ios') return;
    nativeModule<ScreenIdleModule>('ScreenIdleModule')
      .setIdleEnable(staysLit)
      .catch(() => {});
  },
};
