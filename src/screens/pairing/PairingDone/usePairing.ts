import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { stateStore } from '@/app/store/stateStore';
import type { AppDispatch } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { isHalvo } from '@/device/products';
import { dropUnfinished } from '@/services/pairing/dropUnfinished';
import { pairDevice, type WantedPairing } from '@/services/pairing/pairDevice';

export type PairingState = 'wait' | 'success' | 'fail';

const pairedNames = () => stateStore.getState().local.deviceStorage.map(({ name }) => name);

/** Pairs the device while the page stands. The device syncs once it is told to, or when the page closes. */
export function usePairing(wanted: WantedPairing): { state: PairingState; startSync: () => void } {
  const dispatch = useDispatch<AppDispatch>();
  const [state, setState] = useState<PairingState>('wait');
  const [{ type }] = useState(wanted);
  const [namesBefore] = useState(pairedNames);
  const hasSynced = useRef(false);

  const startSync = useCallback(() => {
    if (hasSynced.current) return;
    hasSynced.current = true;
    const isNew = !namesBefore.includes(stateStore.getState().local.device.name ?? '');
    if (isNew && isHalvo(type)) ble.setLanguage().catch(noop);
    ble.setDelaySync(false);
    ble.syncConfigActions().catch(noop);
  }, [namesBefore, type]);

  useEffect(() => {
    const givenUp = new AbortController();
    let outcome: PairingState = 'wait';
    void dispatch(pairDevice(wanted, givenUp.signal)).then((isPaired) => {
      if (givenUp.signal.aborted) return;
      outcome = isPaired ? 'success' : 'fail';
      setState(outcome);
    });
    return () => {
      givenUp.abort();
      if (outcome === 'success') return startSync();
      ble.setDelaySync(false);
      if (outcome === 'wait') dispatch(dropUnfinished('The pairing was left')).catch(noop);
    };
    // A page pairs the one device that it was opened for.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return { state, startSync };
}
