/*
 * Binds a bottle to the account and keeps its firmware details up to date. Binding goes to the
 * service first and reaches the store only after a 204, so a refused bottle leaves no trace in the
 * state. The firmware check starts from the last connected bottle's version and stores the offer,
 * while the report of an installed version goes out for the first bottle in the list.
 */
import { fieldsOf } from '@/app/net/fieldsOf';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { updateCurrentInstalledFirmwares } from '@/device/pairing/pairingService';
import { getLatestFirmwares, type FirmwareItems } from '@/services/firmware/firmwareService';
import { pairEbrolt } from './client';
import { shouldSubscribeBottleTopic } from './shouldSubscribeBottleTopic';

// Agreed names, all that follows: the bottle has no pages.

const product = 'Ebrolt';

interface FoundBottle {
  snNumber: string;
  name: string;
  mac: string;
  deviceObj: Record<string, unknown>;
}

/**
 * The store's actions under the names that the bottle's code uses for them.
 */
export const {
  ebroltCurrentDevice: currentEbroltAction,
  clearEbroltCurrentDevice: clearCurrentEbroltAction,
  ebroltUVConfig: saveUVConfig,
  ebroltSettings: saveBottleSettings,
  ebroltReminders: saveReminderSettings,
  healthPermission: healthSavePermissionToLocal,
  ebroltManualReminders: { add: addManualReminders, batchInsert: batchInsertReminders },
} = AppActions;

/** Makes the bottle the account's, and the current one. */
export const bindEbroltAction = ({ snNumber, name, mac, deviceObj }: FoundBottle) =>
  inSession(async (dispatch, getState) => {
    const bottle = { serialNumber: snNumber, product, deviceName: name, macAddress: mac };
    if ((await pairEbrolt(getState().account.account_id, bottle)).code !== 204) return false;
    // Not awaited: binding succeeds whether or not the push topics do.
    void dispatch(shouldSubscribeBottleTopic(true));
    dispatch(AppActions.ebroltDeviceInfo.add([{ deviceObj, ...bottle }]));
    dispatch(currentEbroltAction({ isConnect: true, deviceObj, ...bottle }));
    return true;
  });

/** Answers the version that is on offer, or the empty text. */
export const checkFirmwareVersion = () =>
  inSession(async (dispatch, getState) => {
    const { firmwareVer } = getState().iot.ebrolt.lastConnectedDevice;
    // Without a known version the question is asked with nothing installed.
    const installed: FirmwareItems = firmwareVer ? { KQ417: firmwareVer } : {};
    const { code, body } = await getLatestFirmwares(product, installed);
    const { firmwares } = fieldsOf(body);
    // A failed request and an empty list both end here, and the offer stored earlier stays as it
    // is.
    if (code !== 200 || !Array.isArray(firmwares) || firmwares.length === 0) return '';
    const offer = fieldsOf(firmwares[0]);
    dispatch(AppActions.ebroltLatestFirmware(offer));
    return String(offer.version ?? '');
  });

/**
 * Does nothing while no bottle is bound, and doesn't wait for the service's answer.
 */
export const syncBottleFirmwareAction =
  (version: string): StoreOperation =>
  (_, getState) => {
    const { account, iot } = getState();
    const [first] = iot.ebrolt.deviceInfo;
    if (first)
      void updateCurrentInstalledFirmwares(account.account_id, first.serialNumber, {
        KQ417: version,
      });
  };
