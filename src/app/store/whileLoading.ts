import { AppActions } from './actions/AppActions';
import { stateStore } from './stateStore';

/** A device may never answer, and the app is then to be used all the same. */
export const LONGEST_MS = 60_000;

/** Blocks the screen until the work has ended, however it does, but for a minute at most. */
export async function whileLoading<Answer>(work: () => Answer | Promise<Answer>): Promise<Answer> {
  let isBlocked = true;
  const release = () => {
    if (isBlocked) stateStore.dispatch(AppActions.loading(-1));
    isBlocked = false;
  };
  stateStore.dispatch(AppActions.loading(1));
  const patience = setTimeout(release, LONGEST_MS);
  try {
    return await work();
  } finally {
    clearTimeout(patience);
    release();
  }
}
