import { inSession } from '@/app/store/inSession';
import type { AppDispatch, RootState, StoreOperation } from '@/app/store/types/RootState';

class NoLongerCurrent extends Error {}

export const currentMac = (state: RootState): string | undefined =>
  state.iot.tarvel.deviceInfo.macAddress;

interface Subject {
  accountId: string;
  mac: string | undefined;
}

/**
 * Work about one scale, the current one unless another is named. It stops at its next dispatch once that scale is no
 * longer current or the session is over, so that a late answer never lands on another scale; it then answers nothing.
 */
export const aboutScale = <Answer>(
  work: (dispatch: AppDispatch, subject: Subject, getState: () => RootState) => Promise<Answer>,
  named?: Partial<Subject>,
): StoreOperation<Promise<Answer | undefined>> =>
  inSession(async (dispatch, getState) => {
    const subject = {
      accountId: getState().account.account_id,
      mac: currentMac(getState()),
      ...named,
    };
    const whileCurrent = ((action: Parameters<AppDispatch>[0]) => {
      if (currentMac(getState()) !== subject.mac) throw new NoLongerCurrent();
      return dispatch(action);
    }) as AppDispatch;
    try {
      return await work(whileCurrent, subject, getState);
    } catch (failure) {
      if (failure instanceof NoLongerCurrent) return undefined;
      throw failure;
    }
  });
