import { useEffect, useState } from 'react';

/** False for the first frame, which is left to what people look at first. */
export function useIsStanding(): boolean {
  const [isStanding, setIsStanding] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsStanding(true));
    return () => clearTimeout(timer);
  }, []);
  return isStanding;
}
