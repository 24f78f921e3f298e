import { useEffect, useLayoutEffect, useRef, type PropsWithChildren } from 'react';
import { layers } from './layers';

interface LayerProps {
  /** False while it fades away. */
  open: boolean;
}

/** Draws its children above all screens for as long as it is drawn itself. */
export function Layer({ open, children }: PropsWithChildren<LayerProps>) {
  const key = useRef(0);
  useLayoutEffect(() => {
    if (key.current) layers.replace(key.current, children, open);
    else key.current = layers.add(children, open);
  }, [children, open]);
  useEffect(
    () => () => {
      layers.remove(key.current);
      key.current = 0;
    },
    [],
  );
  return null;
}
