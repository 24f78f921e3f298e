import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';

/** The reminders' page shows that something runs until the work ends, however it ends. */
export async function reminderLoading<Answer>(work: () => Promise<Answer>): Promise<Answer> {
  stateStore.dispatch(AppActions.reminderLoad(1));
  try {
    return await work();
  } finally {
    stateStore.dispatch(AppActions.reminderLoad(-1));
  }
}
