import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteConfig } from '@/app/navigation/RouteMap';
import type { RootRoute } from '@/app/navigation/routes';
import { IoTRouteConfig } from '@/scale/setup/IoTRouteConfig';
import { OnboardingRouteConfig } from '@/screens/account/OnboardingRouteConfig';
import { promptRouteConfig } from '@/screens/account/promptRouteConfig';
import { mainRouteConfigMap } from '@/screens/home/mainRouteConfigMap';
import { settingsRouteConfig } from '@/screens/settings/settingsRouteConfig';
import { Launch } from './Launch';

const Blank = () => null;

/** Every page of the root stack. Of two maps with the same route the later one holds. */
export const rootRouteMap: Record<RootRoute, RouteConfig> = {
  Launch: { screen: Launch },
  ...OnboardingRouteConfig,
  ...mainRouteConfigMap,
  ...settingsRouteConfig,
  ...IoTRouteConfig,
  ...promptRouteConfig,
  Blank: { screen: Blank },
  Test: {
    screen: laterScreen(async () => (await import('./DeveloperPage')).DeveloperPage),
  },
};
