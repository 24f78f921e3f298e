import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** A view's size, and the `onLayout` that tells it. A page that is hidden keeps the size it had. */
export function useSize() {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height >= 1) setSize({ width: layout.width, height: layout.height });
  };
  return [size, onLayout] as const;
}
