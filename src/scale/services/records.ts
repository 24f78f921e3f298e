import { IMPERIAL, METRIC, type MeasurementSystem } from '@/app/config/measurement';
import { fieldsOf, recordsIn } from '@/app/net/fieldsOf';
import type { RequestResult } from '@/app/net/RequestOptions';
import { verdictOfList } from '@/app/net/verdict';
import type {
  ScaleMeasurementDay,
  ScaleMeasurementRecord,
  ScaleUnits,
  ScaleWeightUnit,
} from '@/app/store/types/tarvel';

/** An answer of the scale's service. Read it with `bodyOf`: a refusal or a public network answers something else. */
export interface ScaleAnswer<Body> extends RequestResult {
  body?: Body | string;
}

/** The record of an answer of 200. */
export const bodyOf = <Body extends object>({ code, body }: ScaleAnswer<Body>): Body | undefined =>
  code === 200 && fieldsOf(body) === body ? (body as Body) : undefined;

/** Whether the service says that there is none, instead of an empty list. */
export const isNone = (answer: RequestResult): boolean =>
  answer.code !== 200 && verdictOfList(answer) === 'done';

/** The weigh-ins of an answer of 200. */
export function weighInsOf(answer: ScaleAnswer<ScaleDataResponse>): ScaleDataResponse | undefined {
  const body = bodyOf(answer);
  const days = recordsIn<ScaleMeasurementDay>(body?.data, 'day');
  if (!body || !days?.every(({ measurements }) => Array.isArray(measurements))) return undefined;
  const data = days.map(({ day, measurements }) => ({
    day,
    measurements: recordsIn<ScaleMeasurementRecord>(measurements, 'datetime') ?? [],
  }));
  return { ...body, data };
}

export interface ScaleLocation {
  /** A single blank when the place has no name. */
  city: string;
  latitude: number;
  longitude: number;
}

export interface ScalePairingRequest extends ScaleLocation {
  deviceName: string;
  macAddress: string;
  weightUnit: ScaleWeightUnit;
  timezone: string;
}

export interface ScaleUser {
  pseudonym?: string;
  master: boolean;
  userIndex: number;
}

/** A person as the scale knows them. */
export interface ScaleExtraProfile {
  /** Two to five capital letters, shown on the scale. */
  pseudonym: string;
  goalWeight: number;
  goalWeightUnit: ScaleWeightUnit;
  /** LOSE, GAIN or MAINTAIN. */
  goalWeightType: string;
}

/** The service writes a goal's unit as KG or LB, the sign-up as METRIC or IMPERIAL. */
export const goalSystem = (unit: string): MeasurementSystem =>
  unit === METRIC || unit === 'KG' ? METRIC : IMPERIAL;

export interface ScaleDataResponse {
  units: ScaleUnits;
  data: ScaleMeasurementDay[];
}

export interface ScaleTrend {
  /** The weight from which the way to the goal began. */
  initial?: { weight: number; datetime: string };
  /** Changes of weight, upwards when positive; what is left to the goal, and the percent of it that is reached. */
  trend?: Partial<Record<'week' | 'month' | 'year' | 'left' | 'progress', number | null>>;
}

export type ScaleScreen =
  'trend' | 'pseudonym' | 'bmi' | 'sinew' | 'bodyfat' | 'bone' | 'water' | 'heartrate' | 'weather';

/** What the scale shows after the weight. */
export type ScaleScreenSettings = Partial<Record<ScaleScreen, boolean>>;

export type ScaleNotificationSwitches = Record<
  'measurement' | 'progress' | 'goal' | 'reminder',
  boolean
>;

export interface ScaleWeighInRequest {
  units: Pick<ScaleUnits, 'weight'>;
  data: { datetime: string; weight: number; bmi?: number }[];
}
