import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { onBackKey } from '@/platform/backKey';

/** While the page is the one in front, the phone's back key does this and nothing else. */
export function useBackKey(press: () => void = () => {}): void {
  const latest = useRef(press);
  useEffect(() => {
    latest.current = press;
  });
  useFocusEffect(
    useCallback(
      () =>
        onBackKey(() => {
          latest.current();
          return true;
        }),
      [],
    ),
  );
}
