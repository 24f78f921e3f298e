import { DASHEL2 } from '@/app/config/productIds';
import { area as pairing } from '../service/areas/pairing';
import { mira, type PairedDevice } from './parts/people';
import { signInWithWatch } from './parts/signInWithWatch';
import type { Scene } from './Scene';

/** From the shop. */
const watch: PairedDevice = {
  serialNumber: '170530007040',
  product: 'Dashel2',
  deviceName: 'Dashel2 7C40',
  macAddress: 'AA:BB:CC:DD:7C:40',
};

export const scene: Scene = {
  name: 'dashel',
  title: 'Signed in, with a Dashel2',
  phone: (phone) => {
    const person = { ...mira, devices: [watch] };
    signInWithWatch(phone, undefined, { person, productId: DASHEL2, firmware: 'X_V1.12.0_Y' });
  },
  service: ({ production }) => void production.of(pairing).registered.set(mira.id, [watch]),
};
