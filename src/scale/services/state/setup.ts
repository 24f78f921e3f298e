import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import { getOtaUrl, getTarvelExtraProfile } from '../client';
import { bodyOf } from '../records';
import { storeTarvelExtraProfile } from './writers';

// What the pages before a registration read.

export const getOtaUrlAction = () =>
  inSession(async (dispatch) => {
    const otaUrl = bodyOf(await getOtaUrl())?.otaUrl;
    if (!otaUrl) throw new Error('Not found');
    dispatch(AppActions.otaUrl({ otaUrl }));
  });

export const getExtraProfileAction = () =>
  inSession(async (dispatch, getState) => {
    const profile = bodyOf(await getTarvelExtraProfile(getState().account.account_id));
    if (profile) dispatch(storeTarvelExtraProfile(profile));
  });
