/*
 * Fills both contexts of the safe area library by hand, so that its hooks further down read what
 * the page answers. The side insets are always 0.
 */
import type { PropsWithChildren } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ask } from '../page';

/** The edges of the simulated phone's screen, which the browser knows nothing of. */
export function SafeArea({ children }: PropsWithChildren) {
  // A resized window renders this again, which also asks for the insets anew.
  const { width, height } = useWindowDimensions();
  const { top, bottom } = ask<{ top: number; bottom: number }>('host', 'insets');
  return (
    <SafeAreaFrameContext.Provider value={{ x: 0, y: 0, width, height }}>
      <SafeAreaInsetsContext.Provider value={{ top, bottom, left: 0, right: 0 }}>
        {children}
      </SafeAreaInsetsContext.Provider>
    </SafeAreaFrameContext.Provider>
  );
}
