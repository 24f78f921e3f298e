import { credentials } from '@/app/store/credentials';
import { SessionOver } from '@/app/store/signedIn';
import type { AppDispatch, StateReader, StoreOperation } from '@/app/store/types/RootState';

/**
 * Work for the person who is signed in when it starts. Once that session is over, it stops where it next reads or changes
 * the store, so that nothing meant for one account reaches another; its answer is then nothing. The operations that it
 * dispatches stop with it: one that ends the session itself does so last.
 */
export const inSession =
  <Answer>(work: StoreOperation<Promise<Answer>>): StoreOperation<Promise<Answer | undefined>> =>
  async (dispatch, getState) => {
    const { session } = credentials;
    const check = () => {
      if (session !== credentials.session) throw new SessionOver();
    };
    const read: StateReader = () => {
      check();
      return getState();
    };
    const run = ((action: Parameters<AppDispatch>[0]) => {
      check();
      return typeof action === 'function'
        ? (action as StoreOperation<unknown>)(run, read)
        : dispatch(action);
    }) as AppDispatch;
    try {
      return await work(run, read);
    } catch (failure) {
      if (failure instanceof SessionOver) return undefined;
      throw failure;
    }
  };
