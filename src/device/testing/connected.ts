import { setupQueue } from '@/app/calls/queue';
import { devices } from '@/app/config/devices';
import type { DeviceType } from '@/app/config/DeviceType';
import { createAppStore, type AppStore } from '@/app/store/createAppStore';
import type { FoundDevice } from '../contract/link';
import { ble } from '../ble';

/** An app with the device connected, which asks it nothing by itself. End it with `ble.unPair`. */
export async function connected(device: {
  type: DeviceType;
  record: FoundDevice;
}): Promise<AppStore> {
  const { store } = createAppStore();
  setupQueue(true, true, 0);
  ble.register(store);
  ble.setDelaySync(true);
  const type = Object.keys(devices).find((id) => devices[id]?.type === device.type);
  if (!(await ble.connect({ device: { ...device.record, type }, log: 'test' })))
    throw new Error(`${device.record.name} can't be connected`);
  return store;
}
