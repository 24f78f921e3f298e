import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { heights } from '../header/heights';

const above = Object.values(heights).reduce((sum, height) => sum + height, 0);

/** The room for the values before the page is laid out: waiting for that would cost their first frame. */
export function useExpectedSize(): { width: number; height: number } {
  const { width, height } = useSafeAreaFrame();
  const { top } = useSafeAreaInsets();
  const tabBar = useContext(BottomTabBarHeightContext) ?? 0;
  return { width, height: height - top - above - tabBar };
}
