import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { WatchSettings } from '@/app/store/types/cache';
import type { RootState } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';

/** A setting as the watch last told or took it. The watch is read when the page opens. */
export function useWatchSetting<Name extends keyof WatchSettings>(
  name: Name,
  read: () => Promise<unknown>,
): WatchSettings[Name] {
  useEffect(() => void read(), [read]);
  return useSelector((state: RootState) => state.cache.settings[name]);
}

/** What the connected model offers; `meanwhile` until it has answered, and when it doesn't. */
export function useOffered<Answer>(
  ask: () => Promise<Answer | undefined>,
  meanwhile: NoInfer<Answer>,
): Answer {
  const [answer, setAnswer] = useState<Answer>();
  useEffect(() => void ask().then(setAnswer, noop), [ask]);
  return answer ?? meanwhile;
}
