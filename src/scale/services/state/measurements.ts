import { sameValue } from '@/app/calls/sameValue';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import { latest } from '@/app/store/latest';
import type { RootState, StoreOperation } from '@/app/store/types/RootState';
import type {
  ScaleMeasurementDay,
  ScaleMonthStatistics,
  ScalePlaceholderRecord,
  ScaleUnits,
} from '@/app/store/types/tarvel';
import { isMetric } from '@/app/utils/units/systems';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';
import { deleteMeasurement, getMeasurementForAYear, getMeasurementsByTime } from '../client';
import { weighInsOf, type ScaleDataResponse } from '../records';

const OFFSET = /[+-]\d\d:\d\d$/;

/** The units in which the person reads their weigh-ins. */
export const unitsOf = ({ local, iot }: RootState): ScaleUnits => ({
  weight: isMetric(local.unit) ? 'kg' : 'lb',
  percent: iot.tarvel.bodyCompositionUnit === '%',
});

function statisticsOf({ data, units }: ScaleDataResponse): ScaleMonthStatistics {
  const weighIns = data.flatMap(({ measurements }) => measurements);
  const without = { average: null, change: null, weighIns: weighIns.length };
  if (weighIns.length === 0) return { ...without, data: [] };
  const weights = weighIns.map(({ weight }) => weight).filter((one) => typeof one === 'number');
  const [first, last] = [weights[0], weights.at(-1)];
  if (first === undefined || last === undefined) return { ...without, data, units };
  const average = weights.reduce((sum, weight) => sum + weight) / weights.length;
  return { average, change: last - first, weighIns: weighIns.length, data, units };
}

const placeholder = (day: string): ScalePlaceholderRecord => ({
  id: day,
  datetime: day,
  weight: '--',
  fat: '--',
  muscle: '--',
  bone: '--',
  water: '--',
  bmi: '--',
  hr: '--',
});

/** The weigh-ins one by one, with a placeholder for each day without any. */
export const pagesOf = (days: ScaleMeasurementDay[]) =>
  days.flatMap(({ day, measurements }) => [
    ...(measurements.length > 0 ? measurements : [placeholder(day)]),
  ]);

const aboutMonth = (month: string) => `weigh-ins of ${month}`;

const storeMonth =
  (month: string, told: ScaleDataResponse): StoreOperation =>
  (dispatch) => {
    const statistics = statisticsOf(told);
    dispatch(AppActions.tarvelMonthlyMeasurements({ [month]: statistics }));
    if (statistics.weighIns > 0)
      dispatch(AppActions.tarvelMeasurementDetails({ [month]: pagesOf(told.data) }));
  };

/** Answers whether the month, "YYYY-MM", was read. */
export const getMonthlyMeasurementsAction = (
  month: string,
  percent: boolean,
  showLoading = false,
) =>
  inSession(async (dispatch, getState) => {
    const id = getState().account.account_id;
    const { weight } = unitsOf(getState());
    const ask = () =>
      getMeasurementsByTime(id, 'of-month', month, weight, percent, showLoading).then(weighInsOf);
    const read = await latest(aboutMonth(month), ask, (told) => dispatch(storeMonth(month, told)));
    return read !== undefined;
  });

/** Takes the weigh-in out of the month as it is known. What was asked before knows nothing of that, and is not taken. */
export const dropWeighIn =
  (month: string, id: string): StoreOperation<Promise<unknown>> =>
  (dispatch, getState) =>
    latest(
      aboutMonth(month),
      async () => getState().iot.tarvel.monthlyMeasurements[month],
      ({ data, units = unitsOf(getState()) }) => {
        const left = data.map(({ day, measurements }) => ({
          day,
          measurements: measurements.filter((one) => one.id !== id),
        }));
        dispatch(storeMonth(month, { data: left, units }));
      },
    );

/** Adds a year to the charts' days, each weigh-in at the time that the clock showed where it was taken. */
export const getMeasurementActionForAYearAction = (
  year: string | number = new Date().getFullYear(),
) =>
  inSession(async (dispatch, getState) => {
    const id = getState().account.account_id;
    const units = unitsOf(getState());
    const ask = () =>
      getMeasurementForAYear(id, year, units.weight, units.percent).then(weighInsOf);
    await latest(`weigh-ins of ${year}`, ask, ({ data }) => {
      // The charts were emptied for other units meanwhile.
      if (!sameValue(units, unitsOf(getState()))) return;
      const before = getState().iot.tarvel.chartMeasurements;
      const $data = { ...before.$data };
      for (const { day, measurements } of data)
        if (measurements.length > 0)
          $data[day] = measurements.map((one) => ({
            ...one,
            datetime: one.datetime.replace(OFFSET, ''),
          }));
      const loadedYear = [...new Set([...before.loadedYear, Number(year)])];
      dispatch(AppActions.tarvelChartMeasurements({ $data, loadedYear }));
    });
  });

export const deleteMeasurementAction = (id: string) =>
  inSession(async (dispatch, getState) => {
    const answer = await deleteMeasurement(getState().account.account_id, id);
    if (answer.code !== 204) dispatch(() => Toast.show(i18n.t('Failed')));
    return answer;
  });
