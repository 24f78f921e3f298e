import { useEffect, useState } from 'react';
import type { Device } from '../../devices/Device';
import { Switch } from './Switch';

/** Two steps a second, for as long as it's on. */
export function KeepWalking({ device }: { device: Device }) {
  const [walks, setWalks] = useState(false);
  useEffect(() => {
    if (!walks) return;
    const timer = setInterval(() => device.walk(2), 1000);
    return () => clearInterval(timer);
  }, [device, walks]);
  return <Switch label="Keep walking" on={walks} onChange={setWalks} />;
}
