/*
 * Has Mira wear a Dashel2. One description of the watch serves both the phone and the service, so
 * they agree on it.
 */
import { DASHEL2 } from '@/app/config/productIds';
import { miraWears } from './parts/miraWears';
import type { Scene } from './Scene';

const watch = {
  serialNumber: '170530007040',
  product: 'Dashel2',
  deviceName: 'Dashel2 7C40',
  macAddress: 'AA:BB:CC:DD:7C:40',
};

export const scene: Scene = {
  name: 'dashel',
  title: 'Signed in, with a Dashel2',
  ...miraWears(watch, DASHEL2, 'X_V1.12.0_Y'),
};
