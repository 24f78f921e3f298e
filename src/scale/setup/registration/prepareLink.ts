/*
 * Passes the person's profile to the link and, for a master, also the Wi-Fi, the server's URL and
 * the OTA URL. The calls are awaited in turn, so a rejected one stops the rest and reaches the
 * caller.
 */
import { AppConstants } from '@/app/config/AppConstants';
import type { StoreOperation } from '@/app/store/types/RootState';
import { composeUserProfileForScale } from '@/app/utils/profile/composeUserProfileForScale';
import { i18n } from '@/i18n/i18n';
import {
  SmartHomePersonalProtocol,
  SmartHomeServerConfigProtocol,
  SmartHomeWiFiConfigProtocol,
} from '@/scale/services/link/protocols';
import { isMasterHere } from '@/scale/services/state/registration';
import { getOtaUrlAction } from '@/scale/services/state/setup';
import { storedWifiPassword } from '@/scale/services/state/writers';
import { Toast } from '@/ui/overlays/Toast';

/** Hands the link what the scale is to be told; answers whether it has all of that. */
export const prepareLink: StoreOperation<Promise<boolean>> = async (dispatch, getState) => {
  // A function rather than a value: `getOtaUrlAction` may change the store in between, and the
  // later read has to see that.
  const scale = () => getState().iot.tarvel;
  await SmartHomePersonalProtocol.setPersonalInfo(composeUserProfileForScale());
  // Anyone but a master is done after the personal data, and no network or URL is required of
  // them.
  if (!isMasterHere(scale())) return true;

  await SmartHomeWiFiConfigProtocol.setWifi(scale().wifiInfo.ssid, storedWifiPassword());
  const endpoint = AppConstants.url.tarvelBaseUrl[getState().local.env ? 1 : 0];
  await SmartHomeServerConfigProtocol.setServerURL(endpoint);
  // Fetched if the store has none yet. A failed fetch is not thrown on: the URL stays empty, the
  // toast appears and the answer is false.
  if (!scale().otaUrl.otaUrl) await dispatch(getOtaUrlAction()).catch(() => {});
  const { otaUrl } = scale().otaUrl;
  if (otaUrl) await SmartHomeServerConfigProtocol.setOtaURL(otaUrl);
  else Toast.show(i18n.t('outLineAlert'));
  return Boolean(otaUrl);
};
