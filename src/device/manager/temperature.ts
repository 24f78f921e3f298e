import { iWearableDevice } from '../accessors';
import { isHaveTemperatureDevice, isNeedFirstMeasureBodyTemperaureDevice } from '../products';

/** Whether the connected watch measures body temperature. */
export const isHaveTemperature = (): boolean => isHaveTemperatureDevice(iWearableDevice.deviceType);

/** Whether it has to be told to begin. */
export const isNeedFirstMeasureBodyTemperaure = (): boolean =>
  isNeedFirstMeasureBodyTemperaureDevice(iWearableDevice.deviceType);

export const isNeedSetDefaultBodyTemperaureDeviceAutoTrack = isNeedFirstMeasureBodyTemperaure;
