/*
 * Signs in Mira with a watch that is new to her. The production service gets the same watch
 * registered under her id, so that phone and service agree.
 */
import { CORVIK4 } from '@/app/config/productIds';
import { area as pairing } from '../service/areas/pairing';
import { mira, type PairedDevice } from './parts/people';
import { signInWithWatch } from './parts/signInWithWatch';
import type { Scene } from './Scene';

/** From the shop. */
const watch: PairedDevice = {
  serialNumber: '220611004108',
  product: 'Corvik4',
  deviceName: 'Corvik4 9B1C',
  macAddress: 'AA:BB:CC:DD:9B:1C',
};

export const scene: Scene = {
  name: 'first day',
  title: 'Signed in, on the first day with a watch',
  phone: (phone) => {
    // A copy, because other scenes share `mira` and rely on her empty list of devices.
    const person = { ...mira, devices: [watch] };
    signInWithWatch(phone, undefined, { person, productId: CORVIK4, firmware: 'CK4_V1.12.0_R1' });
    phone.devices.get(watch.deviceName).wear(0);
  },
  service: ({ production }) => void production.of(pairing).registered.set(mira.id, [watch]),
};
