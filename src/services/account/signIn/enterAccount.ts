import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { whileLoading } from '@/app/store/whileLoading';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';
import { receivePushMessages } from '../pushMessaging';

/** Brings the account of a session that has just begun onto the phone, with the screen covered, and tells what waits. */
export const enterAccount = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch) => {
    const { accountWaits } = await whileLoading(async () => {
      // The first screen of someone without an account doesn't wait for its code.
      const completion = await import('../completeAccount');
      await dispatch(completion.completeAccount());
      return completion;
    });
    if (accountWaits.get()) Toast.show(i18n.t('outLineAlert'));
    dispatch(receivePushMessages()).catch(() => {});
  });
