import type { Verdict } from '@/app/net/verdict';
import { AppActions } from '@/app/store/actions/AppActions';
import { credentials } from '@/app/store/credentials';
import { inSession } from '@/app/store/inSession';
import { madeGood } from '@/app/store/lacks';
import { stateStore } from '@/app/store/stateStore';
import type { Lack } from '@/app/store/types/account';
import type { RootState, StoreOperation } from '@/app/store/types/RootState';
import { watched } from '@/app/utils/watched';
import { noop } from '@/app/utils/wrappers/noop';
import { onNetwork } from '@/platform/network';
import { syncChosenGoals } from '@/sync/goals/submitGoals';
import { takeGoals } from '@/sync/goals/takeGoals';
import { readProducts } from '../pairing/getDeviceTypeList';
import { settleRegistrations } from '../pairing/settleRegistrations';
import { storageServerDeviceAction } from '../pairing/storageServerDeviceAction';
import { updateProfileUnit } from './profile/measures';
import { sendScaleProfile } from './profile/sendScaleProfile';
import { updateLocalProfiles } from './profile/updateLocalProfiles';
import { uploadPicture } from './profile/uploadPicture';
import { fetchAccountDataAction, fetchAccountIdentityAction } from './signIn/accountIdentity';
import { continueSignUp } from './signIn/continueSignUp';
import { restoreSettings } from './signIn/restoreSettings';

const sendPicture = (): StoreOperation<Promise<Verdict | undefined>> =>
  inSession(async (dispatch, getState) => {
    const { account_id, picture } = getState().account;
    const avatar = await uploadPicture(account_id, picture ?? null);
    // Another one was chosen while it was on its way.
    if (avatar === undefined || picture !== getState().account.picture) return 'later';
    if (avatar) dispatch(AppActions.localProfile({ avatar }));
    dispatch(AppActions.account({ picture: null }));
    return 'done';
  });

/** Tells the system that was chosen while the service was out of reach, with the measures that it has by now. */
const sendUnit = (): StoreOperation<Promise<Verdict | undefined>> =>
  inSession(async (dispatch, getState) => {
    if (getState().account.lacks.includes('profile')) return undefined;
    const told = await dispatch(updateLocalProfiles());
    if (told !== 'done') return told;
    await dispatch(updateProfileUnit(getState().local.unit, false));
    return getState().account.lacks.includes('unit') ? 'later' : 'done';
  });

/** Each answers what became of it, or nothing while it has to wait for another. */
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
  unit: sendUnit,
} satisfies Partial<Record<Lack, () => StoreOperation<Promise<Verdict | undefined>>>>;

type Curable = keyof typeof remedies;

/** What became of the last attempt at what is still lacking. */
const verdicts = new Map<Lack, Verdict | undefined>();

/** Of two attempts at the same thing, the older could reach the service last. */
const attempts = new Map<string, Promise<void>>();

function inTurn(name: string, attempt: () => Promise<void>): Promise<void> {
  const turn = (attempts.get(name) ?? Promise.resolve()).catch(noop).then(attempt);
  attempts.set(name, turn);
  return turn;
}

/** Whether another attempt is worth it. What was refused is left until the next start, or until the person does more. */
const isIncomplete = ({ account }: RootState): boolean =>
  account.lacks.some(
    (lack) => lack in remedies && (!verdicts.has(lack) || verdicts.get(lack) === 'later'),
  );

/** Tries each thing that is lacking once. What needs another comes after it. */
const tryAll = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const { session } = credentials;
    const lacks = (lack: Lack) => getState().account.lacks.includes(lack);
    const attempt = async (lack: Curable) => {
      if (!lacks(lack) || verdicts.get(lack) === 'refused') return;
      const verdict = await dispatch(remedies[lack]()).catch(() => 'later' as const);
      if (verdict === 'done') dispatch(madeGood(lack));
      if (lacks(lack)) verdicts.set(lack, verdict);
      else verdicts.delete(lack);
    };
    const get = (...wanted: Curable[]) =>
      Promise.all(wanted.map((lack) => inTurn(`${session} ${lack}`, () => attempt(lack))));
    const asksForProfile = () => lacks('signUp') && lacks('firstPage');

    await get('identity');
    if (lacks('identity')) return;
    await get('settings');
    if (asksForProfile()) dispatch(continueSignUp());
    await get('links', 'profile', 'picture', 'scaleProfile', 'products', 'registrations');
    if (asksForProfile()) dispatch(continueSignUp());
    await get('devices', 'goals', 'unit');
    if (!lacks('goals')) await syncChosenGoals();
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

let stopListening = noop;

/** What is set from now on without a network is told once there is one: later it would replace what another phone set. */
function tellWhenBack(): void {
  stopListening();
  stopListening = onNetwork((isThere) => {
    if (isThere && !accountWaits.get()) stateStore.dispatch(completeAccount()).catch(noop);
  });
}

/**
 * Brings onto the phone what it lacks of the account, and to the service what that lacks of a sign-up or a pairing. Ends
 * when each was tried once, and tries on until nothing more can be had: now and then, and when the phone finds a network.
 */
export const completeAccount = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    if (getState().account.status !== 'authorized') return;
    tellWhenBack();
    verdicts.clear();
    await dispatch(tryAll());
    if (isIncomplete(getState())) dispatch(repeat()).catch(() => {});
  });
