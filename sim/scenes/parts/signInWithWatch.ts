/*
 * Signs a wearer in and makes the simulated watch match. The person's paired devices become the
 * stored ones, the first of them becomes the current device, and its simulated counterpart gets
 * the firmware and is returned, so that a scene can change it further.
 */
import { type ProductId, CORVIK3 } from '@/app/config/productIds';
import type { LocalState } from '@/app/store/types/local';
import type { Phone } from '../../phone/Phone';
import { robin, type Person } from './people';
import { asWearable, signIn } from './signIn';

interface Wearer {
  person: Person;
  productId: ProductId;
  /** What is on the watch. */
  firmware: string;
  homeMode?: LocalState['homeMode'];
}

export const robinsWatch: Wearer = { person: robin, productId: CORVIK3, firmware: 'X_V1.1.20_Y' };

/** The phone of someone who wears a watch, which it knows; answers the watch. */
export function signInWithWatch(phone: Phone, endsIn?: number, wearer = robinsWatch) {
  const { person, productId, firmware, homeMode = 'circles' } = wearer;
  // One `productId` goes to all the paired devices, so this suits a person whose devices are of
  // one product.
  const deviceStorage = person.devices.map((device) => asWearable(phone, device, productId));
  const device = { ...deviceStorage[0], isConnect: false };
  const local = { deviceCategory: 'WATCH', deviceStorage, device, homeMode };
  signIn(phone, person, { category: 'WATCH', endsIn, local });
  const watch = phone.devices.get(device.name ?? '');
  watch.change({ firmware });
  return watch;
}
