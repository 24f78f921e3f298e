/*
 * Fetches otaUrl from the service and puts it in the store; a missing or empty one throws before
 * anything is stored.
 */
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import { getOtaUrl } from '../client';
import { bodyOf } from '../records';

// What the pages before a registration read.

export const getOtaUrlAction = () =>
  inSession(async (dispatch) => {
    const otaUrl = bodyOf(await getOtaUrl())?.otaUrl;
    if (!otaUrl) throw new Error('Not found');
    dispatch(AppActions.otaUrl({ otaUrl }));
  });
