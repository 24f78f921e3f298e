import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { laterScreen } from '@/app/navigation/laterScreen';
import { useIsPast } from '@/app/utils/useIsPast';
import type { TextAt } from '@/i18n/catalogue';
import { i18n } from '@/i18n/i18n';
import { ReminderStack } from '@/screens/reminders/ReminderStack';
import { TabBarIcon, type IconName } from '@/ui';
import { guarded } from '@/ui/layout/GuardedPage';
import { themes } from '@/ui/theme/themes';
import { Community } from '../community/Community';
import { HomeStack } from '../HomeStack/HomeStack';

const Custom = laterScreen(
  async () => (await import('@/screens/watchfaces/CustomPage')).CustomPage,
);

const tabs: [name: keyof TextAt<'tabs'>, screen: ComponentType, icon: IconName][] = [
  ['Home', HomeStack, 'tabBarHome'],
  ['Community', Community, 'tabBarCommunity'],
  ['Reminder', ReminderStack, 'tabBarReminder'],
  ['Custom', Custom, 'tabBarCustom'],
];

const Tab = createBottomTabNavigator();

/** The four sides of a watch's home. All are there from the beginning, so that each can hear its tab. */
export function MainTabs() {
  // The first frame is left to the home page.
  const isStanding = useIsPast(0);
  return (
    <Tab.Navigator
      initialRouteName="Home"
      backBehavior="none"
      screenLayout={guarded}
      screenOptions={{
        headerShown: false,
        lazy: !isStanding,
        tabBarShowLabel: false,
        tabBarActiveTintColor: themes.color.normalTextColor,
        tabBarInactiveTintColor: themes.color.gray,
        tabBarStyle: { borderTopWidth: 0, backgroundColor: themes.color.white },
      }}
    >
      {tabs.map(([name, screen, icon]) => (
        <Tab.Screen
          key={name}
          name={name}
          component={screen}
          options={{
            tabBarAccessibilityLabel: i18n.t(`tabs.${name}`),
            tabBarIcon: ({ color, focused }) => (
              <TabBarIcon icon={icon} color={color} focused={focused} />
            ),
          }}
        />
      ))}
    </Tab.Navigator>
  );
}
