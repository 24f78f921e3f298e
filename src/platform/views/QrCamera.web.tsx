/*
 * Asks the page to look for `product` while the view is mounted, hands each text it sends to
 * `onRead`, and draws only a plain surface.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { call, listen } from '../page';
import type { QrCameraProps } from './QrCameraProps';

/** What is held before the simulated phone's camera, the page around it decides. */
export function QrCamera({ product, onRead }: QrCameraProps) {
  // The listener reads the callback from here, so a new `onRead` at each render doesn't stop and
  // restart the look.
  const latest = useRef(onRead);
  useEffect(() => {
    latest.current = onRead;
  });
  useEffect(() => {
    const look = (on: boolean) => void call('Camera', 'look', on, product).catch(() => {});
    const stop = listen<string>('Camera', 'code', (text) => latest.current(text));
    look(true);
    return () => {
      stop();
      look(false);
    };
  }, [product]);
  return <View style={[StyleSheet.absoluteFill, { backgroundColor: '#3b4048' }]} />;
}
