import type { MeasurementSystem } from '@/app/config/measurement';
import { verdictOf } from '@/app/net/verdict';
import { inSession } from '@/app/store/inSession';
import { madeGood, nowLacks } from '@/app/store/lacks';
import type { LocalProfile } from '@/app/store/types/local';
import type { StoreOperation } from '@/app/store/types/RootState';
import { convertValueByUnit, UNIT_TYPE } from '@/app/utils/units/conversion';
import { convertHeightUnit, convertWeightUnit } from '@/app/utils/units/systems';
import { changeProfileHeight, changeProfileWeight } from '../client/profileRequests';
import { localProfileAction } from './profileActions';

type Measures = Pick<LocalProfile, 'height' | 'heightUnit' | 'weight' | 'weightUnit'>;

const rounded = (
  value: number | null,
  type: UNIT_TYPE,
  preunit: MeasurementSystem,
  unit: MeasurementSystem,
) => (value ? convertValueByUnit({ value, type, preunit, unit, needFloat: false }) : null);

/** Height and weight in whole numbers of the system. A missing one stays missing. */
export const measuresIn = (unit: MeasurementSystem, stored: Measures): Measures => ({
  height: rounded(stored.height, UNIT_TYPE.LENGTH, stored.heightUnit, unit),
  heightUnit: unit,
  weight: rounded(stored.weight, UNIT_TYPE.QUALITY, stored.weightUnit, unit),
  weightUnit: unit,
});

/** Sends both measures, as far as there are any; answers the two codes. */
export async function sendMeasures(
  accountId: string,
  { height, heightUnit, weight, weightUnit }: Measures,
  withIndicator = true,
): Promise<[height: number, weight: number]> {
  const [tall, heavy] = await Promise.all([
    changeProfileHeight(
      accountId,
      { height: height ?? 0, heightUnit: convertHeightUnit(heightUnit) },
      withIndicator,
    ),
    changeProfileWeight(
      accountId,
      { weight: weight ?? 0, weightUnit: convertWeightUnit(weightUnit) },
      withIndicator,
    ),
  ]);
  return [tall.code, heavy.code];
}

/** Has height and weight follow the app's measurement system. The phone shows them in it whatever the service says. */
export const updateProfileUnit = (
  system: MeasurementSystem,
  withIndicator = true,
): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const { account, local } = getState();
    const { heightUnit, weightUnit } = local.profile;
    if (heightUnit === system && weightUnit === system && !account.lacks.includes('unit')) return;
    const codes = await sendMeasures(
      account.account_id,
      measuresIn(system, local.profile),
      withIndicator,
    );
    const { unit } = getState().local;
    if (unit !== system) {
      // It was set back meanwhile, when the measures here were in that system still.
      dispatch(nowLacks('unit'));
      return dispatch(updateProfileUnit(unit, withIndicator));
    }
    // Height or weight may have been changed meanwhile.
    dispatch(localProfileAction(measuresIn(system, getState().local.profile)));
    const isUntold = codes.some((code) => code > 0 && verdictOf({ code }) === 'later');
    dispatch(isUntold ? nowLacks('unit') : madeGood('unit'));
  });

/** Changes the height, given in the app's system; a weight that is still in the other one follows. */
export const updateHeight = ({ height }: { height: number }): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const { account, local } = getState();
    const heightUnit = convertHeightUnit(local.unit);
    const { code } = await changeProfileHeight(account.account_id, { height, heightUnit });
    if (code !== 204) return;
    dispatch(localProfileAction({ height, heightUnit: local.unit }));
    const { weight } = measuresIn(local.unit, local.profile);
    if (weight && local.profile.weightUnit !== local.unit) await dispatch(updateWeight({ weight }));
  });

/** Changes the weight, given in the app's system; a height that is still in the other one follows. */
export const updateWeight = ({ weight }: { weight: number }): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const { account, local } = getState();
    const weightUnit = convertWeightUnit(local.unit);
    const { code } = await changeProfileWeight(account.account_id, { weight, weightUnit });
    if (code !== 204) return;
    dispatch(localProfileAction({ weight, weightUnit: local.unit }));
    const { height } = measuresIn(local.unit, local.profile);
    if (height && local.profile.heightUnit !== local.unit) await dispatch(updateHeight({ height }));
  });
