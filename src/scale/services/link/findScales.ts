import type { Subscription } from '@/app/calls/ProtocolEvent';
import { SmartHomeDeviceType } from '@/app/config/scaleLink';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import type { FoundScale } from './contract';
import { SmartHome } from './SmartHome';
import { SmartHomeEvent } from './SmartHomeEvent';

/** Tells of every scale found so far, until it is stopped. No watch is looked for meanwhile. */
export function findScales(onFound: (scales: FoundScale[]) => void): () => void {
  let isOver = false;
  let finds: Subscription | undefined;
  const lent = ble.lendScan();
  lent
    // Android refuses the type until the app may use Bluetooth, and people are asked for that on the way.
    .then(() => SmartHome.init(SmartHomeDeviceType.Tarvel).catch(noop))
    .then(() => {
      if (isOver) return undefined;
      finds = SmartHomeEvent.addListener('ScanDeviceEvent', onFound);
      return SmartHome.scan(true);
    })
    .catch(noop);
  return () => {
    if (isOver) return;
    isOver = true;
    finds?.remove();
    SmartHome.scan(false)
      .catch(noop)
      .then(async () => (await lent)())
      .catch(noop);
  };
}
