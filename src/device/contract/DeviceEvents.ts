import type { HeartRateData, RealStep, SleepData, StepData, WorkoutRecord } from './activity';
import type { FotaProgress, Target } from './device';
import type { WearableEvents } from './link';
import type { BodyTemperatureData } from './measuring';
import type { RemindData, RemindOneData } from '@/app/store/types/reminders';
import type { Backlight } from './settings';

/** The events that the app listens to, by the module that sends them, with what they bring. */
export interface DeviceEvents {
  WearableModule: WearableEvents;
  StepHistoryProtocolModule: { StepHistoryEvent: StepData[] };
  SleepHistoryProtocolModule: { SleepHistoryEvent: SleepData[] };
  HeartRateHistoryProtocolModule: { HeartRateHistoryEvent: HeartRateData[] };
  RealStepProtocolModule: { RealStepEvent: RealStep };
  /** One workout each. */
  SportProtocolModule: { SportEvent: WorkoutRecord };
  BatteryProtocolModule: { BatteryEvent: number };
  RequestSyncProtocolModule: { RequestSyncEvent: unknown };
  TargetProtocolModule: { TargetEvent: Target };
  RemindProtocolModule: { RemindEvent: RemindData[] };
  RemindOneProtocolModule: { RemindOneEvent: RemindOneData[] };
  /** True for metric. */
  UnitProtocolModule: { UnitEvent: boolean };
  AntiLostProtocolModule: { AntiLostEvent: boolean; FindPhoneEvent: boolean };
  LinkConfirmProtocolModule: { LinkConfirmEvent: boolean };
  BodyTemperatureProtocolModule: { BodyTemperatureEvent: BodyTemperatureData[] };
  EqualizerProtocolModule: { NewAudioSessionEvent: unknown };
  FotaProtocolModule: { FotaEvent: FotaProgress };
  TakePhotoProtocolModule: { TakePhotoEvent: unknown };
  HandUpProtocolModule: { HandUpEvent: boolean };
  BacklightProtocolModule: { BacklightEvent: Backlight };
}
