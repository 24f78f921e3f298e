/*
 * Pairs Mira with a Corvik4 and calls `wear(0)` on what the phone half returns; the service half
 * is used unchanged.
 */
import { CORVIK4 } from '@/app/config/productIds';
import { miraWears } from '../parts/miraWears';
import type { Scene } from '../Scene';

const watch = {
  serialNumber: '220611004108',
  product: 'Corvik4',
  deviceName: 'Corvik4 9B1C',
  macAddress: 'AA:BB:CC:DD:9B:1C',
};
const paired = miraWears(watch, CORVIK4, 'CK4_V1.12.0_R1');

export const scene: Scene = {
  name: 'first day',
  title: 'Signed in, on the first day with a watch',
  phone: (phone) => paired.phone(phone).wear(0),
  service: paired.service,
};
