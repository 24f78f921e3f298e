/*
 * Sends the scale's unit, name, place and confirmation sound to the service and keeps the store in
 * step. The first three go through changeRecord, while the sound has a read and a save of its own
 * that meet in keepSound. Both use one key in latest there, so a slow read can't undo a later
 * press.
 */
import type { MeasurementSystem } from '@/app/config/measurement';
import { latest } from '@/app/store/latest';
import type { AppDispatch } from '@/app/store/types/RootState';
import { convertWeightUnit } from '@/app/utils/units/systems';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';
import {
  changeScaleWeightUnit,
  getDeviceSoundSettings,
  saveDeviceSoundSettings,
  updateDeviceName,
  updateGpsLocation,
} from '../client';
import { bodyOf, type ScaleLocation } from '../records';
import { aboutScale } from './aboutScale';
import { changeRecord } from './record';
import { storeTarvelDeviceInfo } from './writers';

const sayFailed = () => Toast.show(i18n.t('Failed'));

/** Has the scale show weights in the system, when it is this person's to decide. Answers false when that was refused. */
export const changeTarvelUnitIfNeededAction = (system: MeasurementSystem) =>
  aboutScale(async (dispatch, { mac }, getState) => {
    // Someone without a scale, or who isn't its admin, has nothing to send and gets true, so the
    // caller goes on to change the app's own unit.
    if (!mac || getState().iot.tarvel.userInfo.isAdmin !== true) return true;
    const weightUnit = convertWeightUnit(system);
    return dispatch(changeRecord(changeScaleWeightUnit, { weightUnit }));
  });

/**
 * Trailing spaces go before sending, so the store and the service hold the same name; spaces in
 * front stay.
 */
export const updateDeviceNameAction = ({ deviceName }: { deviceName: string }) =>
  changeRecord(updateDeviceName, { deviceName: deviceName.trimEnd() });

export const updateGpsLocationAction = ({ longitude, latitude, city }: ScaleLocation) =>
  changeRecord(updateGpsLocation, { longitude, latitude, city });

const SOUND = 'the sound of the scale';

/** What was asked before the newest answer doesn't replace it. */
const keepSound = (dispatch: AppDispatch, ask: () => Promise<boolean | undefined>) =>
  latest(SOUND, ask, (soundStatus) => dispatch(storeTarvelDeviceInfo({ soundStatus })));

export const getTarvelSoundStatusAction = (accountId: string, mac: string | undefined) =>
  aboutScale(
    async (dispatch) => {
      await keepSound(dispatch, async () => {
        const answer = await getDeviceSoundSettings(accountId, mac);
        // A 204 counts as sound off, whatever the body. A 404 gives undefined without telling the
        // person, and any other answer without a sound shows the toast.
        const soundStatus = answer.code === 204 ? false : bodyOf(answer)?.sound;
        if (soundStatus === undefined && answer.code !== 404) dispatch(sayFailed);
        return soundStatus;
      });
    },
    { mac },
  );

export const saveTarvelSoundStatusAction = (
  accountId: string,
  mac: string | undefined,
  on: boolean,
) =>
  aboutScale(
    async (dispatch) => {
      const { code } = await saveDeviceSoundSettings(accountId, mac, on);
      // Stored after the service took it, so a refused press leaves the stored status as it was.
      if (code === 204) await keepSound(dispatch, async () => on);
      else if (code !== 404) dispatch(sayFailed);
    },
    { mac },
  );
