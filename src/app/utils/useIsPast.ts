import { useEffect, useState } from 'react';

/** Whether the component has stood for so many ms. With 0 it is false for the first frame alone. */
export function useIsPast(ms: number): boolean {
  const [isPast, setIsPast] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsPast(true), ms);
    return () => clearTimeout(timer);
  }, [ms]);
  return isPast;
}
