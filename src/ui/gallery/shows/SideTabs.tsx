/*
 * Shows the side tab navigator with a second one nested in it, above a button that flips the
 * watch's connection in the store. The tabs are built once, when the module loads: `page` makes
 * the plain ones, and `Advanced` is itself a tab of `Settings`, so it must be defined first.
 * `Page` reads the device from the store and writes it back through actions.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppActions } from '@/app/store/actions/AppActions';
import type { RootState } from '@/app/store/types/RootState';
import { Button } from '../../basics/Button';
import { RegularText } from '../../charts/textFaces';
import { Switch } from '../../forms/Switch';
import type { IconName } from '../../icons/glyphs';
import { createSideTabNavigator } from '../../sideTabs/createSideTabNavigator';
import type { SideTabOptions } from '../../sideTabs/SideTabOptions';
import { mixin } from '../../theme/mixin';
import { screenStyles } from '../../theme/screenStyles';
import type { Show } from '../Show';

const { zoom } = mixin;

/**
 * Makes a new component on each call and hangs the tab's options on it as a static property.
 * `more` is spread last, so it can add an option, as Help does with its icon size, or replace one
 * of the first three.
 */
const page = (
  tabBarLabel: string,
  tabBarIconName: IconName,
  tabBarColor: string,
  more: Partial<SideTabOptions> = {},
) =>
  Object.assign(
    () => <RegularText>What there is to set for {tabBarLabel.toLowerCase()}</RegularText>,
    {
      navigationOptions: { tabBarLabel, tabBarIconName, tabBarColor, ...more },
    },
  );

/**
 * Written out instead of made by `page`, since it draws a switch with state of its own rather than
 * a sentence.
 */
function LargeText() {
  const [on, setOn] = useState(false);
  return <Switch value={on} onConfirm={setOn} accessibilityLabel="Large text" />;
}

/**
 * The last argument has the same shape as the options that `page` attaches, because this navigator
 * needs a label, an icon and a colour as a tab too.
 */
const Advanced = createSideTabNavigator(
  {
    Inactivity: page('INACTIVITY', 'inactivity', '#c73c77'),
    LargeText: Object.assign(LargeText, {
      navigationOptions: {
        tabBarLabel: 'LARGE TEXT',
        tabBarIconName: 'largeText',
        tabBarColor: '#1e5166',
        extrasMode: true,
        tabBarOnPress: () => {},
      } satisfies SideTabOptions,
    }),
    Weather: page('WEATHER', 'cloud1', '#3f9a9b'),
  },
  {
    notRoot: true,
    extraPaddingTop: zoom(30),
    tabBarOptions: { lineWidth: zoom(260), lineSpreadWidth: zoom(48), lineHeight: zoom(55) },
  },
  'advancedBackPress',
  {
    tabBarLabel: 'ADVANCED',
    tabBarIconName: 'advanced1',
    tabBarColor: '#82a384',
    noTitle: true,
    lineSpreadWidth: zoom(96),
  } satisfies SideTabOptions,
);

const Settings = createSideTabNavigator(
  {
    Profile: page('PROFILE', 'user1', '#d80c56'),
    HeartRate: page('HEART RATE', 'heartRate', '#cf322b'),
    Notifications: page('BENACHRICHTIGUNGEN', 'notification', '#e5952e'),
    Goals: page('GOALS', 'goal', '#EAD46E'),
    Advanced,
    HomePage: page('HOME PAGE', 'homePage', '#1498c3'),
    Help: page('HELP', 'setting_help', '#3f1b7f', { tabBarIconSize: zoom(20) }),
  },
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

function Page() {
  const dispatch = useDispatch();
  const device = useSelector(({ local }: RootState) => local.device);
  return (
    <>
      <Button
        style={{ marginHorizontal: 16 }}
        title={device.isConnect ? 'Disconnect the watch' : 'Connect a watch'}
        onPress={() => {
          // The account and the category are set on every press, also when disconnecting; only
          // `isConnect` flips.
          dispatch(AppActions.account({ status: 'authorized' }));
          dispatch(AppActions.deviceCategory('WATCH'));
          // The spread keeps the device's other fields as they were read from the store.
          dispatch(AppActions.device.update({ ...device, isConnect: !device.isConnect }));
        }}
      />
      <View style={{ height: screenStyles.height - 110 }}>
        <Settings />
      </View>
    </>
  );
}

export const show: Show = { title: 'Side tabs', Page };
