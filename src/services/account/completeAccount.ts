import { AppActions } from '@/app/store/actions/AppActions';
import { credentials } from '@/app/store/credentials';
import { inSession } from '@/app/store/inSession';
import { madeGood } from '@/app/store/lacks';
import type { Lack } from '@/app/store/types/account';
import type { RootState, StoreOperation } from '@/app/store/types/RootState';
import { watched } from '@/app/utils/watched';
import { onNetwork } from '@/platform/network';
import { takeGoals } from '@/sync/goals/takeGoals';
import { readProducts } from '../pairing/getDeviceTypeList';
import { settleRegistrations } from '../pairing/settleRegistrations';
import { storageServerDeviceAction } from '../pairing/storageServerDeviceAction';
import { sendScaleProfile } from './profile/sendScaleProfile';
import { updateLocalProfiles } from './profile/updateLocalProfiles';
import { uploadPicture } from './profile/uploadPicture';
import { fetchAccountDataAction, fetchAccountIdentityAction } from './signIn/accountIdentity';
import { continueSignUp } from './signIn/continueSignUp';
import { restoreSettings } from './signIn/restoreSettings';

const sendPicture = () =>
  inSession(async (dispatch, getState) => {
    const { account_id, picture } = getState().account;
    const avatar = await uploadPicture(account_id, picture ?? null);
    if (avatar === undefined) return false;
    if (avatar) dispatch(AppActions.localProfile({ avatar }));
    dispatch(AppActions.account({ picture: null }));
    return true;
  });

/** Each answers whether nothing of it is lacking any more. */
const remedies = {
  identity: fetchAccountIdentityAction,
  settings: restoreSettings,
  links: fetchAccountDataAction,
  profile: updateLocalProfiles,
  picture: sendPicture,
  scaleProfile: sendScaleProfile,
  registrations: settleRegistrations,
  products: readProducts,
  devices: storageServerDeviceAction,
  goals: takeGoals,
} satisfies Partial<Record<Lack, () => StoreOperation<Promise<boolean | undefined>>>>;

/** What a sign-up still asks for, only the person can tell. */
const isIncomplete = ({ account }: RootState): boolean =>
  account.status === 'authorized' && account.lacks.some((lack) => lack !== 'signUp');

/** Tries each thing that is lacking once. What needs another comes after it. */
const tryAll = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const lacks = (lack: Lack) => getState().account.lacks.includes(lack);
    const get = (...wanted: (keyof typeof remedies)[]) =>
      Promise.all(
        wanted.filter(lacks).map(async (lack) => {
          if (await dispatch(remedies[lack]()).catch(() => false)) dispatch(madeGood(lack));
        }),
      );
    const asksForProfile = () => lacks('signUp') && lacks('firstPage');

    await get('identity');
    if (lacks('identity')) return;
    await get('settings');
    if (asksForProfile()) dispatch(continueSignUp());
    await get('links', 'profile', 'picture', 'scaleProfile', 'products', 'registrations');
    if (asksForProfile()) dispatch(continueSignUp());
    await get('devices', 'goals');
  });

const SOON = 2000;
const AT_THE_LATEST = 300_000;

/** Until the phone finds a network again, but for so many ms at most. */
const nextChance = (ms: number): Promise<void> =>
  new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      stop();
      resolve();
    };
    const timer = setTimeout(end, ms);
    const stop = onNetwork((isThere) => isThere && end());
  });

/** The session in which something is tried again and again. */
const waitsIn = watched<number | undefined>(undefined);

/** Whether something of the account is lacking that couldn't be had yet. */
export const accountWaits = {
  watch: waitsIn.watch,
  get: (): boolean => waitsIn.get() === credentials.session,
};

const repeat = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const { session } = credentials;
    if (accountWaits.get()) return;
    waitsIn.set(session);
    try {
      for (let wait = SOON; isIncomplete(getState()); wait = Math.min(2 * wait, AT_THE_LATEST)) {
        await nextChance(wait);
        await dispatch(tryAll());
      }
    } finally {
      if (waitsIn.get() === session) waitsIn.set(undefined);
    }
  });

/**
 * Brings onto the phone what it lacks of the account, and to the service what that lacks of a sign-up or a pairing. Ends
 * when each was tried once, and tries on until nothing is lacking: now and then, and when the phone finds a network.
 */
export const completeAccount = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    if (isIncomplete(getState())) await dispatch(tryAll());
    if (isIncomplete(getState())) dispatch(repeat()).catch(() => {});
  });
