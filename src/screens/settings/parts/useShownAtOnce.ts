import { useState, useSyncExternalStore } from 'react';
import { shownAtOnce } from '@/app/store/shownAtOnce';
import { watched } from '@/app/utils/watched';

/** What a page alone shows of a device's or the phone's settings, with the way to read and change it. */
export function useShownAtOnce<Value>(start: Value) {
  const [{ shown, holder }] = useState(() => {
    const value = watched(start);
    return { shown: value, holder: shownAtOnce(value) };
  });
  return [useSyncExternalStore(shown.watch, shown.get), holder] as const;
}
