import { devices } from '@/app/config/devices';
import type { ProductId } from '@/app/config/productIds';
import { hostInfo } from '@/platform/host';

export const SCALE = 'tarvel';

export type Offered = ProductId | typeof SCALE;

const SCALE_PLACE = 2;

/** The scale stands third among what the account can use. */
export function offeredProducts(types: readonly Offered[]): readonly Offered[] {
  if (types.length === 0 || types.includes(SCALE)) return types;
  return [...types.slice(0, SCALE_PLACE), SCALE, ...types.slice(SCALE_PLACE)];
}

/** Phones of one brand have no raised four. */
export function nameOf(type: string): string {
  const name = devices[type]?.name ?? '';
  return hostInfo().brand === 'OnePlus' ? name.replaceAll('⁴', '4') : name;
}
