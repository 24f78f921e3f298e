import type { RequestResult } from './net/RequestOptions';
import type { HomeRecord } from './store/types/cache';

/** What the foundation asks of the layers above it. `root/start.ts` provides this before anything else runs. */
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

export const needs = {} as AppNeeds;

export const provideAppNeeds = (all: AppNeeds): void => void Object.assign(needs, all);
