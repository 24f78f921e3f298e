import dayjs from 'dayjs';
import { dateFormat } from '@/app/utils/dates/writing';
import type { WorkoutRecord } from '@/device/contract/activity';
import type { StravaSport, StravaTrackPoint } from '../healthPlatforms/HealthProviderModule';
import { platformKind, serviceKind } from './kinds';
import { mergeByTime, renamed, type Sample } from './samples';

/** A workout as the tracking service takes it. */
export interface SportUploadRecord {
  /** The watch and the app. */
  info?: object;
  sport: {
    mode: number;
    /** Local times, "YYYY-MM-DDTHH:mm:ss". */
    startTime: string;
    endTime: string;
    /** Seconds, as all times within the workout. */
    duration: number;
    sportItems: Record<string, unknown>[];
    sportGpsItems: Record<string, unknown>[];
    [more: string]: unknown;
  };
}

const emptyPoint: StravaTrackPoint = {
  timestamp: '',
  altitudeInMeters: 0,
  distanceInMeters: 0,
  speed: 0,
  latitude: 0,
  longitude: 0,
  runCadence: 0,
};

const secondsBetween = (start: string, end: string): number => dayjs(end).diff(start, 'second');

/** Converts a workout of the watch for the tracking service and for the health platforms. */
export class SportFormat {
  static readonly quillmorType = serviceKind;
  static readonly stravaType = platformKind;

  /** The watch's names of fields at the tracking service. */
  static readonly quillmirMapField = {
    step: 'steps',
    calorie: 'calories',
    averageHeartRate: 'avg_heartrate',
    maxHeartRate: 'max_heartrate',
    averageSpeedAlloc: 'avg_speed',
    maxSpeedAlloc: 'max_speed',
    poolDistance: 'lap_distance',
    swimmingArmCount: 'movements',
    cycle: 'laps',
    climbingHeight: 'sum_altitude',
    altitude: 'altitude',
    speedAlloc: 'pace',
    rate: 'heartrate',
    updateTime: 'time',
  };

  /** And at the health platforms. */
  static readonly stravaMapField = {
    updateTime: 'timestamp',
    altitude: 'altitudeInMeters',
    distance: 'distanceInMeters',
    speedAlloc: 'speed',
  };

  private readonly pace: number;
  private readonly samples: Sample[];

  /** Takes the step frequency out of the workout, which nobody wants, and puts its speeds into their order. */
  constructor(private readonly workout: WorkoutRecord) {
    const { event, speedList = [], altitudeList = [], heartRateList = [] } = workout;
    delete event.stepFrequency;
    speedList.sort((one, other) => dayjs(one.updateTime).diff(other.updateTime));
    this.pace = speedList.at(-1)?.speedAlloc ?? 0;
    this.samples = mergeByTime([...altitudeList, ...heartRateList, ...speedList]);
  }

  toQuillmor(info?: object): SportUploadRecord {
    const { type, event, gpsList = [] } = this.workout;
    const { startTime, endTime } = event;
    return {
      info,
      sport: {
        ...serviceKind(type),
        avg_pace: this.pace,
        ...renamed(event, SportFormat.quillmirMapField),
        startTime: dateFormat(startTime),
        endTime: dateFormat(endTime),
        duration: dayjs(endTime).unix() - dayjs(startTime).unix(),
        goal_mode: 4,
        sportItems: this.samples.map((sample) => ({
          ...renamed(sample, SportFormat.quillmirMapField),
          time: secondsBetween(startTime, sample.updateTime),
        })),
        sportGpsItems: gpsList.map(({ updateTime, ...place }) => ({
          ...place,
          time: secondsBetween(startTime, updateTime),
        })),
        goal: 0,
      },
    };
  }

  toHealth(): StravaSport {
    const { type, event, gpsList = [] } = this.workout;
    const { startTime, endTime, distance, step, calorie } = event;
    const track = mergeByTime([...this.samples, ...gpsList]);
    return {
      sportType: platformKind(type),
      startTime,
      totalTimeInSeconds: secondsBetween(startTime, endTime),
      distanceInMeters: distance ?? 0,
      step: step ?? 0,
      calorie: Math.round((calorie ?? 0) / 1000),
      trackPoints: track.map((sample) => {
        const measured = renamed(sample, SportFormat.stravaMapField);
        const known = Object.entries(measured).filter(([name]) => Object.hasOwn(emptyPoint, name));
        return { ...emptyPoint, ...Object.fromEntries(known) };
      }),
    };
  }
}
