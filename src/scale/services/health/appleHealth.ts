import type { ScaleMonthStatistics } from '@/app/store/types/tarvel';

interface AppleHealthTool {
  /** Exports the last 60 days, and answers how it went. */
  gotoSync(): Promise<string | undefined>;
  /** Asks what may be exported, unless the account has chosen already. */
  firstUseAppleHealth(): Promise<void>;
  /** Removes the samples of a weigh-in of the first month. */
  removeData(months: ScaleMonthStatistics[], id: string): Promise<void>;
}

/** Exports nothing yet. */
export const APPLE_HEALTH_TOOL: AppleHealthTool = {
  gotoSync: async () => undefined,
  firstUseAppleHealth: async () => {},
  removeData: async () => {},
};
