import type { ProductId } from '@/app/config/productIds';
import { productIds, products } from '@/app/config/products';

const same = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

const idOf = (name: string): ProductId | undefined =>
  productIds.find((id) => products[id].serviceNames.some((known) => same(known, name)));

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
  return products[id]?.serviceNames[0] ?? '';
}

/** The name for a model as the device itself reports it, in any case. */
export function convertToProductNameByType(model: string): string {
  const ownName = ['HalvoPetite', 'Morvex'].find((name) => same(name, model));
  if (ownName) return ownName;
  if (same(model, 'HalvoRegular')) return 'Halvo';
  return getProductNameByType(productIds.find((id) => same(id, model)) ?? '');
}

/** How the Bluetooth name of a watch shows the product, given its firmware's product name in lower case. */
export function otaProductNameHelper(product: string): string {
  const shown = productIds.find(
    (id) => products[id].inBluetoothName && product.includes(id.toLowerCase()),
  );
  return (shown && products[shown].inBluetoothName) ?? product;
}

/** The watches whose history the phone pulls. */
export const checkDeviceType = (id: string | null | undefined): boolean =>
  products[id ?? '']?.history === 'pulled';
