/*
 * Maps the two pages of preset answers to their screens, each imported only when its loader is
 * called.
 */
import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import type { AnswersEditParams } from './AnswersEdit';

/**
 * Merges into PageParams, which ties the page's name to the type of its params.
 */
declare module '@/app/navigation/routes' {
  interface PageParams {
    AnswersEdit: AnswersEditParams;
  }
}

export const PresetAnswersRouteConf = {
  AnswersEdit: { screen: laterScreen(async () => (await import('./AnswersEdit')).AnswersEdit) },
  AnswersHome: { screen: laterScreen(async () => (await import('./AnswersHome')).AnswersHome) },
} satisfies RouteMap;
