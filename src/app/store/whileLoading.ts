import type { UnknownAction } from '@reduxjs/toolkit';
import { appEvents } from '@/app/events/appEvents';
import { noop } from '@/app/utils/wrappers/noop';
import { AppActions } from './actions/AppActions';
import { stateStore } from './stateStore';

type Work<Answer> = () => Answer | Promise<Answer>;

/** A device may never answer, and the app is then to be used all the same. */
const LONGEST_MS = 60_000;

/** Holds something while the work runs, but no longer than that, nor once the device in use is lost or the session over. */
export async function holdDuring<Answer>(
  work: Work<Answer>,
  /** Answers how to let go. */
  hold: () => () => void,
  longest = LONGEST_MS,
): Promise<Answer> {
  let letGo = hold();
  const end = () => {
    clearTimeout(patience);
    for (const stop of listening) stop();
    letGo();
    letGo = noop;
  };
  const patience = setTimeout(end, longest);
  const listening = (['deviceLost', 'signedOut'] as const).map((event) =>
    appEvents.listen(event, end),
  );
  try {
    return await work();
  } finally {
    end();
  }
}

interface Loading {
  /** What shows that something runs: unless told otherwise, the layer that covers the app. */
  counter?: (count: number) => UnknownAction;
  longest?: number;
}

/** Blocks the screen until the work has ended, however it does, or is given up. */
export const whileLoading = <Answer>(
  work: Work<Answer>,
  { counter = AppActions.loading, longest }: Loading = {},
): Promise<Answer> => {
  const hold = () => {
    stateStore.dispatch(counter(1));
    return () => void stateStore.dispatch(counter(-1));
  };
  return holdDuring(work, hold, longest);
};
