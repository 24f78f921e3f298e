import { StatusBar as NativeStatusBar } from 'react-native';
import type { StatusBarProps } from '../phonePort';

/** How the phone draws its status bar over the page. The newest one on the screen holds. */
export const StatusBar = ({ barStyle }: StatusBarProps) => (
  <NativeStatusBar animated translucent backgroundColor="transparent" barStyle={barStyle} />
);
