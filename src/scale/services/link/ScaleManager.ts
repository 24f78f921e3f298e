import type { Subscription } from '@/app/calls/ProtocolEvent';
import { ScaleEvent, ScaleStatusEvent } from '@/app/config/scaleLink';
import { signedInId } from '@/app/store/signedIn';
import { composeUserProfileForScale } from '@/app/utils/profile/composeUserProfileForScale';
import { iDevice } from '@/device/accessors';
import { i18n } from '@/i18n/i18n';
import { resetRegisterUsers } from '../client';
import {
  codeOf,
  ScaleConfigEvent,
  SmartHomePersonalProtocol,
  SmartHomeScaleConfigProtocol,
  type ScaleCode,
} from './protocols';
import { ScaleConnectTool, type ScaleConnectInfo } from './ScaleConnectTool';

const OPERATION_MS = 60_000;

export interface ScaleResult {
  success: boolean;
  /** Ready to be shown. */
  message: string;
}

const failure = (message: string): ScaleResult => ({ success: false, message });

/** The paired scale, or why it wasn't found. */
const findScale = () =>
  new Promise<ScaleConnectInfo | string>((resolve) =>
    ScaleConnectTool.connectInfoWithMac((_, outcome) => resolve(outcome)),
  );

let reports: Subscription | undefined;

/** Starts an operation, and answers whether the first report that decides it is the good one; nothing when none comes. */
function decided(start: () => Promise<void>, good: ScaleCode, bad: ScaleCode[]) {
  return new Promise<boolean | undefined>((resolve) => {
    reports?.remove();
    const mine = ScaleConfigEvent.addListener((report) => {
      const code = codeOf(report);
      if (code === good || bad.some((one) => one === code)) settle(code === good);
    });
    reports = mine;
    const limit = setTimeout(() => settle(undefined), OPERATION_MS);
    function settle(outcome: boolean | undefined) {
      mine.remove();
      clearTimeout(limit);
      resolve(outcome);
    }
    start().catch(() => settle(false));
  });
}

async function resetAtService(mac: string): Promise<ScaleResult> {
  const { code } = await resetRegisterUsers(signedInId(), mac);
  if (code === 204) return { success: true, message: 'success' };
  if (code === 403) return failure(i18n.t('tarvelReset6'));
  return failure(i18n.t(code === 404 ? 'tarvelReset7' : 'outLineAlert'));
}

/** What the scale's settings do over Bluetooth. Neither operation fails: each answers how it went. */
export const ScaleManager = {
  /** Has the scale forget everything, and then the service. */
  async reset(): Promise<ScaleResult> {
    await ScaleConnectTool.init();
    const scale = await findScale();
    if (typeof scale === 'string') return failure(scale);
    const isReset = await decided(
      () => SmartHomeScaleConfigProtocol.tarvelReset(scale.device),
      ScaleEvent.EVENT_DELETE_USER_SUCCESS,
      [ScaleEvent.EVENT_DELETE_USER_FAIL, ScaleStatusEvent.STATE_LINK_LOSS],
    );
    if (!isReset) return failure(i18n.t(isReset === false ? 'tarvelReset8' : 'Timeout'));
    // The scale that was reset: another one may be current by now.
    return resetAtService(scale.macAddress).catch(() => failure(i18n.t('outLineAlert')));
  },

  /** Tells the scale the person's weight anew, by which it knows them. */
  async updateUserWeight(): Promise<ScaleResult> {
    await ScaleConnectTool.init();
    await SmartHomePersonalProtocol.setPersonalInfo(composeUserProfileForScale()).catch(() => {});
    const scale = await findScale();
    if (typeof scale === 'string') return failure(scale);
    const { device, userIndex, userKey, secretKey } = scale;
    const isKg = iDevice.tarvelUnit === 'KG';
    const success = await decided(
      () =>
        SmartHomeScaleConfigProtocol.updateUserWeight(device, userIndex, userKey, secretKey, isKg),
      ScaleEvent.EVENT_SYNC_USER_INFO_SUCCESS,
      [ScaleEvent.EVENT_SYNC_USER_INFO_FAIL, ScaleStatusEvent.STATE_WIFI_BLE_NETWORK_FAIL],
    );
    if (success === undefined) return failure(i18n.t('Timeout'));
    return { success, message: i18n.t(success ? 'success_update' : 'user_recognition_failed') };
  },
};
