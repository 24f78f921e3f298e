/*
 * Dispatches a reading of the scale's standing in the units the store holds, and turns the answer
 * into a `Dashboard` for the caller's `show`. The battery level and the health platforms are side
 * jobs of the same answer: none is awaited, so they do not hold up the values on the page.
 */
import dayjs from 'dayjs';
import { METRIC } from '@/app/config/measurement';
import { inSession } from '@/app/store/inSession';
import { latest } from '@/app/store/latest';
import type {
  ScaleGoogleFitStatus,
  ScaleMeasurementRecord,
  ScaleUnits,
} from '@/app/store/types/tarvel';
import { noop } from '@/app/utils/wrappers/noop';
import { hostOS } from '@/platform/host';
import { APPLE_HEALTH_TOOL } from '@/scale/services/health/appleHealth';
import { GOOGLE_FIT_TOOL } from '@/scale/services/health/googleFit';
import type { ScaleTrend } from '@/scale/services/records';
import { currentMac } from '@/scale/services/state/aboutScale';
import { getScaleBatteryLevelAction } from '@/scale/services/state/currentScale';
import { unitsOf } from '@/scale/services/state/measurements';
import { readStanding } from '../readStanding';
import { convertWeight, goalIn, systemOf } from '../weights';

export interface Dashboard {
  /** Those that the values were read in. */
  units: ScaleUnits;
  weighIn?: ScaleMeasurementRecord;
  trend?: ScaleTrend['trend'];
  goalWeight?: number;
}

function sendToGoogleFit({ weighIn, units }: Dashboard, status: ScaleGoogleFitStatus): void {
  if (!weighIn || status.isFirstUse) return;
  // A metric that is switched off is left out of the record, and a missing pulse becomes 0.
  const record = {
    ...(!!status.weight && {
      weight: convertWeight(weighIn.weight, systemOf(units.weight), METRIC),
    }),
    ...(!!status.heartRate && { heartRate: weighIn.hr ?? 0 }),
    recordTimestamp: dayjs(weighIn.datetime).valueOf(),
  };
  // With the weight switched off and no pulse the record holds only `heartRate: 0`, and nothing is
  // submitted.
  if (record.weight || record.heartRate) void GOOGLE_FIT_TOOL.submitData(record);
}

/** Reads all that the dashboard shows, and hands the newest weigh-in on to the health platforms. */
export const loadDashboard = (show: (dashboard: Dashboard) => void) =>
  inSession(async (dispatch, getState) => {
    const asked = unitsOf(getState());
    const ask = () => dispatch(readStanding(asked));
    await latest('the dashboard', ask, ({ weighIn, units = asked, trends, profile }) => {
      // The goal follows the units of the answer, not those asked for, so that it matches the
      // weigh-in beside it.
      const goalWeight = profile?.goalWeightUnit
        ? goalIn(systemOf(units.weight), profile)
        : undefined;
      const dashboard = { units, weighIn, trend: trends?.trend, goalWeight };

      // Read again after the wait, as the account, the scale or the Google Fit status may have
      // changed since the request.
      const state = getState();
      dispatch(getScaleBatteryLevelAction(state.account.account_id, currentMac(state))).catch(noop);
      show(dashboard);
      if (hostOS() === 'ios') APPLE_HEALTH_TOOL.gotoSync().catch(noop);
      sendToGoogleFit(dashboard, state.iot.tarvel.googleFitStatus);
    });
  });
