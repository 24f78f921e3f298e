import { DeviceType } from '@/app/config/DeviceType';
import { productIds, products } from '@/app/config/products';
import type { HostOS } from '@/platform/phonePort';
import { people, type PairedDevice } from '../scenes/parts/people';

/** One watch or pair of earbuds, as it left the factory. */
export interface Unit {
  type: DeviceType;
  /** As it advertises itself: the model, and the last four digits of its address. */
  name: string;
  mac: string;
  serial: string;
  /** Who has used it with the app before. */
  owner?: string;
  /** Of a Virell Plus: 15, or 51 for the later series. */
  code?: 15 | 51;
  /** Shows itself to phones of this kind only. */
  only?: HostOS;
  /** Of a single earbud. */
  side?: 'left' | 'right';
}

const unit = (
  type: DeviceType,
  label: string,
  digits: string,
  serial: string,
  more: Partial<Unit> = {},
): Unit => ({
  type,
  name: `${label}${digits}`,
  mac: `AA:BB:CC:DD:${digits.slice(0, 2)}:${digits.slice(2)}`,
  serial,
  ...more,
});

/** An iPhone updates each earbud by itself. */
const singleEarbuds = (label: string, left: string, right: string, serial: string): Unit[] => [
  unit(DeviceType.Oryne, `${label}L_`, left, serial, { only: 'ios', side: 'left' }),
  unit(DeviceType.Oryne, `${label}R_`, right, serial, { only: 'ios', side: 'right' }),
];

const inTheShop: Unit[] = [
  unit(DeviceType.Halvo, 'Halvo ', '3F2A', '180412000731'),
  unit(DeviceType.Corvik4, 'Corvik4 ', '9B1C', '220611004108'),
  unit(DeviceType.VirellPlus, 'Virell+ ', '07DE', '210305001502', { code: 15 }),
  unit(DeviceType.VirellPlus, 'Virell+ ', '5150', '230918005150', { code: 51 }),
  unit(DeviceType.Pemra4Hr, 'Pemra4HR ', '6A08', '190227000608'),
  unit(DeviceType.Pemra4, 'Pemra4 ', '2B77', '190114002277'),
  unit(DeviceType.Virell, 'Virell ', '83E1', '200709008301'),
  unit(DeviceType.Dashel, 'Dashel2 ', '7C40', '170530007040'),
  unit(DeviceType.Corvik3, 'Corvik3 ', 'D2F5', '200118000205'),
  unit(DeviceType.Corvik3Lite, 'CK3Lite ', '1E9A', '201002001090'),
  unit(DeviceType.Corvik4Lite, 'CK4Lite ', '4D63', '220930004063'),
  unit(DeviceType.Tamsa, 'Tamsa ', 'B830', '210416008030'),
  unit(DeviceType.TamsaPlus, 'Tamsa+ ', 'C9A4', '220122009004'),
  unit(DeviceType.Oryne, 'Oryne_1BLE_', '5C11', '030402091104'),
  ...singleEarbuds('Oryne_1BLE', '5C12', '5C13', '030402091104'),
  // Too old to be updated by a phone.
  ...singleEarbuds('Oryne_1BLE', '0A01', '0A02', '010202020801'),
  // Premium.
  ...singleEarbuds('Oryne_2BLE', '7E21', '7E22', '040502101207'),
];

function typeOf(product: string): DeviceType | undefined {
  const id = productIds.find((known) => products[known].serviceNames.includes(product));
  return id && products[id].type;
}

const owned = (owner: string, device: PairedDevice): Unit[] => {
  const { product, deviceName, macAddress, serialNumber } = device;
  const type = typeOf(product);
  if (!type) return [];
  // Earbuds are registered by their address; their own number is another.
  const serial = type === DeviceType.Oryne ? '030402091104' : serialNumber;
  return [{ type, name: deviceName, mac: macAddress, serial, owner }];
};

/** What lies around the phone: one of each model to pair, and what the people of the service own. */
export const units: Unit[] = [
  ...inTheShop,
  ...people.flatMap(({ email, devices: own }) => own.flatMap((device) => owned(email, device))),
];
