import type { HomeRecord } from './store/types/cache';

/**
 * What the foundation asks of the layers above it. `start.ts` fills this in before anything else runs; until a layer is
 * there, the answers are those of a layer that has nothing.
 */
export interface AppNeeds {
  /** Today's activity totals of the account, from the phone. */
  todaysTotals: (accountId: string) => Promise<Partial<HomeRecord>>;
}

export const needs: AppNeeds = {
  todaysTotals: async () => ({}),
};
