import type { MeasurementSystem } from '@/app/config/measurement';
import { AppActions } from '@/app/store/actions/AppActions';
import type { SignUpProfile } from '@/app/store/types/cache';
import type { StoreOperation } from '@/app/store/types/RootState';
import { convertValueByUnit, UNIT_TYPE } from '@/app/utils/units/conversion';
import { cacheProfileAction } from './profileActions';

/** Takes over what was entered in a measurement system. Height and weight are always in the same one. */
export const enterMeasures =
  (
    unit: MeasurementSystem,
    entered: Partial<Pick<SignUpProfile, 'height' | 'weight'>> = {},
  ): StoreOperation =>
  (dispatch, getState) => {
    const { height, heightUnit, weight, weightUnit } = getState().cache.profile;
    const inSystem = (value: number, type: UNIT_TYPE, preunit: MeasurementSystem) =>
      convertValueByUnit({ value, type, preunit, unit, needFloat: false });
    dispatch(
      cacheProfileAction({
        height: inSystem(height, UNIT_TYPE.LENGTH, heightUnit),
        weight: inSystem(weight, UNIT_TYPE.QUALITY, weightUnit),
        ...entered,
        heightUnit: unit,
        weightUnit: unit,
      }),
    );
    dispatch(AppActions.cacheUnit(unit));
  };
