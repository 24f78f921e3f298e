import { useEffect, useState } from 'react';
import { ble } from '@/device/ble';
import { WearableEvent } from '@/device/link/WearableEvent';

/** Whether the phone's Bluetooth is on; until the phone has told, it is taken to be. */
export function useBluetoothOn(): boolean {
  const [isOn, setIsOn] = useState(true);
  useEffect(() => {
    let hasHeard = false;
    const subscription = WearableEvent.addListener('BluetoothStateEvent', (on) => {
      hasHeard = true;
      setIsOn(on);
    });
    void ble.isBluetoothOpen().then((on) => hasHeard || setIsOn(on));
    return () => {
      hasHeard = true;
      subscription.remove();
    };
  }, []);
  return isOn;
}
