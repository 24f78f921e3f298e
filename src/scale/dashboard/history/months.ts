import { inSession } from '@/app/store/inSession';
import type { RootState } from '@/app/store/types/RootState';
import type { ScaleMonthStatistics } from '@/app/store/types/tarvel';
import { noop } from '@/app/utils/wrappers/noop';
import { hostOS } from '@/platform/host';
import { APPLE_HEALTH_TOOL } from '@/scale/services/health/appleHealth';
import { GOOGLE_FIT_TOOL } from '@/scale/services/health/googleFit';
import {
  deleteMeasurementAction,
  dropWeighIn,
  getMonthlyMeasurementsAction,
  unitsOf,
} from '@/scale/services/state/measurements';

/** The month, "YYYY-MM", as it was last read. With weigh-ins in other units it counts as not read. */
export function storedMonth(state: RootState, month: string): ScaleMonthStatistics | undefined {
  const stored = state.iot.tarvel.monthlyMeasurements[month];
  const { weight, percent } = unitsOf(state);
  const isInThese = stored?.units?.weight === weight && stored.units.percent === percent;
  return isInThese || stored?.weighIns === 0 ? stored : undefined;
}

export const readMonth = (month: string) =>
  inSession((dispatch, getState) =>
    dispatch(getMonthlyMeasurementsAction(month, unitsOf(getState()).percent)),
  );

async function removeFromHealth(month: ScaleMonthStatistics, id: string): Promise<void> {
  await (hostOS() === 'ios' ? APPLE_HEALTH_TOOL : GOOGLE_FIT_TOOL).removeData([month], id);
}

/** Ends when the service has answered. The month is read again after that. */
export const deleteWeighIn = (month: string, id: string) =>
  inSession(async (dispatch, getState) => {
    // The health platforms look the weigh-in up in the month as it was.
    const before = storedMonth(getState(), month);
    const answer = await dispatch(deleteMeasurementAction(id));
    if (answer?.code === 204) await dispatch(dropWeighIn(month, id));
    if (before && answer?.code === 204) removeFromHealth(before, id).catch(noop);
    dispatch(readMonth(month)).catch(noop);
  });
