import type { CacheState } from '../types/cache';
import type { LocalState } from '../types/local';
import type { RootState } from '../types/RootState';
import { cacheStart } from './cache';
import { localStart } from './localStart';

/** What the app knows of the current watch or earbuds alone. All else is the person's or the phone's. */
const ofTheDevice = {
  local: [
    'battery',
    'bodyTemp',
    'customWatchButtonsValue',
    'deviceInformation',
    'firmwareInformation',
    'heartAlert',
    'notification',
    'reminders',
    'savedInWatchList',
  ] satisfies (keyof LocalState)[],
  cache: ['reminderMaxCount', 'settings', 'supportedTarget'] satisfies (keyof CacheState)[],
};

const fieldsOf = <State extends object>(state: State, names: readonly (keyof State)[]) =>
  Object.fromEntries(names.map((name) => [name, state[name]])) as Partial<State>;

/** The fields as they stand, or their start values in a state that knows no device. */
export const knownOfDevice = ({ local, cache }: Pick<RootState, 'local' | 'cache'>) => ({
  local: fieldsOf(local, ofTheDevice.local),
  cache: fieldsOf(cache, ofTheDevice.cache),
});

/** Nothing known of one device is ever shown, or written, as another's. */
export function ofOneDevice(before: RootState, state: RootState): RootState {
  if (before.local.device.name === state.local.device.name) return state;
  const nothing = knownOfDevice({ local: localStart(), cache: cacheStart() });
  const weatherConfig = { ...state.local.weatherConfig, isSupportSwitchUnit: false };
  return {
    ...state,
    local: { ...state.local, weatherConfig, ...nothing.local },
    cache: { ...state.cache, ...nothing.cache },
    // Only to the one that was just updated nothing is offered for a while.
    control: { ...state.control, showFotaUpdateTip: true },
  };
}
