import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useAppEvent } from '@/app/events/useAppEvent';
import { inSession } from '@/app/store/inSession';
import type { AppDispatch } from '@/app/store/types/RootState';
import type { ScaleDeviceInfo } from '@/app/store/types/tarvel';
import { getPairedTarvels, tarvelGetUsers } from '@/scale/services/client';
import { bodyOf } from '@/scale/services/records';
import { aboutScale, currentMac } from '@/scale/services/state/aboutScale';
import {
  checkMasterRoleAction,
  getCurrentDeviceAction,
  getFirmwareVersionAction,
  getScaleBatteryLevelAction,
  getUserKeyAndSecretKey,
} from '@/scale/services/state/currentScale';
import { clearTarvelInfos, storeTarvelDeviceInfo } from '@/scale/services/state/writers';
import { membersOf, type ScaleMemberEntry } from '../members/membership';

interface Household {
  mac?: string;
  members: ScaleMemberEntry[];
}

/** Reads the role and the users. A refusal means that the scale is no longer the account's; a service that is away doesn't. */
const readHousehold = (show: (household: Household) => void) =>
  aboutScale(async (dispatch, { accountId, mac }, getState) => {
    if (!mac) return;
    // The slot is missing after a switch of scales without a network.
    const hasSlot = getState().iot.tarvel.userInfo.scaleRoleInfo.userIndex;
    await Promise.all([
      dispatch(checkMasterRoleAction(accountId, mac)),
      hasSlot || dispatch(getUserKeyAndSecretKey(mac)),
    ]);
    const answer = await dispatch(() => tarvelGetUsers(accountId, mac));
    const members = membersOf(answer);
    if (members) dispatch(() => show({ mac, members }));
    else if (answer.code !== 200 && answer.code < 500) dispatch(clearTarvelInfos());
  });

const readCurrentScale = (show: (household: Household) => void) =>
  inSession(async (dispatch, getState) => {
    if (!currentMac(getState())) await dispatch(getCurrentDeviceAction());
    await dispatch(readHousehold(show));
  });

const readPairedScales = () =>
  inSession(async (_, getState) => {
    const devices = bodyOf(await getPairedTarvels(getState().account.account_id))?.devices;
    return Array.isArray(devices) ? devices : [];
  });

const switchTo = (scale: ScaleDeviceInfo) =>
  inSession(async (dispatch, getState) => {
    const mac = scale.macAddress;
    // The slot on one scale is somebody else's on the other.
    if (mac !== currentMac(getState())) dispatch(clearTarvelInfos());
    dispatch(storeTarvelDeviceInfo(scale));
    void dispatch(getScaleBatteryLevelAction(getState().account.account_id, mac));
    void dispatch(getFirmwareVersionAction(false));
    await dispatch(getUserKeyAndSecretKey(mac));
  });

/** The account's scales and the users of the current one. What a refresh does to the store outlives the page. */
export function useScales() {
  const dispatch = useDispatch<AppDispatch>();
  const mac = useSelector(currentMac);
  const [pairedScales, setPairedScales] = useState<ScaleDeviceInfo[]>([]);
  const [household, setHousehold] = useState<Household>({ members: [] });
  // The first is that of the opening.
  const [reads, setReads] = useState(1);

  const read = useCallback(
    () =>
      Promise.allSettled([
        dispatch(readCurrentScale(setHousehold)),
        dispatch(readPairedScales()).then((scales = []) => setPairedScales(scales)),
      ]).then(() => setReads((count) => count - 1)),
    [dispatch],
  );
  useEffect(() => void read(), [read]);

  function onRefresh(): void {
    setReads((count) => count + 1);
    void read();
  }
  useAppEvent('profileRemoved', onRefresh);

  return {
    pairedScales,
    members: mac && household.mac === mac ? household.members : [],
    isLoading: reads > 0,
    onRefresh,
    onSwitchScale: (scale: ScaleDeviceInfo) => void dispatch(switchTo(scale)).then(onRefresh),
  };
}
