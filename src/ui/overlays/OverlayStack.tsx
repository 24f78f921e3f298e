import { useLayoutEffect, type PropsWithChildren, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { appEvents } from '@/app/events/appEvents';
import { onBackKey } from '@/platform/backKey';
import { layers } from './layers';
import { useAppearing } from './useAppearing';

const stack: number[] = [];

function take(key: number | undefined): void {
  if (key === undefined) return;
  const place = stack.indexOf(key);
  if (place >= 0) stack.splice(place, 1);
  layers.remove(key);
}

appEvents.listen('signedOut', () => [...stack].forEach(take));

/** A layer that was shown; it can be taken off whatever has been laid over it since. */
export interface ShownOverlay {
  hide: () => void;
  /** False once it is off, whoever took it. */
  isShown: () => boolean;
}

/** Elements laid over all screens, and taken off newest first. */
export const OverlayStack = {
  show(element: ReactNode): ShownOverlay {
    const key = layers.add(<Overlay>{element}</Overlay>);
    stack.push(key);
    return { hide: () => take(key), isShown: () => stack.includes(key) };
  },

  hide: (): void => take(stack.at(-1)),
};

/** The screens below wait: the back key doesn't reach them. What the layer holds may listen, and hears it first. */
function Overlay({ children }: PropsWithChildren) {
  useLayoutEffect(() => onBackKey(() => true), []);
  const { value } = useAppearing(true, 120);
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity: value }]}>{children}</Animated.View>
  );
}
