/*
 * Makes the phone and service halves of a scene from one watch. What Mira signs in with is also
 * what production has registered for her, and a scene can spread the result into itself.
 */
import type { ProductId } from '@/app/config/productIds';
import { area as pairing } from '../../service/areas/pairing';
import type { Scene } from '../Scene';
import { mira, type PairedDevice } from './people';
import { signInWithWatch } from './signInWithWatch';

/** Phone and service once Mira has paired a watch from the shop. */
export function miraWears(watch: PairedDevice, productId: ProductId, firmware: string) {
  // The shared `mira` keeps her empty list; only this copy owns the watch.
  const person = { ...mira, devices: [watch] };
  return {
    phone: (phone) => signInWithWatch(phone, undefined, { person, productId, firmware }),
    service: ({ production }) => void production.of(pairing).registered.set(mira.id, [watch]),
  } satisfies Pick<Scene, 'phone' | 'service'>;
}
