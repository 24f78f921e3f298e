import { inSession } from '@/app/store/inSession';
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

/** Answers the scale's profile of the person, when it could be read. */
export const getExtraProfileAction = () => take((id) => getTarvelExtraProfile(id).then(bodyOf));

/** Takes what the service has accepted just now. What was asked before knows nothing of that, and isn't taken. */
export const acceptedByService = (change: Told) => take(async () => change);
