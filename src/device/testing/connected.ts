import { setupQueue } from '@/app/calls/queue';
import type { ProductId } from '@/app/config/productIds';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore, type AppStore } from '@/app/store/createAppStore';
import type { FoundDevice } from '../contract/link';
import { ble } from '../ble';

/** An app with the device connected, which asks it nothing by itself. End it with `ble.unPair`. */
export async function connected(device: {
  productId: ProductId;
  record: FoundDevice;
}): Promise<AppStore> {
  const { store } = createAppStore();
  setupQueue(true, true, 0);
  ble.register(store);
  store.dispatch(AppActions.account({ lacks: [] }));
  ble.setDelaySync(true);
  const wanted = { ...device.record, type: device.productId };
  if (!(await ble.connect({ device: wanted, log: 'test' })))
    throw new Error(`${device.record.name} can't be connected`);
  return store;
}
