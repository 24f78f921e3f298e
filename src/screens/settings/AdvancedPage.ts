/*
 * Joins the advanced settings into a side-tab navigator that is itself a row of an outer list. The
 * rows and their measures are fixed when the module loads, while the last argument is a function,
 * so the outer row's label is translated when that is called. `ble.isConnected` is handed over
 * uncalled, which lets the condition be asked anew as the link comes and goes.
 */
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { createSideTabNavigator, mixin } from '@/ui';
import type { SideTabOptions } from '@/ui/sideTabs/SideTabOptions';
import { DoNotDisturb } from './advanced/DoNotDisturb';
import { Inactivity } from './advanced/Inactivity';
import { Calories, LargeText, LeftHand, Tracking, WristFlick } from './advanced/inlineSwitches';
import { LinkActivityTrackers } from './advanced/LinkActivityTrackers';
import { PowerMode } from './advanced/PowerMode';
import {
  CalibrationAdvanced,
  CustomWatchButtonsPage,
  NightModeAdvanced,
  PresetAnswers,
} from './advanced/screenTabs';
import { ScreenTimeOut } from './advanced/ScreenTimeOut';
import { Sleep } from './advanced/Sleep';
import { Snooze } from './advanced/Snooze';
import { SoundMode } from './advanced/SoundMode';
import { TimeAndDate } from './advanced/TimeAndDate';
import { SecondTimeOut } from './advanced/SecondTimeOut';
import { Weather } from './advanced/Weather';

/**
 * The inner list asks for a `lineSpreadWidth` of 48 and its own row in the outer one for 96; both
 * pass through `zoom`, the first at load and the second on call.
 */
const { zoom } = mixin;

/** The finer settings of the watch: a list within the list. */
export const AdvancedPage = createSideTabNavigator(
  {
    Tracking,
    Calories,
    CalibrationAdvanced,
    Inactivity,
    LinkActivityTrackers,
    Sleep,
    LargeText,
    Weather,
    LeftHand,
    PowerMode,
    SoundMode,
    NightModeAdvanced,
    TimeAndDate,
    WristFlick,
    SecondTimeOut,
    ScreenTimeOut,
    PresetAnswers,
    CustomWatchButtonsPage,
    Snooze,
    DoNotDisturb,
  },
  {
    notRoot: true,
    // The first row's switch stays clear of the button that leaves the settings.
    extraPaddingTop: zoom(50),
    tabBarOptions: { lineWidth: zoom(260), lineSpreadWidth: zoom(48), lineHeight: zoom(55) },
  },
  'advancedBackPress',
  (): SideTabOptions => ({
    tabBarIconName: 'advanced1',
    tabBarColor: '#82a384',
    tabBarLabel: i18n.t('ADVANCED'),
    lineSpreadWidth: zoom(96),
    noTitle: true,
    filterCondition: ble.isConnected,
  }),
);
