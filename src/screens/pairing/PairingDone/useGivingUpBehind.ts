import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { AppActions } from '@/app/store/actions/AppActions';
import { ble } from '@/device/ble';
import { isCorvik3 } from '@/device/products';
import { hostOS } from '@/platform/host';
import { onAppState } from '@/platform/lifecycle/appState';

/** For so long a watch may still be asking its wearer about a link that was given up. */
const QUESTION = 10_000;

/** On Android, these watches can't be linked while another app is in front: the attempt ends, and the page waits for that. */
export function useGivingUpBehind(type: string, linkConfirm: boolean, isWaiting: boolean): void {
  const dispatch = useDispatch();
  const waits = useRef(isWaiting);
  useEffect(() => {
    waits.current = isWaiting;
  });
  useEffect(() => {
    if (hostOS() !== 'android' || !isCorvik3(type)) return undefined;
    let isHeld = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const hold = (on: boolean) => {
      if (on === isHeld) return;
      isHeld = on;
      dispatch(AppActions.loading(on ? 1 : -1));
    };
    const release = () => hold(false);
    const stop = onAppState((state) => {
      if (state === 'active' || !waits.current || isHeld || ble.isConnected()) return;
      hold(true);
      void ble
        .unPair('The app left the foreground during a pairing')
        .catch(() => false)
        .then(() => {
          if (linkConfirm) timer = setTimeout(release, QUESTION);
          else release();
        });
    });
    return () => {
      stop();
      clearTimeout(timer);
      release();
    };
  }, [dispatch, type, linkConfirm]);
}
