import { nativeModule } from '@/platform/native';
import type { DeviceModules } from './contract/DeviceModules';

/** The phone's part of a feature. */
export const deviceModule = <Name extends keyof DeviceModules>(name: Name) =>
  nativeModule<DeviceModules[Name]>(name);
