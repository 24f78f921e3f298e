import type { RequestResult } from '@/app/net/RequestOptions';
import { verdictOf } from '@/app/net/verdict';
import { inSession } from '@/app/store/inSession';
import { latest } from '@/app/store/latest';
import type { AppDispatch, StoreOperation } from '@/app/store/types/RootState';
import type { ScaleDeviceInfo, ScaleUserInfo } from '@/app/store/types/tarvel';
import {
  getScaleBatteryLevel,
  getTarvelFirmwareVersion,
  retrieveUserKey,
  tarvelGetLastConfiguredDevice,
  tarvelGetMasterRole,
} from '../client';
import { bodyOf } from '../records';
import { aboutScale, currentMac } from './aboutScale';
import { readScales } from './record';
import { clearTarvelInfos, storeTarvelDeviceInfo, storeTarvelUserInfo } from './writers';

/** Nothing of another scale stays, least of all the slot, which is somebody else's here. */
export const makeCurrent =
  (scale: ScaleDeviceInfo, me: Partial<ScaleUserInfo> = {}): StoreOperation =>
  (dispatch, getState) => {
    if (currentMac(getState()) !== scale.macAddress) dispatch(clearTarvelInfos());
    dispatch(storeTarvelDeviceInfo(scale));
    dispatch(storeTarvelUserInfo(me));
  };

export const getUserKeyAndSecretKey = (mac: string | undefined) =>
  aboutScale(
    async (dispatch, { accountId }) => {
      const scaleRoleInfo = bodyOf(await retrieveUserKey(accountId, mac));
      if (scaleRoleInfo) dispatch(storeTarvelUserInfo({ scaleRoleInfo }));
    },
    { mac },
  );

/** A refusal means that the scale is no longer the account's; a service that is away or busy says nothing of that. */
export const dropIfRefused =
  (answer: RequestResult): StoreOperation =>
  (dispatch) =>
    (answer.code === 204 || verdictOf(answer, 200) === 'refused') && dispatch(clearTarvelInfos());

/** Takes whether the person is the scale's master, unless something newer is known of that. */
const takeRole = (
  mac: string | undefined,
  ask: (dispatch: AppDispatch) => Promise<boolean | undefined>,
) =>
  aboutScale(
    (dispatch) =>
      latest(
        `the role on ${mac}`,
        () => ask(dispatch),
        (isAdmin) => dispatch(storeTarvelUserInfo({ isAdmin })),
      ),
    { mac },
  );

export const checkMasterRoleAction = (accountId: string, mac: string | undefined) =>
  takeRole(mac, async (dispatch) => {
    const answer = await tarvelGetMasterRole(accountId, mac);
    const role = bodyOf(answer);
    if (!role) dispatch(dropIfRefused(answer));
    return role?.master;
  });

/** The service has taken it just now. */
export const roleWasHandedOver = (mac: string | undefined) => takeRole(mac, async () => false);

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

/** Reads the record, the keys, the role, the battery and the firmware of the current scale, side by side. */
export const getStoredDeviceDetailsAction =
  (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
    const accountId = getState().account.account_id;
    const mac = currentMac(getState());
    await Promise.allSettled([
      dispatch(readScales()),
      dispatch(getUserKeyAndSecretKey(mac)),
      dispatch(checkMasterRoleAction(accountId, mac)),
      dispatch(getScaleBatteryLevelAction(accountId, mac)),
      dispatch(getFirmwareVersionAction(false)),
    ]);
  };

/** Whether the set-up broke off before the scale knew the person. An answer that doesn't come says nothing of that. */
async function isUnfinished(accountId: string, { macAddress }: ScaleDeviceInfo) {
  const me = bodyOf(await retrieveUserKey(accountId, macAddress));
  return me !== undefined && !me.userIndex;
}

export interface PairedScales {
  ready: ScaleDeviceInfo[];
  /** They are still to be set up. */
  unfinished: ScaleDeviceInfo[];
}

/** The account's scales; nothing when they can't be read. */
export const readPairedScales = () =>
  inSession(async (dispatch, getState): Promise<PairedScales | undefined> => {
    const id = getState().account.account_id;
    const scales = await dispatch(readScales());
    if (!scales) return undefined;
    const states = await Promise.all(scales.map((scale) => isUnfinished(id, scale)));
    return {
      ready: scales.filter((_scale, at) => !states[at]),
      unfinished: scales.filter((_scale, at) => states[at]),
    };
  });

/** Makes the scale current that the account set up last, or none. Its details follow after the answer. */
export const getCurrentDeviceAction = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const before = currentMac(getState());
    const id = getState().account.account_id;
    let scale = bodyOf(await tarvelGetLastConfiguredDevice(id));
    if (scale && (await isUnfinished(id, scale)))
      scale = (await dispatch(readPairedScales()))?.ready.at(-1);
    const now = currentMac(getState());
    // The person has chosen or set up another one meanwhile.
    if (now && now !== before) return;
    if (!scale?.macAddress) return dispatch(clearTarvelInfos());
    dispatch(makeCurrent(scale));
    void dispatch(getStoredDeviceDetailsAction());
  });

/** Brings the record of the current scale up to date if it is still one of the account's, or finds another one. */
export const loadScaleAction =
  (scales: readonly Partial<ScaleDeviceInfo>[]): StoreOperation<Promise<void>> =>
  (dispatch, getState) => {
    const mac = currentMac(getState());
    const isMine = mac !== undefined && scales.some(({ macAddress }) => macAddress === mac);
    return dispatch(isMine ? getStoredDeviceDetailsAction() : getCurrentDeviceAction());
  };

/** Reads about the current scale. For whoever was taken off that, their other one becomes current and is read about. */
export const readAboutScale = (
  read: () => StoreOperation<Promise<unknown>> = getStoredDeviceDetailsAction,
) =>
  inSession(async (dispatch, getState) => {
    if (currentMac(getState())) await dispatch(read());
    if (currentMac(getState())) return;
    await dispatch(getCurrentDeviceAction());
    if (currentMac(getState())) await dispatch(read());
  });
