import { recordsIn } from '@/app/net/fieldsOf';
import type { RequestResult } from '@/app/net/RequestOptions';
import { inSession } from '@/app/store/inSession';
import { latest } from '@/app/store/latest';
import type { ScaleDeviceInfo } from '@/app/store/types/tarvel';
import { getPairedTarvels } from '../client';
import { bodyOf, isNone } from '../records';
import { aboutScale, currentMac } from './aboutScale';
import { storeTarvelDeviceInfo } from './writers';

// The service's record of the current scale: its name, unit and place. Its master changes them, on whichever phone.

const RECORD = 'the record of the scale';

/** Answers the account's scales, if it can, and has the phone know what the service does of the current one. */
export const readScales = () =>
  inSession((dispatch, getState) => {
    const ask = async () => {
      const answer = await getPairedTarvels(getState().account.account_id);
      if (isNone(answer)) return [];
      return recordsIn<ScaleDeviceInfo>(bodyOf(answer)?.devices, 'macAddress');
    };
    return latest(RECORD, ask, (scales) => {
      const mac = currentMac(getState());
      const current = scales.find(({ macAddress }) => macAddress === mac);
      if (current) dispatch(storeTarvelDeviceInfo(current));
    });
  });

/** Answers whether the service took the change. What was asked before knows nothing of it, and isn't taken. */
export const changeRecord = <Change extends Partial<ScaleDeviceInfo>>(
  send: (accountId: string, mac: string | undefined, change: Change) => Promise<RequestResult>,
  change: Change,
) =>
  aboutScale(async (dispatch, { accountId, mac }) => {
    const isTaken = (await send(accountId, mac, change)).code === 204;
    if (isTaken)
      await latest(
        RECORD,
        async () => change,
        (taken) => dispatch(storeTarvelDeviceInfo(taken)),
      );
    return isTaken;
  });
