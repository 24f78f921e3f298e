import type { StoreOperation } from '@/app/store/types/RootState';

/** What the UI kit asks of the layers above it; `root/start.ts` provides this before anything is drawn. */
export interface UiNeeds {
  /** Begins the new day, if there is one: today's totals start from nothing. */
  compareDate: () => StoreOperation<unknown>;
}

export const needs = {} as UiNeeds;

export const provideUiNeeds = (all: UiNeeds): void => void Object.assign(needs, all);
