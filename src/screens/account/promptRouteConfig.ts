import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';

/** Pages that interrupt whatever is open. */
export const promptRouteConfig: RouteMap = {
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
};
