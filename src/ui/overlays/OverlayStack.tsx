import { useEffect, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { onBackKey } from '@/platform/backKey';
import { layers } from './layers';

const stack: number[] = [];

function take(key: number | undefined): void {
  if (key === undefined) return;
  const place = stack.indexOf(key);
  if (place >= 0) stack.splice(place, 1);
  layers.remove(key);
}

/** A layer that was shown; it can be taken off whatever has been laid over it since. */
export interface ShownOverlay {
  hide: () => void;
}

/** Elements laid over all screens, and taken off newest first. */
export const OverlayStack = {
  show(element: ReactNode): ShownOverlay {
    const key = layers.add(<Overlay>{element}</Overlay>);
    stack.push(key);
    return { hide: () => take(key) };
  },

  hide: (): void => take(stack.at(-1)),
};

/** The screens below wait: the back key doesn't reach them. */
function Overlay({ children }: PropsWithChildren) {
  useEffect(() => onBackKey(() => true), []);
  return <View style={StyleSheet.absoluteFill}>{children}</View>;
}
