/*
 * Signs Ada in with earbuds in one of two ways, chosen by the phone's `os`. On iOS the app stores
 * a placeholder and the real earbuds are picked up apart from it; otherwise it stores Ada's paired
 * devices, with the first as the current one.
 */
import { EARBUDS } from '@/app/config/categories';
import { ORYNE } from '@/app/config/productIds';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import type { Phone } from '../../phone/Phone';
import { ada } from '../parts/people';
import { asWearable, signIn } from '../parts/signIn';
import type { Scene } from '../Scene';

const noAddress = '00:00:00:00:00:00';

/** An iPhone connects earbuds in its own settings; the app only lists this for them. */
const placeholder: WearableDevice = {
  id: '000000000000',
  type: ORYNE,
  name: 'Oryne',
  mac: noAddress,
  uuid: noAddress,
  rssi: 0,
  bluetoothDevice: {},
};

function onIphone(phone: Phone): void {
  // With `usedNone`, `signIn` neither picks up a device by the placeholder's name nor writes the
  // placeholder to `AppStorage`.
  signIn(phone, ada, {
    category: EARBUDS,
    local: { deviceCategory: EARBUDS, deviceStorage: [placeholder], isOryneConnected: true },
    usedNone: true,
  });
  // The phone finds the earbuds under this name, not under the placeholder's.
  phone.devices.pickUp('Oryne_1BLEL_5C12');
}

function onAndroid(phone: Phone): void {
  const deviceStorage = ada.devices.map((device) => asWearable(phone, device, ORYNE));
  const device = { ...deviceStorage[0], isConnect: false };
  signIn(phone, ada, {
    category: EARBUDS,
    local: { deviceCategory: EARBUDS, deviceStorage, device },
  });
}

export const scene: Scene = {
  name: 'earbuds',
  title: 'Signed in, with earbuds',
  phone: (phone) => (phone.state.os === 'ios' ? onIphone(phone) : onAndroid(phone)),
};
