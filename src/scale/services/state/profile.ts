import { inSession } from '@/app/store/inSession';
import { isLacking } from '@/app/store/lacks';
import { latest } from '@/app/store/latest';
import { getTarvelExtraProfile } from '../client';
import { bodyOf, type ScaleExtraProfile } from '../records';
import { storeTarvelExtraProfile } from './writers';

type Told = Partial<ScaleExtraProfile>;

const take = (ask: (accountId: string) => Promise<Told | undefined>) =>
  inSession((dispatch, getState) =>
    latest(
      'the profile of the scale',
      () => ask(getState().account.account_id),
      (told) => dispatch(storeTarvelExtraProfile(told)),
    ),
  );

/** Answers the scale's profile of the person, when it could be read. What a sign-up entered counts until it was sent. */
export const getExtraProfileAction = () =>
  take(async (id) => {
    const told = bodyOf(await getTarvelExtraProfile(id));
    return isLacking('scaleProfile') ? undefined : told;
  });

/** Takes what the service has accepted just now. What was asked before knows nothing of that, and isn't taken. */
export const acceptedByService = (change: Told) => take(async () => change);
