import type { UnknownAction } from '@reduxjs/toolkit';
import { appEvents } from '@/app/events/appEvents';
import { noop } from '@/app/utils/wrappers/noop';
import { AppActions } from './actions/AppActions';
import { stateStore } from './stateStore';

type Work<Answer> = () => Answer | Promise<Answer>;

/** A device may never answer, and the app is then to be used all the same. */
const LONGEST_MS = 60_000;

/** Holds something while the work runs, but not for too long, nor without the session or the device that it needs. */
export async function holdDuring<Answer>(
  work: Work<Answer>,
  /** Answers how to let go. */
  hold: () => () => void,
  { longest = LONGEST_MS, needsDevice = true }: { longest?: number; needsDevice?: boolean } = {},
): Promise<Answer> {
  let letGo = hold();
  const end = () => {
    clearTimeout(patience);
    for (const stop of listening) stop();
    letGo();
    letGo = noop;
  };
  const patience = setTimeout(end, longest);
  const listening = [appEvents.listen('signedOut', end)];
  if (needsDevice) listening.push(appEvents.listen('deviceLost', end));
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
export function whileLoading<Answer>(
  work: Work<Answer>,
  { counter = AppActions.loading, longest }: Loading = {},
): Promise<Answer> {
  const hold = () => {
    stateStore.dispatch(counter(1));
    return () => void stateStore.dispatch(counter(-1));
  };
  return holdDuring(work, hold, { longest });
}
