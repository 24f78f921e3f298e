/*
 * Brings the service's list of devices in line with the pairing outcomes kept in the account's
 * state. The list is read once, then the outcomes are settled one after another, and each that is
 * done is dropped from the state. What remains is kept for another run, and the verdicts are
 * joined into one for the caller.
 */
import { verdictOf, verdictOfAll, verdictOfList, type Verdict } from '@/app/net/verdict';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import {
  addNewDevice,
  deletePairedDevice,
  getPairedDevices,
} from '@/device/pairing/pairingService';
import { registeredDevices } from '@/device/pairing/registeredDevices';
import { dropOutcome, type Outcome } from '@/device/pairing/unsettled';

/**
 * Has the service know the devices that were paired without it, and forget those whose pairing came to nothing: a new
 * watch is registered before its first update.
 */
export const settleRegistrations = (): StoreOperation<Promise<Verdict | undefined>> =>
  inSession(async (dispatch, getState) => {
    const { account_id: account, pairings = {} } = getState().account;
    const answer = await getPairedDevices(account, false);
    const told = verdictOfList(answer);
    // Without a readable list, a missing device can't be told from an unregistered one, so nothing
    // is sent or dropped.
    if (told !== 'done') return told;
    const registered = registeredDevices(answer);

    const settle = async (name: string, outcome: Outcome): Promise<Verdict> => {
      const known = registered.find(({ deviceName }) => deviceName === name);
      // Any outcome but 'dropped' is itself the device to register.
      if (outcome !== 'dropped')
        return known ? 'done' : verdictOf(await addNewDevice(account, outcome));
      // Read for each outcome, since the state may change during the requests before it.
      const { device, deviceStorage } = getState().local;
      if (!known || deviceStorage.some((paired) => paired.name === name)) return 'done';
      // It is being paired anew.
      if (device.name === name) return 'later';
      const deletion = await deletePairedDevice(account, known.serialNumber, false);
      // A 404 means that the service has no such device any more, which is what was wanted.
      return deletion.code === 404 ? 'done' : verdictOf(deletion);
    };
    const verdicts: Verdict[] = [];
    for (const [name, outcome] of Object.entries(pairings)) {
      const verdict = await settle(name, outcome);
      if (verdict === 'done') dispatch(dropOutcome(name, outcome));
      verdicts.push(verdict);
    }
    // Another pairing may have ended meanwhile.
    const left = Object.entries(getState().account.pairings ?? {});
    // Outcomes that failed above are still the same values and don't count here. One added or
    // replaced since the start differs from `pairings`, and asks for another run.
    const isMore = left.some(([name, outcome]) => pairings[name] !== outcome);
    return isMore ? 'later' : verdictOfAll(verdicts);
  });
