import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import type { RequestResult } from '@/app/net/request';
import { inSession } from '@/app/store/inSession';
import { nowLacks } from '@/app/store/lacks';
import type { LocalProfile } from '@/app/store/types/local';
import type { RootState, StoreOperation } from '@/app/store/types/RootState';
import { convertDateFromString } from '@/app/utils/dates/parts';
import { numToFloat } from '@/app/utils/numbers/rounding';
import { ble } from '@/device/ble';
import { changeTarvelUnitIfNeededAction } from '@/scale/services/state/settings';
import { IToast } from '@/ui/overlays/IToast';
import {
  changeGender,
  changeNickName,
  changeProfileCountry,
  changeProfileDateOfBirth,
} from '../client/profileRequests';
import { measuresIn, sendMeasures } from './measures';
import { localProfileAction } from './profileActions';

/** One change of the profile; height and weight are in the app's measurement system. */
export interface ProfileChange {
  gender?: string;
  /** YYYY-MM-DD. */
  dateOfBirth?: string;
  country?: string;
  height?: number;
  weight?: number;
  nickname?: string;
}

type Taken = Partial<LocalProfile> | undefined;

/** What the phone may store: nothing of what the service refused. */
const whenTaken = async (answer: Promise<RequestResult>, taken: Taken): Promise<Taken> =>
  (await answer).code === 204 ? taken : undefined;

async function sendBoth({ height, weight }: ProfileChange, state: RootState): Promise<Taken> {
  const { unit, profile } = state.local;
  const before = measuresIn(unit, profile);
  const after = {
    ...before,
    height: height === undefined ? before.height : numToFloat(height, 1),
    weight: weight === undefined ? before.weight : numToFloat(weight, 1),
  };
  const codes = await sendMeasures(state.account.account_id, after);
  if (codes.includes(204)) {
    // What wasn't taken stays as it was.
    const { heightUnit, weightUnit } = profile;
    if (codes[0] !== 204) Object.assign(after, { height: profile.height, heightUnit });
    if (codes[1] !== 204) Object.assign(after, { weight: profile.weight, weightUnit });
    else if (weight !== undefined)
      GlobalStatusCacheORM.GSCUpdate({ appId: state.account.account_id, key: 'WEIGHT_CORRECTED' });
    return after;
  }
  if (codes.includes(514)) IToast.show('Timeout');
  return undefined;
}

function send(change: ProfileChange, state: RootState): Promise<Taken> {
  const { account_id: id } = state.account;
  const { gender, dateOfBirth, country, nickname } = change;
  if (gender !== undefined) return whenTaken(changeGender(id, { gender }), { gender });
  if (dateOfBirth !== undefined)
    return whenTaken(changeProfileDateOfBirth(id, { dateOfBirth }), {
      dateOfBirth: convertDateFromString(dateOfBirth),
    });
  if (country !== undefined) return whenTaken(changeProfileCountry(id, { country }), { country });
  if (nickname !== undefined)
    return whenTaken(changeNickName(id, { nickname }), { nickName: nickname });
  return sendBoth(change, state);
}

/** Changes one value of the profile: at the service, then on this phone, the watch and the scale. */
export const updateProfile = (change: ProfileChange): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const taken = await send(change, getState());
    if (taken) dispatch(localProfileAction(taken));
    const { unit, profile } = getState().local;
    // The system that was chosen with the value holds all the same. The service is told once the profile was read again:
    // it may have taken the value though its answer was lost.
    const isMeasure = change.height !== undefined || change.weight !== undefined;
    const { height, heightUnit, weight, weightUnit } = profile;
    if (isMeasure && ((height && heightUnit !== unit) || (weight && weightUnit !== unit)))
      dispatch(nowLacks('unit'));
    if (!taken) return;
    ble.syncPersonalInfoToWatch().catch(() => {});
    if (taken.weightUnit) await dispatch(changeTarvelUnitIfNeededAction(unit));
  });
