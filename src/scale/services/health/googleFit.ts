import dayjs from 'dayjs';
import type { ScaleMonthStatistics } from '@/app/store/types/tarvel';
import { noop } from '@/app/utils/wrappers/noop';
import { HealthProvider } from '@/sync/healthPlatforms/HealthProvider';
import { mayUseGoogleFit } from '@/sync/healthPlatforms/links';
import type { TarvelMeasurement } from '@/sync/healthPlatforms/HealthProviderModule';
import { weighInIn } from './weighInIn';

/** Nothing here is waited for or tried again: the dashboard hands its newest weigh-in over at every load. */
export const GOOGLE_FIT_TOOL = {
  submitData(measurement: TarvelMeasurement): void {
    if (!mayUseGoogleFit()) return;
    HealthProvider.submitTarvelMeasurement(measurement).catch(noop);
  },

  /** Removes a weigh-in of the first month. Google Fit finds it by its time. */
  removeData(months: ScaleMonthStatistics[], id: string): void {
    const weighIn = weighInIn(months, id);
    if (!weighIn || !mayUseGoogleFit()) return;
    HealthProvider.deleteTarvelMeasurement({
      weight: weighIn.weight ?? 0,
      heartRate: weighIn.hr ?? 0,
      recordTimestamp: dayjs(weighIn.datetime).valueOf(),
    }).catch(noop);
  },
};
