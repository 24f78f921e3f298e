/*
 * Keeps the style in which the app last drew the status bar, dark content at first, for the page
 * around to read.
 */
import type { StatusBarProps } from '@/platform/phonePort';
import type { PhoneModule } from '../Phone';

type BarStyle = StatusBarProps['barStyle'];

export const module: PhoneModule = {
  name: 'StatusBar',
  create: (phone) => {
    let drawn: BarStyle = 'dark-content';
    return {
      draw(style: BarStyle): void {
        // Drawing the same style again stops here, so it doesn't announce a change.
        if (style === drawn) return;
        drawn = style;
        phone.changed();
      },
      // For the page around.
      isLight: (): boolean => drawn === 'light-content',
    };
  },
};
