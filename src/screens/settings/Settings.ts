/*
 * Builds two side-tab navigators, a long one and a shorter one, through one helper. Both share its
 * line sizes and its 'settingBackPress' argument, so a change there reaches both. The keys of each
 * record are the route names, and as they are written in shorthand, renaming an imported page here
 * renames its route too.
 */
import { createSideTabNavigator, mixin } from '@/ui';
import type { SideTabPage } from '@/ui/sideTabs/SideTabOptions';
import { AboutUs } from './help/AboutUs';
import { Device, FindMe, Music } from './actionTabs';
import { AdvancedPage } from './AdvancedPage';
import { CameraInSettings } from './Camera/CameraInSettings';
import { bodyTemperature } from './measuring/BodyTemperature';
import { HeartRate } from './measuring/HeartRate';
import { SettingNotification } from './Notifications/SettingNotification';
import { SettingHomePage } from './SettingHomePage';
import { Help } from './Help';
import { LogoutInSettings, LogoutWithMessageInSettings } from './Logout';
import { OryneUserGuide } from './help/OryneUserGuide';
import { SettingGoals } from './SettingGoals';
import { SettingProfile } from './SettingProfile';

const { zoom } = mixin;

/** The rows stand in the order of their routes. */
const settingsOf = (routes: Record<string, SideTabPage>) =>
  createSideTabNavigator(
    routes,
    {
      tabBarOptions: {
        lineWidth: zoom(280),
        lineSpreadWidth: zoom(112),
        lineHeight: zoom(60),
        lineBorder: true,
      },
    },
    'settingBackPress',
  );

/** All that can be set for the person, the app and the watch. */
export const Settings = settingsOf({
  SettingProfile,
  HeartRate,
  bodyTemperature,
  SettingNotification,
  SettingGoals,
  CameraInSettings,
  FindMe,
  AdvancedPage,
  SettingHomePage,
  Device,
  Help,
  Music,
  AboutUs,
  LogoutInSettings,
});

/**
 * Leaves out the measuring, goal, camera and find-me tabs, among others, adds a user guide and
 * ends with another logout page than the long list.
 */
export const SettingsEarBuds = settingsOf({
  SettingProfile,
  Device,
  OryneUserGuide,
  Help,
  AboutUs,
  LogoutWithMessageInSettings,
});
