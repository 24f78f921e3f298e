import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, type ComponentType } from 'react';
import { readLaterScreens } from '@/app/navigation/laterScreen';
import { TakesRoutes } from '@/screens/shared/TakesRoutes';
import { showsReads } from '@/sync/home/periodUnread';
import { syncWithService } from '@/sync/refresh/RefreshUIActions';
import { guarded } from '@/ui/layout/GuardedPage';
import { themes } from '@/ui/theme/themes';
import { TodayGoal } from '../TodayGoal/TodayGoal';
import { useNetworkBack } from '../useNetworkBack';
import { routeConfigMap } from './routeConfigMap';
import { useHomePress } from './useHomePress';
import { useHomePrompts } from './useHomePrompts';

const Stack = createStackNavigator();

/** The home screen comes with the tab; the other pages are read when it stands. */
const pages = Object.entries({ ...routeConfigMap, TodayGoal: { screen: TodayGoal } });

/** The home tab: the home screen, and what opens above it. */
export function HomeStack() {
  useHomePress();
  useHomePrompts();
  useNetworkBack(syncWithService);
  useEffect(() => () => showsReads([]), []);
  useEffect(() => void readLaterScreens(), []);
  return (
    <Stack.Navigator
      initialRouteName="TodayGoal"
      screenLayout={guarded}
      layout={({ navigation, children }) => (
        <TakesRoutes stack="Home" routes={routeConfigMap} navigation={navigation}>
          {children}
        </TakesRoutes>
      )}
      screenOptions={{
        headerShown: false,
        cardStyle: { backgroundColor: themes.color.pageBackgroundColor },
      }}
    >
      {pages.map(([name, { screen }]) => (
        <Stack.Screen key={name} name={name} component={screen as ComponentType} />
      ))}
    </Stack.Navigator>
  );
}
