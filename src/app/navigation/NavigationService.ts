import type { StackNavigator } from './NavigationHelper';
import type { Route } from './routes';

let topLevel: StackNavigator | undefined;

/** Holds the outermost navigator for those that are no screen. */
export const NavigationService = {
  setTopLevelNavigator(navigator: StackNavigator | null | undefined): void {
    topLevel = navigator ?? undefined;
  },

  getTopLevelNavigator: (): StackNavigator | undefined => topLevel,

  // An agreed name without a caller here.
  navigate(routeName: Route, params?: object): void {
    if (!topLevel?.navigate) throw new Error('There is no navigator yet');
    topLevel.navigate(routeName, params);
  },
};
