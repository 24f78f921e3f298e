import { useEffect, useLayoutEffect, useRef, type PropsWithChildren } from 'react';
import { layers } from './layers';

/** Draws its children above all screens for as long as it is drawn itself. */
export function Layer({ children }: PropsWithChildren) {
  const key = useRef(0);
  useLayoutEffect(() => {
    if (key.current) layers.replace(key.current, children);
    else key.current = layers.add(children);
  }, [children]);
  useEffect(
    () => () => {
      layers.remove(key.current);
      key.current = 0;
    },
    [],
  );
  return null;
}
