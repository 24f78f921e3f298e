import { useEffect, useState } from 'react';

const USUAL = 30_000;

/** Whether the wait takes longer than usual. A watch that stays silent would have people wait for ever. */
export function useDrawnOut(isWaiting: boolean): boolean {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), USUAL);
    return () => clearTimeout(timer);
  }, []);
  return isLate && isWaiting;
}
