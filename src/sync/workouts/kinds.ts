import { SportEventType, StravaSportType } from '@/app/config/workouts';

export interface ServiceKind {
  mode: number;
  /** Only of a swim, until the real one takes its place: 0 in a pool, 1 in open water. */
  duration?: number;
}

const { Biking, Running, Hiking, Walking, Swimming } = StravaSportType;

/** The watch's kinds of workout at the tracking service and at the health platforms, which lack some. */
const kinds: Record<number, [service: ServiceKind, platform: StravaSportType | -1]> = {
  [SportEventType.Walking]: [{ mode: 0 }, Walking],
  [SportEventType.IndoorRunning]: [{ mode: 4 }, Running],
  [SportEventType.OutdoorRunning]: [{ mode: 1 }, Running],
  [SportEventType.Swimming]: [{ mode: 6, duration: 0 }, Swimming],
  [SportEventType.OpenWaterSwimming]: [{ mode: 6, duration: 1 }, Swimming],
  [SportEventType.Cycling]: [{ mode: 2 }, Biking],
  [SportEventType.Climbing]: [{ mode: 3 }, -1],
  [SportEventType.CrossCountryRunning]: [{ mode: 5 }, Hiking],
  8: [{ mode: 8 }, Running],
};

export const serviceKind = (watchKind: number): ServiceKind =>
  kinds[watchKind]?.[0] ?? { mode: watchKind };

export const platformKind = (watchKind: number): StravaSportType | -1 =>
  kinds[watchKind]?.[1] ?? -1;
