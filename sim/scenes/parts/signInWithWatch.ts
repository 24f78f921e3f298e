import { CORVIK3 } from '@/app/config/productIds';
import type { Phone } from '../../phone/Phone';
import { robin } from './people';
import { asWearable, signIn } from './signIn';

/** Robin's phone, which knows his watch. */
export function signInWithWatch(phone: Phone, endsIn?: number): void {
  const deviceStorage = robin.devices.map((device) => asWearable(phone, device, CORVIK3));
  const device = { ...deviceStorage[0], isConnect: false };
  const local = { deviceCategory: 'WATCH', deviceStorage, device };
  signIn(phone, robin, { category: 'WATCH', endsIn, local });
}
