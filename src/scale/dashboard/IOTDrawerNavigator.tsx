import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect, type ComponentType } from 'react';
import type { Picture } from '@/app/config/pictures/picture';
import { laterScreen, readLaterScreens } from '@/app/navigation/laterScreen';
import { NavigationHelper } from '@/app/navigation/NavigationHelper';
import { NavigationService } from '@/app/navigation/NavigationService';
import { i18n } from '@/i18n/i18n';
import { createSideSlider } from '@/screens/home/createSideSlider';
import { guarded } from '@/ui/layout/GuardedPage';
import { themes } from '@/ui/theme/themes';
import { scaleImages } from './scaleImages';
import { ScaleTabBarIcon } from './ScaleTabBarIcon';
import { pagesOfTabs, ScaleDashboardBase, ScaleGoalBase, ScaleHistoryStack } from './stacks';

const ScaleSettingsPage = laterScreen(
  async () => (await import('@/scale/settings/ScaleSettingsPage')).ScaleSettingsPage,
);

type Word = 'DASHBOARD' | 'history' | 'GOAL' | 'SETTING';

const tabs: [name: string, screen: ComponentType, picture: Picture, word: Word][] = [
  ['ScaleDashboardBase', ScaleDashboardBase, scaleImages.tabBarDashBoard, 'DASHBOARD'],
  ['ScaleHistoryBase', ScaleHistoryStack, scaleImages.tabBarHistory, 'history'],
  ['ScaleGoalBase', ScaleGoalBase, scaleImages.tabBarGoal, 'GOAL'],
  ['ScaleSettings', ScaleSettingsPage, scaleImages.tabBarSetting, 'SETTING'],
];

const Tab = createBottomTabNavigator();

/** Lets anyone go to the tabs' pages by their names. */
function registerPages(): void {
  const root = NavigationService.getTopLevelNavigator();
  if (!root) return;
  for (const [tab, pages] of Object.entries(pagesOfTabs))
    NavigationHelper.registerStackNavigator('App', pages, root, ['IoTMain', 'MyMain', tab]);
}

/** A tab is built, and loads, when it is first opened. */
function Home() {
  useEffect(() => {
    registerPages();
    void readLaterScreens();
  }, []);
  return (
    <Tab.Navigator
      backBehavior="none"
      screenLayout={guarded}
      screenOptions={{
        headerShown: false,
        tabBarShowLabel: false,
        tabBarLabelPosition: 'below-icon',
        tabBarIconStyle: { width: '100%', height: 44 },
        tabBarStyle: { borderTopWidth: 0, backgroundColor: themes.color.white },
      }}
    >
      {tabs.map(([name, screen, picture, word]) => (
        <Tab.Screen
          key={name}
          name={name}
          component={screen}
          options={{
            tabBarAccessibilityLabel: i18n.t(word),
            tabBarIcon: ({ focused }) => (
              <ScaleTabBarIcon
                focused={focused}
                imageSource={picture}
                underlineImage={scaleImages.tabBarUnderline}
                word={i18n.t(word)}
              />
            ),
          }}
        />
      ))}
    </Tab.Navigator>
  );
}

/** The scale's home: its four tabs behind the drawer of products. */
export const IOTDrawerNavigator = createSideSlider(Home, 2);
