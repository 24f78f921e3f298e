import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';

export const PresetAnswersRouteConf: RouteMap = {
  AnswersEdit: { screen: laterScreen(async () => (await import('./AnswersEdit')).AnswersEdit) },
  AnswersHome: { screen: laterScreen(async () => (await import('./AnswersHome')).AnswersHome) },
};
