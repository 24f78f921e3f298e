import type { WidgetConfig } from '@/app/config/faceWidgets';
import type { TargetType } from '@/app/config/TargetType';
import type { FotaEventType } from '@/app/config/watchAnswers';
import type { Switched } from './Switched';

/** Percent. */
export interface BatteryProtocolModule extends Switched {
  getBattery: () => number;
}

/** The watch asks for a sync by its event. */
export type RequestSyncProtocolModule = Switched;

/** Steps, kcal, metres, seconds of activity and seconds of sleep. */
export interface Target {
  step: number;
  calorie: number;
  distance: number;
  duration: number;
  sleep: number;
}

export interface TargetProtocolModule extends Switched {
  getTarget: () => Target;
  setTarget: (
    step: number,
    calorie: number,
    distance: number,
    duration: number,
    sleep: number,
  ) => void;
  getSupportedTarget: () => TargetType[];
}

export interface DeviceInfo {
  deviceId: string;
  serialNumber: string;
  macAddress: string;
  model: string;
}

export interface DeviceInfoProtocolModule {
  getDeviceInfo: () => DeviceInfo;
}

export interface ResetProtocolModule {
  reset: () => void;
}

export type FotaProgress =
  | { type: FotaEventType.PROGRESS; event: { total: number; progress: number } }
  /** 0 is success. */
  | { type: FotaEventType.RESULT; event: { code: number } };

/** Its event needs no switch. */
export interface FotaProtocolModule {
  getFirmwareVersion: () => string;
  fota: (filePath: string, infoJson: string) => void;
  /** 15 or 51. */
  getDeviceCode: () => number;
}

export interface WatchFaceProtocolModule extends Switched {
  getWatchFace: () => number;
  setWatchFace: (number: number) => void;
}

export type FrameSize = object;

/** Faces that people made themselves. */
export interface CustomWatchFaceProtocolModule {
  setCustomWatchFace: (bmpPath: string, widgets: WidgetConfig[]) => void;
  addCustomWatchFace: (
    pngPath: string,
    thumbnailPath: string,
    widgets: WidgetConfig[],
    id: number,
  ) => void;
  deleteCustomWatchFace: (path: string) => void;
  /** From 0. */
  deleteCustomWatchFaceByIndex: (position: number) => void;
  deleteAllCustomWatchFace: () => void;
  getCurrentList: () => number[];
  getFrameSize: () => FrameSize;
  getSupportedWidget: () => unknown;
}

export interface OpenBoxProtocolModule {
  isBoxOpened: () => boolean;
  setBoxOpen: () => void;
}

export interface BindProtocolModule {
  startQRBind: () => void;
  endBind: () => void;
}
