/*
 * Lays out the scale's settings as a navigator with side tabs and wraps it for use as a tab page
 * of the app. Most entries are pages inside the navigator, but the tutorial's is an action that
 * opens a separate route. The wrapper adds what only the tab page needs: an event on return to the
 * tab, and a changed bottom inset.
 */
import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { appEvents } from '@/app/events/appEvents';
import { navigateAction } from '@/app/navigation/navigationActions';
import { stateStore } from '@/app/store/stateStore';
import { i18n } from '@/i18n/i18n';
import { Help } from '@/screens/settings/Help';
import { LogoutInSettings } from '@/screens/settings/Logout';
import { SettingProfile } from '@/screens/settings/SettingProfile';
import { actionTab } from '@/screens/settings/sideTab';
import { useTabPress } from '@/screens/shared/useTabPress';
import { createSideTabNavigator, mixin } from '@/ui';
import { ScaleAdvancedSettingsPage } from './advanced/ScaleAdvancedSettingsPage';
import { ScaleDeviceManagementPage } from './devices/ScaleDeviceManagementPage';
import { ScaleAboutUsPage } from './ScaleAboutUsPage';

const { zoom } = mixin;

const ScaleTutorialInSetting = actionTab(() => ({
  tabBarIconName: 'oryneUserGuide',
  tabBarColor: '#f4b10a',
  tabBarLabel: i18n.t('OrynTUTORIAL'),
  // Runs outside any component, where no hook can supply dispatch, so it goes to the store
  // directly.
  tabBarOnPress: () =>
    stateStore.dispatch(navigateAction('ScaleTutorial', { params: { isFromSetting: true } })),
}));

export const ScaleSettings = createSideTabNavigator(
  {
    SettingProfile,
    ScaleDeviceManagement: ScaleDeviceManagementPage,
    ScaleAdvancedSettings: ScaleAdvancedSettingsPage,
    ScaleTutorialInSetting,
    Help,
    ScaleAboutUs: ScaleAboutUsPage,
    LogoutInSettings,
  },
  {
    iot: true,
    tabBarOptions: {
      lineWidth: zoom(300),
      lineSpreadWidth: zoom(112),
      lineHeight: zoom(60),
      lineBorder: true,
    },
  },
  'iotSettingsBackPress',
);

/** The scale's fourth tab. Whoever comes back to it finds the list, not the page that was left open. */
export function ScaleSettingsPage() {
  // Pressing the tab while it is already open emits nothing.
  useTabPress(({ wasOpen }) => {
    if (!wasOpen) appEvents.emit('settingsPressed');
  });
  // The insets are null without a provider above. That null is passed on, because spreading it
  // would give an object with a bottom and no other sides.
  const insets = useContext(SafeAreaInsetsContext);
  // The tab bar below keeps clear of the home bar.
  return (
    <SafeAreaInsetsContext.Provider value={insets && { ...insets, bottom: 0 }}>
      <ScaleSettings />
    </SafeAreaInsetsContext.Provider>
  );
}
