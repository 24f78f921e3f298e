import type { RequestResult } from './net/RequestOptions';
import type { HomeRecord } from './store/types/cache';

/**
 * What the foundation asks of the layers above it. `root/start.ts` fills this in before anything else runs; until a layer is
 * there, the answers are those of a layer that has nothing.
 */
export interface AppNeeds {
  /** Today's activity totals of the account, from the phone. */
  todaysTotals: (accountId: string) => Promise<Partial<HomeRecord>>;
  /** Shows a short text over the current screen. */
  showToast: (text: string) => void;
  /** Asks the account service for a token set; without an activity counter for null. */
  generateAuthToken: (
    grant: RefreshGrant,
    loading: null,
    timeout: number,
  ) => Promise<RequestResult>;
  /** The scale's notification switches at its service. */
  getNotificationSettings: (accountId: string) => Promise<RequestResult>;
  saveNotificationSettings: (
    accountId: string,
    switches: Record<string, boolean>,
  ) => Promise<RequestResult>;
}

interface RefreshGrant {
  client_id: string;
  grant_type: 'refresh_token';
  refresh_token: string;
}

const noService = async (): Promise<RequestResult> => ({
  code: 512,
  message: 'Network request failed',
});

export const needs: AppNeeds = {
  todaysTotals: async () => ({}),
  showToast: () => {},
  getNotificationSettings: noService,
  saveNotificationSettings: noService,
  generateAuthToken: noService,
};
