import { Keyboard } from 'react-native';
import { hostOS } from './host';

export const dismissKeyboard = (): void => Keyboard.dismiss();

/** On a phone a field keeps its presses to itself: whatever the page around it hears of went beside. */
export const isInField = (_press: { target: unknown }): boolean => false;

/** How high the on-screen keyboard stands right now. */
export const keyboardHeight = (): number => Keyboard.metrics()?.height ?? 0;

/**
 * How much a keyboard of that height covers from the phone's lower edge. Android counts from above its home bar, and gives
 * a floating keyboard less than no height.
 */
export const coveredBy = (keyboard: number, homeBar: number): number =>
  keyboard !== 0 && hostOS() === 'android' ? keyboard + homeBar : keyboard;

/** Hears how high the on-screen keyboard stands: 0 when it is gone. */
export function onKeyboard(listener: (height: number) => void): () => void {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', (event) => listener(event.endCoordinates.height)),
    Keyboard.addListener('keyboardDidHide', () => listener(0)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}
