import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { whileLoading } from '@/app/store/whileLoading';
import { completeAccount } from '../completeAccount';
import { receivePushMessages } from '../pushMessaging';

/** Brings the account of a session that has just begun onto the phone, with the screen covered. */
export const enterAccount = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch) => {
    await whileLoading(() => dispatch(completeAccount()));
    dispatch(receivePushMessages()).catch(() => {});
  });
