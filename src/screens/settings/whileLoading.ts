import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';

/** Blocks the screen until the work has ended, however it does. */
export async function whileLoading<Answer>(work: () => Promise<Answer>): Promise<Answer> {
  stateStore.dispatch(AppActions.loading(1));
  try {
    return await work();
  } finally {
    stateStore.dispatch(AppActions.loading(-1));
  }
}
