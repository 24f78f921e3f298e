import { useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useEffectEvent, type ComponentType } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { cacheTabAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { isVirell } from '@/device/products';
import { TakesRoutes } from '@/screens/shared/TakesRoutes';
import { useTabPress } from '@/screens/shared/useTabPress';
import { resetDeleteMode } from '@/services/pairing/deleteModes';
import { guarded } from '@/ui/layout/GuardedPage';
import { themes } from '@/ui/theme/themes';
import { routeConfigMap } from './routeConfigMap';

const Stack = createStackNavigator();

/** Who comes to the tab finds what the watch holds now. A press on the open tab leaves an editor as it is. */
function useReminderPress(): void {
  const dispatch = useDispatch<AppDispatch>();
  const hasVirell = useSelector(({ local }: RootState) => isVirell(local.device.type));
  const arrive = () => {
    dispatch(cacheTabAction('Reminder'));
    dispatch(resetDeleteMode());
    void (hasVirell ? ble.remindOneSyncReminders() : ble.syncReminders());
    ble.getRemindMaxCount().catch(noop);
  };
  useTabPress(({ wasOpen, prevent }) => (wasOpen ? prevent() : arrive()));

  // A press in the home page's first frame comes before this tab is there to hear it.
  const navigation = useNavigation();
  const catchUp = useEffectEvent(() => navigation.isFocused() && arrive());
  useEffect(() => void catchUp(), []);
}

/** The reminders tab: the list, and the editors above it. */
export function ReminderStack() {
  useReminderPress();
  return (
    <Stack.Navigator
      initialRouteName="ReminderList"
      screenLayout={guarded}
      // `navigateAction` finds its way back to a page by a key that is the page's name.
      UNSTABLE_router={(router) => ({
        getInitialState(options) {
          const state = router.getInitialState(options);
          return { ...state, routes: state.routes.map((route) => ({ ...route, key: route.name })) };
        },
      })}
      layout={({ navigation, children }) => (
        <TakesRoutes stack="Reminder" routes={routeConfigMap} navigation={navigation}>
          {children}
        </TakesRoutes>
      )}
      screenOptions={{
        headerShown: false,
        cardStyle: { flex: 1, backgroundColor: themes.color.pageBackgroundColor },
      }}
    >
      {Object.entries(routeConfigMap).map(([name, { screen }]) => (
        <Stack.Screen key={name} name={name} component={screen as ComponentType} />
      ))}
    </Stack.Navigator>
  );
}
