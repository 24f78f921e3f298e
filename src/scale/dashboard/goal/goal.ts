import type { MeasurementSystem } from '@/app/config/measurement';
import { appEvents } from '@/app/events/appEvents';
import { inSession } from '@/app/store/inSession';
import type { RootState } from '@/app/store/types/RootState';
import { convertWeightUnit } from '@/app/utils/units/systems';
import { updateTarvelGoalWeight, updateTarvelGoalWeightType } from '@/scale/services/client';
import { acceptedByService } from '@/scale/services/state/profile';
import { goalIn, profileWeight } from '../weights';

/** The goal in the app's system, else the profile's weight, else 0. */
export const previousGoal = (state: RootState): number =>
  goalIn(state.local.unit, state.iot.tarvel.extraProfile) || profileWeight(state);

export const goalType = (previous: number, goal: number) =>
  previous > goal ? 'LOSE' : previous === goal ? 'MAINTAIN' : 'GAIN';

/** Answers whether the service has the weight. Nothing depends on the type, so nobody waits for it. */
export const saveGoal = (goalWeight: number, system: MeasurementSystem) =>
  inSession(async (dispatch, getState) => {
    const id = getState().account.account_id;
    void updateTarvelGoalWeightType(id, {
      goalWeightType: goalType(previousGoal(getState()), goalWeight),
    });
    const goal = { goalWeight, goalWeightUnit: convertWeightUnit(system) } as const;
    const { code } = await updateTarvelGoalWeight(id, goal);
    if (code !== 204) return false;
    await dispatch(acceptedByService(goal));
    dispatch(() => void appEvents.emit('goalEdited'));
    return true;
  });
