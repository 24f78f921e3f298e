import { stateStore } from '@/app/store/stateStore';
import { hostOS } from '@/platform/host';

/** The lines of watches that had an app of their own. */
export type OlderApp = 'Halvo' | 'Pemra4';

/** The older app of the current watch, if it had one. */
export function olderApp(): OlderApp | undefined {
  const { type = '' } = stateStore.getState().local.device;
  if (type.includes('halvo')) return 'Halvo';
  return type.includes('pemra') ? 'Pemra4' : undefined;
}

const oldest = {
  Halvo: { android: '1.7.7+', ios: '1.6.4+' },
  Pemra4: { android: '1.4.5+', ios: '1.14+' },
};

/** The first version of the older app that can move data. */
export const oldestVersion = (app: OlderApp): string => oldest[app][hostOS()];
