import type { ScaleMonthStatistics } from '@/app/store/types/tarvel';

interface GoogleFitTool {
  /** The weight in kg, the time in ms. */
  submitData(record: { weight?: number; heartRate?: number; recordTimestamp: number }): void;
  /** Removes the sample of a weigh-in of the first month. */
  removeData(months: ScaleMonthStatistics[], id: string): void;
}

/** Exports nothing yet. */
export const GOOGLE_FIT_TOOL: GoogleFitTool = { submitData() {}, removeData() {} };
