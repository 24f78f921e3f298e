import {
  CommonActions,
  type NavigationHelpers,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';
import { NavigationHelper } from '@/app/navigation/NavigationHelper';
import { routeConfigMap } from '../routeConfigMap';

interface TakesRoutesProps {
  navigation: NavigationHelpers<ParamListBase>;
  children: ReactNode;
}

/** While the home tab is there, its pages open in it and not over it. */
export function TakesRoutes({ navigation, children }: TakesRoutesProps): ReactNode {
  useEffect(() => {
    NavigationHelper.registerStackNavigator('Home', routeConfigMap, {
      getRootState: () => navigation.getState(),
      resetRoot: (state) =>
        navigation.dispatch({
          ...CommonActions.reset(state),
          target: navigation.getState().key,
        }),
    });
    return () => NavigationHelper.removeStackNavigator('Home');
  }, [navigation]);
  return children;
}
