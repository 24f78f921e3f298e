import { createSideTabNavigator, mixin } from '@/ui';
import { Device } from './Device';

const { zoom } = mixin;

/** All that can be set for the person, the app and the device in use. */
export const Settings = createSideTabNavigator(
  { Device },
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
