import { AppConstants } from '@/app/config/AppConstants';
import { appEvents, type ServerRegistrationEvents } from '@/app/events/appEvents';
import { inSession } from '@/app/store/inSession';
import { isInChina } from '@/app/store/region';
import type { RootState } from '@/app/store/types/RootState';
import type { ScaleDeviceInfo, ScaleRoleInfo, TarvelState } from '@/app/store/types/tarvel';
import { convertWeightUnit } from '@/app/utils/units/systems';
import { getCityByBaidu, getCityByGoogle } from '@/services/places/cityNames';
import { getLongitudeAndLatitude } from '@/services/places/position';
import {
  getToDeletedUserList,
  joinTarvel,
  pairTarvel,
  retrieveUserKey,
  updateUserIndex,
} from '../client';
import type { FoundScale } from '../link/contract';
import { bodyOf, type ScaleLocation } from '../records';

// The service's part of a set-up. It stores nothing: the current scale stays that until the new one knows the person.
// Each step can be told whether it is still wanted: one that isn't sends and tells nothing more.

/** What the service has given for a registration on the scale. */
export interface Admission {
  scale: ScaleDeviceInfo;
  scaleRoleInfo: ScaleRoleInfo;
}

/** Whether the person is the master of the scale that is being set up, or whose network is being changed. */
export const isMasterHere = ({ userInfo, wifiInfo }: TarvelState): boolean =>
  wifiInfo.isModify ? userInfo.isAdmin === true : userInfo.chosenRole === 'master';

type IsWanted = () => boolean;
const always = () => true;

const tell = (step: ServerRegistrationEvents) => (): undefined => {
  appEvents.emit('ScaleServerRegistrationEvent', step);
};

const accountOf = (getState: () => RootState) => getState().account.account_id;

async function whereThePhoneIs(): Promise<ScaleLocation> {
  const { latitude, longitude } = (await getLongitudeAndLatitude()).coords;
  const city = (await isInChina())
    ? await getCityByBaidu(latitude, longitude)
    : await getCityByGoogle(latitude, longitude, AppConstants.locale());
  return { city, latitude, longitude };
}

/** Reads the person's keys for the scale. */
export const retrieveUserInfoForTarvelAction = (
  scale: ScaleDeviceInfo,
  isWanted: IsWanted = always,
) =>
  inSession(async (dispatch, getState): Promise<Admission | undefined> => {
    dispatch(tell('GetScaleUserKeyAndSecretKeyEvent'));
    const answer = await retrieveUserKey(accountOf(getState), scale.macAddress);
    if (!isWanted()) return undefined;
    if (answer.code === 204) dispatch(tell('NoAssociatedDeviceEvent'));
    if (answer.code === 404) dispatch(tell('MacAddressNotFoundEvent'));
    const scaleRoleInfo = bodyOf(answer);
    return scaleRoleInfo && { scale, scaleRoleInfo };
  });

/** Makes the person the scale's master. */
export const pairTarvelAction = (
  { name, mac }: Pick<FoundScale, 'name' | 'mac'>,
  isWanted: IsWanted = always,
) =>
  inSession(async (dispatch, getState) => {
    dispatch(tell('PairScaleEvent'));
    const accountId = accountOf(getState);
    const weightUnit = convertWeightUnit(getState().local.unit);
    const place = await whereThePhoneIs().catch(() => undefined);
    if (!place || !isWanted()) return undefined;
    const timezone = AppConstants.timeZone();
    const pairing = { deviceName: name, macAddress: mac, weightUnit, ...place, timezone } as const;
    const scale = bodyOf(await pairTarvel(accountId, pairing));
    if (!isWanted()) return undefined;
    if (!scale) return dispatch(tell('PairScaleFailedEvent'));
    const serial = scale.serialNumber?.includes(':') && { serialNumber: '' };
    const admitted = { macAddress: mac, ...scale, ...serial };
    return dispatch(retrieveUserInfoForTarvelAction(admitted, isWanted));
  });

/** Makes the person a member of the scale. */
export const joinTarvelAction = ({ mac }: Pick<FoundScale, 'mac'>, isWanted: IsWanted = always) =>
  inSession(async (dispatch, getState) => {
    dispatch(tell('JoinScaleEvent'));
    const answer = await joinTarvel(accountOf(getState), { macAddress: mac });
    const scale = bodyOf(answer);
    if (!isWanted()) return undefined;
    if (!scale)
      return dispatch(
        tell(answer.code === 404 ? 'JoinScaleNotFoundEvent' : 'JoinScaleFailedEvent'),
      );
    return dispatch(retrieveUserInfoForTarvelAction({ macAddress: mac, ...scale }, isWanted));
  });

/** Whom the scale is to drop at the registration, in the service's own form. */
export const getToDeletedUsersAction = ({ mac }: Pick<FoundScale, 'mac'>) =>
  inSession(async (_, getState) => {
    const users = bodyOf(await getToDeletedUserList(accountOf(getState), mac))?.users;
    if (!Array.isArray(users)) throw new Error('Not found');
    return users;
  });

/** Tells the service which slot the scale gave; answers whether it took that. */
export const updateUserIndexToServer = ({ mac }: Pick<FoundScale, 'mac'>, userIndex: number) =>
  inSession(
    async (_, getState) =>
      (await updateUserIndex(accountOf(getState), mac, userIndex)).code === 204,
  );
