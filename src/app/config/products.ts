import { DeviceType } from './DeviceType';
import type { ProductId } from './productIds';

export interface Product {
  /** As people read it. */
  name: string;
  /** As texts about its firmware have it. */
  productionName: string;
  firmwareName: string;
  /** Its name at the services, and what else its devices are called there. */
  serviceNames: readonly [name: string, ...otherNames: string[]];
  /** How its Bluetooth name shows it, where that isn't the name of its firmware. */
  inBluetoothName?: string;
  /** What the native link module calls the model. */
  type: DeviceType;
  /** Products of one family are paired and tell their steps in the same way. */
  family: 'halvo' | 'pemra4' | 'virell' | 'dashel2' | 'corvik3' | 'corvik4' | 'oryne';
  /** The form in which it tells its firmware: one of `services/firmware/families`. */
  firmware: 'lettered' | 'alpha' | 'virell' | 'virellPlus' | 'oryne';
  /** How its steps, nights and heart rates reach the phone: the watch is asked for them, or sends them by itself. */
  history: 'pulled' | 'pushed';
  /** Some measure the body's temperature only after the app has had them do it once. */
  temperature: 'none' | 'measured' | 'measuredOnceAsked';
}

const entries: Record<ProductId, Product> = {
  virellPlus: {
    name: 'Virell+',
    productionName: 'Virell+',
    firmwareName: 'VirellPlus',
    serviceNames: ['VirellPlus'],
    inBluetoothName: 'virell+',
    type: DeviceType.VirellPlus,
    family: 'virell',
    firmware: 'virellPlus',
    history: 'pulled',
    temperature: 'measured',
  },
  tamsaPlus: {
    name: 'Tamsa+',
    productionName: 'Tamsa+',
    firmwareName: 'TamsaPlus',
    serviceNames: ['TamsaPlus'],
    inBluetoothName: 'tamsa+',
    type: DeviceType.TamsaPlus,
    family: 'corvik4',
    firmware: 'alpha',
    history: 'pushed',
    temperature: 'measuredOnceAsked',
  },
  oryne: {
    name: 'Oryne',
    productionName: 'Oryne',
    firmwareName: 'Oryne',
    serviceNames: ['Oryne', 'OrynePremium'],
    type: DeviceType.Oryne,
    family: 'oryne',
    firmware: 'oryne',
    history: 'pushed',
    temperature: 'none',
  },
  virell: {
    name: 'Virell',
    productionName: 'Virell',
    firmwareName: 'Virell',
    serviceNames: ['Virell'],
    type: DeviceType.Virell,
    family: 'virell',
    firmware: 'virell',
    history: 'pulled',
    temperature: 'none',
  },
  tamsa: {
    name: 'Tamsa',
    productionName: 'Tamsa',
    firmwareName: 'Tamsa',
    serviceNames: ['Tamsa'],
    type: DeviceType.Tamsa,
    family: 'corvik3',
    firmware: 'alpha',
    history: 'pushed',
    temperature: 'none',
  },
  halvo: {
    name: 'Halvo',
    productionName: 'Halvo',
    firmwareName: 'HalvoRivanta',
    serviceNames: ['Halvo', 'HalvoRegular', 'HalvoPetite'],
    inBluetoothName: 'halvo',
    type: DeviceType.Halvo,
    family: 'halvo',
    firmware: 'lettered',
    history: 'pulled',
    temperature: 'none',
  },
  pemra4hr: {
    name: 'Pemra⁴HR',
    productionName: 'Pemra4HR',
    firmwareName: 'Pemra4HR',
    serviceNames: ['Pemra4HR'],
    type: DeviceType.Pemra4Hr,
    family: 'pemra4',
    firmware: 'lettered',
    history: 'pulled',
    temperature: 'none',
  },
  pemra4: {
    name: 'Pemra⁴',
    productionName: 'Pemra4',
    firmwareName: 'Pemra4',
    serviceNames: ['Pemra4'],
    inBluetoothName: 'pemra4',
    type: DeviceType.Pemra4,
    family: 'pemra4',
    firmware: 'lettered',
    history: 'pulled',
    temperature: 'none',
  },
  dashel2: {
    name: 'Dashel²',
    productionName: 'Dashel2',
    firmwareName: 'Dashel2',
    serviceNames: ['Dashel2'],
    type: DeviceType.Dashel,
    family: 'dashel2',
    firmware: 'alpha',
    history: 'pushed',
    temperature: 'none',
  },
  corvik3: {
    name: 'Corvik³',
    productionName: 'Corvik3',
    firmwareName: 'Corvik3',
    serviceNames: ['Corvik3'],
    type: DeviceType.Corvik3,
    family: 'corvik3',
    firmware: 'alpha',
    history: 'pushed',
    temperature: 'none',
  },
  corvik3Lite: {
    name: 'Corvik³ Lite',
    productionName: 'Corvik3 Lite',
    firmwareName: 'Corvik3Lite',
    serviceNames: ['Corvik3Lite'],
    inBluetoothName: 'ck3lite',
    type: DeviceType.Corvik3Lite,
    family: 'corvik3',
    firmware: 'alpha',
    history: 'pushed',
    temperature: 'none',
  },
  corvik4Lite: {
    name: 'Corvik⁴ Lite',
    productionName: 'Corvik4Lite',
    firmwareName: 'Corvik4Lite',
    serviceNames: ['Corvik4Lite'],
    inBluetoothName: 'ck4lite',
    type: DeviceType.Corvik4Lite,
    family: 'corvik4',
    firmware: 'alpha',
    history: 'pushed',
    temperature: 'measuredOnceAsked',
  },
  corvik4: {
    name: 'Corvik⁴',
    productionName: 'Corvik4',
    firmwareName: 'Corvik4',
    serviceNames: ['Corvik4'],
    type: DeviceType.Corvik4,
    family: 'corvik4',
    firmware: 'alpha',
    history: 'pushed',
    temperature: 'measuredOnceAsked',
  },
};

/**
 * The watches and earbuds, in the order in which they are offered. An id that comes from a record or a service may have
 * no entry.
 */
export const products: typeof entries & Readonly<Record<string, Product | undefined>> = entries;

export const productIds = Object.keys(entries) as ProductId[];

/** Some model names of the link module stand for no product. */
export const productOf = (model: DeviceType): ProductId | undefined =>
  productIds.find((id) => products[id].type === model);
