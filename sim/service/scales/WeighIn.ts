import type {
  ScaleMeasurementDay,
  ScaleMeasurementRecord,
  ScaleUnits,
} from '@/app/store/types/tarvel';

/** As the service keeps it: the weight in kg, the body's parts in percent. */
export type WeighIn = ScaleMeasurementRecord & { weight: number };

export const POUNDS_PER_KG = 2.204622622;

export const rounded = (value: number, digits = 2): number => Number(value.toFixed(digits));

export const inUnit = (kg: number, unit: ScaleUnits['weight']): number =>
  rounded(unit === 'lb' ? kg * POUNDS_PER_KG : kg);

/** The day that the calendar showed where it was taken. */
export const dayOf = ({ datetime }: WeighIn): string => datetime.slice(0, 10);

/** Puts it in its place: the oldest stands first. */
export function insert(weighIns: WeighIn[], weighIn: WeighIn): void {
  const at = Date.parse(weighIn.datetime);
  const before = weighIns.findLastIndex(({ datetime }) => Date.parse(datetime) <= at);
  weighIns.splice(before + 1, 0, weighIn);
}

function converted(weighIn: WeighIn, units: ScaleUnits): ScaleMeasurementRecord {
  const shown: ScaleMeasurementRecord = {
    ...weighIn,
    weight: inUnit(weighIn.weight, units.weight),
  };
  for (const part of ['fat', 'muscle', 'bone', 'water'] as const) {
    const share = weighIn[part];
    if (share && !units.percent) shown[part] = inUnit((weighIn.weight * share) / 100, units.weight);
  }
  return shown;
}

/** The answer of a read: each of the days with its weigh-ins; without days, those that have some. */
export function byDay(weighIns: WeighIn[], units: ScaleUnits, days = weighIns.map(dayOf)) {
  const lists = new Map(days.map((day) => [day, [] as ScaleMeasurementRecord[]]));
  for (const weighIn of weighIns) lists.get(dayOf(weighIn))?.push(converted(weighIn, units));
  const data: ScaleMeasurementDay[] = [...lists].map(([day, measurements]) => ({
    day,
    measurements,
  }));
  return { units, data };
}
