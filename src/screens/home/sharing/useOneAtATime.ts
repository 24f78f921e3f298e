import { useRef } from 'react';

/** Taking a picture takes a moment, in which a second press would share it twice. */
export function useOneAtATime(): (work: () => Promise<void>) => void {
  const isBusy = useRef(false);
  return (work) => {
    if (isBusy.current) return;
    isBusy.current = true;
    void work().finally(() => (isBusy.current = false));
  };
}
