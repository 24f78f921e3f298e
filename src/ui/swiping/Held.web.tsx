import { useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

export interface HeldProps extends ViewProps {
  isHeld: boolean;
}

/** A browser takes the end of a drag for a click on what it began on, unless that is stopped on its way. */
export function Held({ isHeld, ...rest }: HeldProps) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const node = view.current as unknown as HTMLElement | null;
    if (!isHeld || !node) return;
    const stop = (event: Event) => event.stopPropagation();
    node.addEventListener('click', stop, true);
    return () => node.removeEventListener('click', stop, true);
  }, [isHeld]);
  return <View ref={view} {...rest} />;
}
