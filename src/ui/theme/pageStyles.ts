import { StyleSheet } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { hostInfo, hostOS } from '@/platform/host';
import { mixin } from './mixin';
import { themes } from './themes';

/** The app draws under Android's status bar; iOS pages keep clear of it through their safe area. */
const offset = hostOS() === 'android' ? hostInfo().statusBarHeight : 0;
const hasNotch = (initialWindowMetrics?.insets.top ?? 0) > 20;

export const SafeAreaStyles = { marginTop: offset };

// An agreed name without a caller here.
export const customSafeAreaStyles = {
  ...SafeAreaStyles,
  absoluteTop: hostOS() === 'ios' ? offset + (hasNotch ? 40 : 20) : offset,
};

/** Fills its parent, with the children in the middle of the main axis. */
export const containerStyles = {
  flex: 1,
  backgroundColor: themes.color.pageBackgroundColor,
  alignItems: 'stretch',
  justifyContent: 'center',
} as const;

export const containerCenterStyles = { ...containerStyles, alignItems: 'center' } as const;

// An agreed name without a caller here.
export const BaseContainerStyles = { ...containerCenterStyles, ...SafeAreaStyles };

const { middle } = themes.fontSize;
const titleNoBorder = {
  ...mixin.boldFont(middle, themes.color.normalTextColor, 1),
  lineHeight: mixin.line(middle, middle + 2),
  textAlign: 'center',
} as const;

export const textStyles = StyleSheet.create({
  title: { ...titleNoBorder, marginTop: 20, marginBottom: 10 },
  titleNoBorder,
});
