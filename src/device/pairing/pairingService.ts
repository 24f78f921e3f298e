import { request } from '@/app/net/request';
import type { RequestResult } from '@/app/net/RequestOptions';
import { AppActions } from '@/app/store/actions/AppActions';
import type { PairingBody } from '@/app/store/types/WearableDevice';

const needToken = true;
const { loading } = AppActions;

/** Devices name themselves, so their ids may hold any character. */
const address = (accountId: string, ...more: string[]): string =>
  `/v2/pairing/${[accountId, ...more].map(encodeURIComponent).join('/')}`;

export const getSupportedProducts = (
  accountId: string,
  withLoading = false,
): Promise<RequestResult> =>
  request.get(address(accountId, 'products'), {
    needToken,
    loading: withLoading ? loading : null,
  });

export const addNewDevice = (accountId: string, body: PairingBody): Promise<RequestResult> =>
  request.post(address(accountId, 'devices'), { needToken, body });

export const deletePairedDevice = (
  accountId: string,
  deviceId: string,
  withLoading = true,
): Promise<RequestResult> =>
  request.del(address(accountId, 'devices', deviceId), {
    needToken,
    loading: withLoading ? loading : null,
  });

export const getPairedDevices = (accountId: string, withLoading = true): Promise<RequestResult> =>
  request.get(address(accountId, 'devices'), { needToken, loading: withLoading ? loading : null });

/** Tells the service the version of each part of the device's firmware. */
export const updateCurrentInstalledFirmwares = (
  accountId: string,
  deviceId: string,
  installed: Record<string, string>,
): Promise<RequestResult> => {
  const firmwares = Object.entries(installed).map(([item, version]) => ({ item, version }));
  return request.put(address(accountId, 'devices', deviceId, 'firmwares'), {
    needToken,
    body: { firmwares },
  });
};
