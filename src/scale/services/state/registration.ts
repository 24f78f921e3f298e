import { AppConstants } from '@/app/config/AppConstants';
import { appEvents, type ServerRegistrationEvents } from '@/app/events/appEvents';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppStorage } from '@/app/store/AppStorage';
import { inSession } from '@/app/store/inSession';
import type { AppDispatch, RootState, StoreOperation } from '@/app/store/types/RootState';
import type { ScaleDeviceInfo } from '@/app/store/types/tarvel';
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
import { aboutScale, currentMac } from './aboutScale';
import { storeTarvelDeviceInfo, storeTarvelUserInfo } from './writers';

// The service's part of a set-up. Each step can be told whether it is still wanted: one that isn't sends, stores and
// tells nothing more.

type IsWanted = () => boolean;
const always = () => true;

const tell = (step: ServerRegistrationEvents) => () =>
  appEvents.emit('ScaleServerRegistrationEvent', step);

const accountOf = (getState: () => RootState) => getState().account.account_id;

async function whereThePhoneIs(): Promise<ScaleLocation> {
  const { latitude, longitude } = (await getLongitudeAndLatitude()).coords;
  const city = (await AppStorage.getStorage())?.inChina
    ? await getCityByBaidu(latitude, longitude)
    : await getCityByGoogle(latitude, longitude, AppConstants.locale());
  return { city, latitude, longitude };
}

/** Nothing of another scale stays, least of all the slot, which is somebody else's here. The chosen role does. */
const makeCurrent =
  (scale: ScaleDeviceInfo): StoreOperation =>
  (dispatch, getState) => {
    if (currentMac(getState()) !== scale.macAddress) {
      dispatch(storeTarvelUserInfo({ scaleRoleInfo: {} }));
      dispatch(AppActions.clearTarvelDeviceInfo({}));
    }
    dispatch(storeTarvelDeviceInfo(scale));
  };

/** Makes the scale current and reads the person's keys for it; answers whether they came. */
export const retrieveUserInfoForTarvelAction = (mac: string, isWanted: IsWanted = always) =>
  inSession(async (dispatch, getState) => {
    dispatch(tell('GetScaleUserKeyAndSecretKeyEvent'));
    dispatch(makeCurrent({ macAddress: mac }));
    const answer = await retrieveUserKey(accountOf(getState), mac);
    if (!isWanted()) return false;
    const scaleRoleInfo = bodyOf(answer);
    if (scaleRoleInfo) dispatch(storeTarvelUserInfo({ scaleRoleInfo }));
    if (answer.code === 204) dispatch(tell('NoAssociatedDeviceEvent'));
    if (answer.code === 404) dispatch(tell('MacAddressNotFoundEvent'));
    return Boolean(scaleRoleInfo);
  });

function takeOn(dispatch: AppDispatch, scale: ScaleDeviceInfo, mac: string, isWanted: IsWanted) {
  const { macAddress = mac } = scale;
  dispatch(makeCurrent({ ...scale, macAddress }));
  return dispatch(retrieveUserInfoForTarvelAction(macAddress, isWanted));
}

/** Makes the person the scale's master; answers whether their keys came. */
export const pairTarvelAction = (
  { name, mac }: Pick<FoundScale, 'name' | 'mac'>,
  isWanted: IsWanted = always,
) =>
  inSession(async (dispatch, getState) => {
    dispatch(tell('PairScaleEvent'));
    const accountId = accountOf(getState);
    const weightUnit = convertWeightUnit(getState().local.unit);
    const place = await whereThePhoneIs().catch(() => undefined);
    if (!place || !isWanted()) return false;
    const timezone = AppConstants.timeZone();
    const pairing = { deviceName: name, macAddress: mac, weightUnit, ...place, timezone } as const;
    const scale = bodyOf(await pairTarvel(accountId, pairing));
    if (!isWanted()) return false;
    if (!scale) {
      dispatch(tell('PairScaleFailedEvent'));
      return false;
    }
    const serial = scale.serialNumber?.includes(':') && { serialNumber: '' };
    return takeOn(dispatch, { ...scale, ...serial }, mac, isWanted);
  });

/** Makes the person a member of the scale; answers what the service said, and whether their keys came. */
export const joinTarvelAction = ({ mac }: Pick<FoundScale, 'mac'>, isWanted: IsWanted = always) =>
  inSession(async (dispatch, getState) => {
    dispatch(tell('JoinScaleEvent'));
    const answer = await joinTarvel(accountOf(getState), { macAddress: mac });
    const scale = bodyOf(answer);
    if (!scale && isWanted())
      dispatch(tell(answer.code === 404 ? 'JoinScaleNotFoundEvent' : 'JoinScaleFailedEvent'));
    const hasKeys = scale && isWanted() && (await takeOn(dispatch, scale, mac, isWanted));
    return { ...answer, hasKeys: Boolean(hasKeys) };
  });

export const getToDeletedUsersAction = ({ mac }: Pick<FoundScale, 'mac'>) =>
  aboutScale(
    async (dispatch, { accountId }) => {
      const toDeletedUsers = bodyOf(await getToDeletedUserList(accountId, mac))?.users;
      if (!Array.isArray(toDeletedUsers)) throw new Error('Not found');
      dispatch(storeTarvelUserInfo({ toDeletedUsers }));
      return true;
    },
    { mac },
  );

/** Tells the service which slot the scale gave; answers whether it took that. */
export const updateUserIndexToServer = (userIndex: number) =>
  aboutScale(async (dispatch, { accountId, mac }, getState) => {
    if ((await updateUserIndex(accountId, mac, userIndex)).code !== 204) return false;
    const { scaleRoleInfo } = getState().iot.tarvel.userInfo;
    dispatch(storeTarvelUserInfo({ scaleRoleInfo: { ...scaleRoleInfo, userIndex } }));
    return true;
  });
