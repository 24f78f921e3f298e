import { notBuilt } from '../../notBuilt';

export const wakeUpPhoneMonitor =
  notBuilt<(onWake?: () => unknown) => Promise<void>>('wakeUpPhoneMonitor');
