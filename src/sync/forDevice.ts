import type { DeviceNeeds } from '@/device/needs';
import { syncAllGoals } from './goals/submitGoals';
import { googleFitProvider, stravaProvider, uploadActivity } from './healthPlatforms/links';
import { bodyTemperatureListener } from './listeners/bodyTemperatureListener';
import { realStepListener } from './listeners/realStepListener';
import { countHoursAnew } from './listeners/storeHourlyIncrements';
import { heartRateMonitor, sleepsMonitor, stepsMonitor } from './refresh/monitors';
import { RefreshUIActions } from './refresh/RefreshUIActions';
import { HealthProData } from './today/HealthProData';
import { hasRoomForHistory } from './uploads/deliveries';
import { sportSourceListener } from './workouts/sportSourceListener';

/** What this layer does for the device layer. */
export const forDevice = {
  stepsMonitor,
  sleepsMonitor,
  heartRateMonitor,
  realStepListener,
  bodyTemperatureListener,
  sportSourceListener,
  countHoursAnew,
  hasRoomForHistory,
  syncAllGoals,
  ...RefreshUIActions,
  HealthProData,
  uploadActivity,
  stravaProvider,
  googleFitProvider,
} satisfies Partial<DeviceNeeds>;
