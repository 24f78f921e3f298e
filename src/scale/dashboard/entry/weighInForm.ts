import dayjs, { type Dayjs } from 'dayjs';
import { DATE_FORMAT_MONTH, DATE_FORMAT_STDSSSZ } from '@/app/config/dateFormats';
import { METRIC, type MeasurementSystem } from '@/app/config/measurement';
import { appEvents } from '@/app/events/appEvents';
import { inSession } from '@/app/store/inSession';
import type { RootState } from '@/app/store/types/RootState';
import { clipDate, clipTime, combineDate } from '@/app/utils/dates/parts';
import { numToFloat } from '@/app/utils/numbers/rounding';
import { convertValueByUnit, UNIT_TYPE } from '@/app/utils/units/conversion';
import { isMetric } from '@/app/utils/units/systems';
import { getMeasurementsByTime, tarvelAddWeightMeasurement } from '@/scale/services/client';
import { weighInsOf } from '@/scale/services/records';
import { convertWeight, offWheels, onWheels, profileWeight, type WheelWeight } from '../weights';

/** Weights are entered in tenths; the service may keep them in other units. */
const HALF_A_TENTH = 0.05;

export interface WeighInForm {
  time: [hour: string, minute: string];
  /** The month counts from 0. */
  date: [day: string, month: string, year: string];
  weight: WheelWeight;
  system: MeasurementSystem;
  /** In cm; 0 when the profile has none. */
  height: number;
}

export function newForm(state: RootState): WeighInForm {
  const { unit: system, profile } = state.local;
  return {
    time: clipTime(),
    date: clipDate(),
    weight: onWheels(profileWeight(state) || (isMetric(system) ? 65 : 143), system),
    system,
    height: convertValueByUnit({
      value: profile.height,
      type: UNIT_TYPE.LENGTH,
      preunit: profile.heightUnit,
    }),
  };
}

export const unitOf = ({ system }: WeighInForm) => (isMetric(system) ? 'kg' : 'lb');

/** None without a height. */
export function bmiOf({ weight, system, height }: WeighInForm): number | undefined {
  if (!height) return undefined;
  return numToFloat(convertWeight(offWheels(weight), system, METRIC) / (height / 100) ** 2, 1);
}

export const isPlausible = (bmi: number | undefined): boolean =>
  bmi === undefined || (bmi >= 5 && bmi < 65);

/** Keeps the two sheets from offering the future between them. The time's limit is one past it in both places. */
export function limitsOf({ date, time }: WeighInForm, now = dayjs()) {
  const isToday = !now.isAfter(combineDate(date, []), 'day');
  const isLater = Number(time[0]) * 60 + Number(time[1]) > now.hour() * 60 + now.minute();
  return {
    maxTime: isToday ? [now.hour() + 1, now.minute() + 1] : [24, 60],
    maxDate: now.subtract(Number(isLater), 'day').toDate(),
  };
}

/** What was sent and never answered: the service may have it all the same. */
let unanswered = '';

/** Nothing when the service can't be asked. */
async function isStored(account: string, moment: Dayjs, form: WeighInForm) {
  const month = moment.format(DATE_FORMAT_MONTH);
  const read = weighInsOf(await getMeasurementsByTime(account, 'of-month', month, unitOf(form)));
  return read?.data.some(({ measurements }) =>
    measurements.some(
      ({ datetime, weight }) =>
        moment.isSame(datetime, 'minute') &&
        Math.abs((weight ?? 0) - offWheels(form.weight)) < HALF_A_TENTH,
    ),
  );
}

/** Answers whether the service has it. */
export const saveWeighIn = (form: WeighInForm) =>
  inSession(async (dispatch, getState) => {
    const { account_id } = getState().account;
    const moment = dayjs(combineDate(form.date, form.time));
    const datetime = moment.format(DATE_FORMAT_STDSSSZ);
    const sent = `${account_id} ${datetime} ${offWheels(form.weight)} ${unitOf(form)}`;
    let isSaved = sent === unanswered ? await isStored(account_id, moment, form) : false;
    if (isSaved === false) {
      const { code } = await tarvelAddWeightMeasurement(account_id, {
        units: { weight: unitOf(form) },
        data: [{ datetime, weight: offWheels(form.weight), bmi: bmiOf(form) }],
      });
      unanswered = code >= 500 ? sent : '';
      isSaved = code === 204;
    }
    dispatch(() => isSaved && appEvents.emit('addMeasurement'));
    return isSaved ?? false;
  });
