import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { DeviceProduct } from '@/app/store/types/WearableDevice';
import { distinct } from '@/app/utils/lists/records';
import { ble } from '@/device/ble';
import type { FoundDevice } from '@/device/contract/link';
import { hostOS } from '@/platform/host';

interface Scan {
  found: FoundDevice[];
  isScanning: boolean;
  again: () => void;
  stop: () => void;
}

/** Looks for devices of the product while the page is in front, anew each time it comes there. */
export function useScan(type: DeviceProduct, onRefused: () => void): Scan {
  const [found, setFound] = useState<FoundDevice[]>([]);
  const [isScanning, setIsScanning] = useState(true);
  const refused = useRef(onRefused);
  const current = useRef<object>(undefined);

  const start = useCallback(() => {
    const mine = {};
    current.current = mine;
    const isCurrent = () => current.current === mine;
    setFound([]);
    setIsScanning(true);
    const hear = (devices: FoundDevice[]) => {
      if (isCurrent())
        setFound(
          distinct(
            devices.filter(({ name }) => name),
            'uuid',
          ),
        );
    };
    const end = () => {
      if (isCurrent()) setIsScanning(false);
    };
    ble
      .scan(type, hear, end, hostOS() === 'ios')
      .catch(() => false)
      .then((hasStarted) => {
        if (!hasStarted && isCurrent()) refused.current();
      })
      .catch(() => {});
  }, [type]);

  const stop = useCallback(() => {
    // The next page may have begun a scan of its own by now.
    if (!current.current) return;
    current.current = undefined;
    ble.forceCloseScan();
  }, []);

  useFocusEffect(
    useCallback(() => {
      start();
      return stop;
    }, [start, stop]),
  );
  return { found, isScanning, again: start, stop };
}
