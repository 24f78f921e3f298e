import type { ProductId } from '@/app/config/productIds';

/** Each product with its name at the services, and what else its devices are called there. */
const products: readonly [id: ProductId, name: string, ...otherNames: string[]][] = [
  ['pemra4', 'Pemra4'],
  ['pemra4hr', 'Pemra4HR'],
  ['halvo', 'Halvo', 'HalvoRegular', 'HalvoPetite'],
  ['dashel2', 'Dashel2'],
  ['corvik3', 'Corvik3'],
  ['corvik3Lite', 'Corvik3Lite'],
  ['tamsa', 'Tamsa'],
  ['virell', 'Virell'],
  ['oryne', 'Oryne', 'OrynePremium'],
  ['tamsaPlus', 'TamsaPlus'],
  ['virellPlus', 'VirellPlus'],
  ['corvik4Lite', 'Corvik4Lite'],
  ['corvik4', 'Corvik4'],
];

const same = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

const idOf = (name: string): ProductId | undefined =>
  products.find(([, ...names]) => names.some((known) => same(known, name)))?.[0];

/** The product that the services list under the name. */
export const getType = (name: string): ProductId | 'unknown' => idOf(name) ?? 'unknown';

/** Devices write some of the names with a blank. */
export function getTypeByModel(name: string): ProductId | '' {
  const spaced = same(name, 'Pemra4 HR') || same(name, 'Corvik3 Lite');
  return idOf(spaced ? name.replace(' ', '') : name) ?? '';
}

/** The name under which the firmware service knows the product. */
export function getProductNameByType(id: string): string {
  if (id === 'halvoPetite') return 'HalvoPetite';
  return products.find(([known]) => known === id)?.[1] ?? '';
}

/** The name for a model as the device itself reports it, in any case. */
export function convertToProductNameByType(model: string): string {
  const ownName = ['HalvoPetite', 'Morvex'].find((name) => same(name, model));
  if (ownName) return ownName;
  if (same(model, 'HalvoRegular')) return 'Halvo';
  return products.find(([id]) => same(id, model))?.[1] ?? '';
}

const inBluetoothNames: readonly [product: string, short: string][] = [
  ['halvo', 'halvo'],
  ['pemra4', 'pemra4'],
  ['corvik3lite', 'ck3lite'],
  ['corvik4lite', 'ck4lite'],
  ['tamsaplus', 'tamsa+'],
  ['virellplus', 'virell+'],
];

/** How the Bluetooth name of a watch shows the product, given its firmware's product name in lower case. */
export const otaProductNameHelper = (product: string): string =>
  inBluetoothNames.find(([part]) => product.includes(part))?.[1] ?? product;

/** The watches whose history the phone pulls. */
export const checkDeviceType = (id: string | null | undefined): boolean =>
  ['halvo', 'virell', 'virellPlus'].includes(id ?? '') || (id ?? '').includes('pemra');
