import { isDashel2, isFromAlpha, isHalvo } from '@/device/products';

/** The watches that show a code to scan. */
export const pairsByCode = (type?: string): boolean =>
  isHalvo(type) || isDashel2(type) || isFromAlpha(type);
