import type { AccountState } from '../types/account';
import { cacheActions } from './cacheActions';
import { controlActions } from './controlActions';
import { declare } from './declare';
import { iotActions } from './iotActions';
import { localActions } from './localActions';

/** Every change of the store, each under the one type that names it. */
export const AppActions = {
  logout: declare('LOGOUT'),
  deleteAccount: declare('DELETE_ACCOUNT'),
  account: declare<Partial<AccountState>>('ACCOUNT'),
  ...cacheActions,
  ...controlActions,
  ...localActions,
  ...iotActions,

  // Sent for whoever awaits them; the store keeps nothing of these.
  reminderMaxCountMap: declare<{ reminderMaxCountMap: number[] }>('REMINDER_MAXCOUNT_MAP'),
  reminderTypes: declare<{ reminderTypes: number[] }>('REMINDER_TYPES'),
  reminderIntervals: declare<{ reminderIntervals: number[] }>('REMINDER_INTERVALS'),

  // Agreed names without a caller here, all that follows.
  unUseDevice: declare('UN_USE_DEVICE'),
  cacheWeather: declare('SET_WEATHER'),
  resetBodyTemperature: declare('RESET_BODY_TEMPERATURE'),
};
