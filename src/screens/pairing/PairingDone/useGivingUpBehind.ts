import { useEffect, useRef } from 'react';
import { within } from '@/app/net/within';
import { whileLoading } from '@/app/store/whileLoading';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { isCorvik3 } from '@/device/products';
import { hostOS } from '@/platform/host';
import { onAppState } from '@/platform/lifecycle/appState';

/** For so long a watch may still be asking its wearer about a link that was given up. */
const QUESTION = 10_000;

/** On Android, these watches can't be linked while another app is in front: the attempt ends, and the page waits for that. */
export function useGivingUpBehind(type: string, linkConfirm: boolean, isWaiting: boolean): void {
  const waits = useRef(isWaiting);
  useEffect(() => {
    waits.current = isWaiting;
  });
  useEffect(() => {
    if (hostOS() !== 'android' || !isCorvik3(type)) return undefined;
    let isEnding = false;
    let leave = noop;
    const left = new Promise<void>((resolve) => (leave = resolve));
    const end = async () => {
      await ble.unPair('The app left the foreground during a pairing').catch(noop);
      if (linkConfirm) await within(QUESTION, left, undefined);
    };
    const stop = onAppState((state) => {
      if (state === 'active' || !waits.current || isEnding || ble.isConnected()) return;
      isEnding = true;
      void whileLoading(() => Promise.race([end(), left])).finally(() => (isEnding = false));
    });
    return () => {
      stop();
      leave();
    };
  }, [type, linkConfirm]);
}
