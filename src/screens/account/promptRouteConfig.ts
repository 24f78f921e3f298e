import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import type { CommonAlertPageParams } from './prompts/CommonAlertPage/CommonAlertPage';

declare module '@/app/navigation/routes' {
  interface PageParams {
    commonAlertPage: CommonAlertPageParams;
  }
}

/** Pages that interrupt whatever is open. */
export const promptRouteConfig = {
  commonAlertPage: {
    screen: laterScreen(
      async () => (await import('./prompts/CommonAlertPage/CommonAlertPage')).CommonAlertPage,
    ),
    options: { presentation: 'modal' },
  },
  ChangePasswordSuccess: {
    screen: laterScreen(
      async () =>
        (await import('./prompts/ChangePasswordSuccess/ChangePasswordSuccess'))
          .ChangePasswordSuccess,
    ),
  },
} satisfies RouteMap;
