import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import {
  getScaleBatteryLevel,
  getTarvelFirmwareVersion,
  retrieveUserKey,
  tarvelGetLastConfiguredDevice,
  tarvelGetMasterRole,
} from '../client';
import { bodyOf } from '../records';
import { aboutScale, currentMac } from './aboutScale';
import { clearTarvelInfos, storeTarvelDeviceInfo, storeTarvelUserInfo } from './writers';

export const getUserKeyAndSecretKey = (mac: string | undefined) =>
  aboutScale(
    async (dispatch, { accountId }) => {
      const scaleRoleInfo = bodyOf(await retrieveUserKey(accountId, mac));
      if (scaleRoleInfo) dispatch(storeTarvelUserInfo({ scaleRoleInfo }));
    },
    { mac },
  );

/** A refusal means that the scale is no longer the account's; a service that is away says nothing of that. */
export const checkMasterRoleAction = (accountId: string, mac: string | undefined) =>
  aboutScale(
    async (dispatch) => {
      const answer = await tarvelGetMasterRole(accountId, mac);
      const role = bodyOf(answer);
      if (role) dispatch(storeTarvelUserInfo({ isAdmin: role.master }));
      else if (answer.code !== 200 && answer.code < 500) dispatch(clearTarvelInfos());
    },
    { mac },
  );

export const getScaleBatteryLevelAction = (accountId: string, mac: string | undefined) =>
  aboutScale(
    async (dispatch) => {
      const batteryInfo = bodyOf(await getScaleBatteryLevel(accountId, mac)) ?? {};
      dispatch(storeTarvelDeviceInfo({ batteryInfo }));
    },
    { mac },
  );

export const getFirmwareVersionAction = (showLoading: boolean) =>
  aboutScale(async (dispatch, { accountId, mac }) => {
    if (!mac) return;
    const answer = await getTarvelFirmwareVersion(accountId, mac, showLoading);
    const firmwareInformation = answer.code === 204 ? {} : bodyOf(answer);
    if (firmwareInformation) dispatch(storeTarvelDeviceInfo({ firmwareInformation }));
    if (answer.code === 404) dispatch(clearTarvelInfos());
  });

/** Reads the keys, the role, the battery and the firmware of the current scale, side by side. */
export const getStoredDeviceDetailsAction =
  (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
    const accountId = getState().account.account_id;
    const mac = currentMac(getState());
    await Promise.allSettled([
      dispatch(getUserKeyAndSecretKey(mac)),
      dispatch(checkMasterRoleAction(accountId, mac)),
      dispatch(getScaleBatteryLevelAction(accountId, mac)),
      dispatch(getFirmwareVersionAction(false)),
    ]);
  };

/** Makes the scale current that the account set up last, or none. Its details follow after the answer. */
export const getCurrentDeviceAction = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const before = currentMac(getState());
    const scale = bodyOf(await tarvelGetLastConfiguredDevice(getState().account.account_id));
    const now = currentMac(getState());
    // The person has chosen or set up another one meanwhile.
    if (now && now !== before) return;
    if (!scale?.macAddress) return dispatch(clearTarvelInfos());
    // The slot on one scale is somebody else's on the other.
    if (now && now !== scale.macAddress) dispatch(clearTarvelInfos());
    dispatch(storeTarvelDeviceInfo(scale));
    void dispatch(getStoredDeviceDetailsAction());
  });
