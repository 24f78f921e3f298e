import { useCallback, useEffect, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { WatchSettings } from '@/app/store/types/cache';
import type { RootState } from '@/app/store/types/RootState';
import { whileLoading } from '@/app/store/whileLoading';
import { noop } from '@/app/utils/wrappers/noop';
import { useOneAtATime } from '@/screens/shared/useOneAtATime';

/**
 * What a watch holds, as it last told or took it. A page changes nothing that the watch hasn't told: it is read when the
 * page opens, and anew before each change, which therefore leaves alone what was set on the watch meanwhile.
 */
export function useFromWatch<Value>(
  select: (state: RootState) => Value,
  /** Answers whether the watch told. */
  read: () => Promise<unknown>,
) {
  const store = useStore<RootState>();
  const oneAtATime = useOneAtATime('watch');
  const isKnown = useRef(false);
  const ask = useCallback(async () => {
    isKnown.current = Boolean(await read());
    return isKnown.current;
  }, [read]);
  useEffect(() => void ask(), [ask]);

  return {
    held: useSelector(select),
    /** For popups, which start from what the watch holds. */
    mayOpen: async () => isKnown.current || ask(),
    change: (send: (held: Value) => unknown) =>
      oneAtATime(() =>
        whileLoading(async () => {
          if (await ask()) await send(select(store.getState()));
        }),
      ),
  };
}

export function useWatchSetting<Name extends keyof WatchSettings>(
  name: Name,
  read: () => Promise<unknown>,
) {
  return useFromWatch(({ cache }) => cache.settings[name], read);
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
