/*
 * Registers a nested navigator with `NavigationHelper` for as long as the component is mounted,
 * and draws its children unchanged.
 */
import {
  CommonActions,
  type NavigationHelpers,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';
import { NavigationHelper } from '@/app/navigation/NavigationHelper';
import type { RouteMap } from '@/app/navigation/RouteMap';

interface TakesRoutesProps {
  /** The tab's name. */
  stack: string;
  /**
   * Should keep its identity between renders: a new object makes the effect remove the
   * registration and add it again.
   */
  routes: RouteMap;
  navigation: NavigationHelpers<ParamListBase>;
  children: ReactNode;
}

/** While a tab is there, its pages open in it and not over it. */
export function TakesRoutes({ stack, routes, navigation, children }: TakesRoutesProps): ReactNode {
  useEffect(() => {
    NavigationHelper.registerStackNavigator(stack, routes, {
      getRootState: () => navigation.getState(),
      // The target key addresses the reset to this tab's own navigator.
      resetRoot: (state) =>
        navigation.dispatch({
          ...CommonActions.reset(state),
          target: navigation.getState().key,
        }),
    });
    return () => NavigationHelper.removeStackNavigator(stack);
  }, [stack, routes, navigation]);
  return children;
}
