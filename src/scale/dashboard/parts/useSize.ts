import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The size of the view that gets `onLayout`. It keeps its last one while its page is hidden. */
export function useSize() {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const { width, height } = layout;
    if (height > 0 && (width !== size.width || height !== size.height)) setSize({ width, height });
  };
  return { ...size, onLayout };
}
