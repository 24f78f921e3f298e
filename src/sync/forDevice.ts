import type { DeviceNeeds } from '@/device/needs';
import { bodyTemperatureListener } from './listeners/bodyTemperatureListener';
import { realStepListener } from './listeners/realStepListener';
import { heartRateMonitor, sleepsMonitor, stepsMonitor } from './refresh/monitors';
import { RefreshUIActions } from './refresh/RefreshUIActions';
import { HealthProData } from './today/HealthProData';

/** What this layer does for the device layer. */
export const forDevice = {
  stepsMonitor,
  sleepsMonitor,
  heartRateMonitor,
  realStepListener,
  bodyTemperatureListener,
  ...RefreshUIActions,
  HealthProData,
} satisfies Partial<DeviceNeeds>;
