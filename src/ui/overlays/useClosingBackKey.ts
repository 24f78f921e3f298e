import { useEffect } from 'react';
import { onBackKey } from '@/platform/backKey';

/** For what lies over the pages: while it is shown, the phone's back key closes it and does nothing else. */
export function useClosingBackKey(close: () => void): void {
  useEffect(
    () =>
      onBackKey(() => {
        close();
        return true;
      }),
    [close],
  );
}
