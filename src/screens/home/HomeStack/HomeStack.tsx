import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { themes } from '@/ui/theme/themes';
import { routeConfigMap } from '../routeConfigMap';
import { TakesRoutes } from './TakesRoutes';
import { useHomePress } from './useHomePress';
import { useHomePrompts } from './useHomePrompts';
import { useNewDay } from './useNewDay';

const Stack = createStackNavigator();

/** The home tab: the home screen, and what opens above it. */
export function HomeStack() {
  useHomePress();
  useHomePrompts();
  useNewDay();
  return (
    <Stack.Navigator
      initialRouteName="TodayGoal"
      layout={({ navigation, children }) => (
        <TakesRoutes navigation={navigation}>{children}</TakesRoutes>
      )}
      screenOptions={{
        headerShown: false,
        cardStyle: { backgroundColor: themes.color.pageBackgroundColor },
      }}
    >
      {Object.entries(routeConfigMap).map(([name, { screen, options }]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screen as ComponentType}
          options={options}
        />
      ))}
    </Stack.Navigator>
  );
}
