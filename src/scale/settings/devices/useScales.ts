import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useAppEvent } from '@/app/events/useAppEvent';
import type { AppDispatch } from '@/app/store/types/RootState';
import type { ScaleDeviceInfo } from '@/app/store/types/tarvel';
import { tarvelGetUsers } from '@/scale/services/client';
import { aboutScale, currentMac } from '@/scale/services/state/aboutScale';
import {
  checkMasterRoleAction,
  dropIfRefused,
  getStoredDeviceDetailsAction,
  getUserKeyAndSecretKey,
  makeCurrent,
  readAboutScale,
  readPairedScales,
  type PairedScales,
} from '@/scale/services/state/currentScale';
import { membersOf, type ScaleMemberEntry } from '../members/membership';

interface Household {
  mac?: string;
  members: ScaleMemberEntry[];
}

/** Reads the role and the users. */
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
    else dispatch(dropIfRefused(answer));
  });

/**
 * The account's scales and the users of the current one, read whenever the page comes to the front. What a refresh does
 * to the store outlives the page.
 */
export function useScales() {
  const dispatch = useDispatch<AppDispatch>();
  const mac = useSelector(currentMac);
  const [scales, setScales] = useState<PairedScales>({ ready: [], unfinished: [] });
  const [household, setHousehold] = useState<Household>({ members: [] });
  const [reads, setReads] = useState(0);

  const onRefresh = useCallback(() => {
    setReads((count) => count + 1);
    void Promise.allSettled([
      dispatch(readAboutScale(() => readHousehold(setHousehold))),
      dispatch(readPairedScales()).then((read) => read && setScales(read)),
    ]).then(() => setReads((count) => count - 1));
  }, [dispatch]);
  useFocusEffect(onRefresh);
  useAppEvent('profileRemoved', onRefresh);

  function onSwitchScale(scale: ScaleDeviceInfo): void {
    dispatch(makeCurrent(scale));
    void dispatch(getStoredDeviceDetailsAction()).then(onRefresh);
  }

  return {
    ...scales,
    members: mac && household.mac === mac ? household.members : [],
    isLoading: reads > 0,
    onRefresh,
    onSwitchScale,
  };
}
