import type { MeasurementSystem } from '@/app/config/measurement';
import type { LocalProfile } from '@/app/store/types/local';
import { convertValueByUnit, UNIT_TYPE } from '@/app/utils/units/conversion';
import type { StepData } from '@/device/contract/activity';

const USUAL_HEIGHT = 170;
const USUAL_WEIGHT = 65;
/** Of the height. */
const STEP_LENGTH = 0.45;

const metric = (value: number, type: UNIT_TYPE, preunit: MeasurementSystem) =>
  convertValueByUnit({ value, type, preunit, needFloat: false });

/** The records with the distance and the calories that a person of this height and weight needs for their steps. */
export function estimated(
  records: readonly StepData[],
  { height, heightUnit, weight, weightUnit }: LocalProfile,
): StepData[] {
  const centimetres = height ? metric(height, UNIT_TYPE.LENGTH, heightUnit) : USUAL_HEIGHT;
  const kilograms = weight ? metric(weight, UNIT_TYPE.QUALITY, weightUnit) : USUAL_WEIGHT;
  return records.map((record) => {
    const distance = (centimetres / 100) * STEP_LENGTH * record.step;
    return { ...record, distance, calorie: kilograms * distance * 1.036 };
  });
}
