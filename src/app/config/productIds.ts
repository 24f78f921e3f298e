/**
 * Names the products by literal strings, from which the ProductId union is built. The table in
 * products.ts is keyed by that union, so an id added to it does not compile until it has an entry
 * there.
 */
export const DASHEL2 = 'dashel2' as const;
export const HALVO = 'halvo' as const;
export const CORVIK3 = 'corvik3' as const;
export const CORVIK3LITE = 'corvik3Lite' as const;
export const PEMRA4 = 'pemra4' as const;
export const VIRELL = 'virell' as const;
export const TAMSA = 'tamsa' as const;
export const ORYNE = 'oryne' as const;
/**
 * Not part of ProductId, so it has no product entry.
 */
export const NODEVICE = '' as const;
export const TAMSAPLUS = 'tamsaPlus' as const;
export const CORVIK4 = 'corvik4' as const;
export const CORVIK4LITE = 'corvik4Lite' as const;
export const VIRELLPLUS = 'virellPlus' as const;

/** What names a watch or earbuds in device records, the device table and stored data. */
export type ProductId =
  | typeof DASHEL2
  | typeof HALVO
  | typeof CORVIK3
  | typeof CORVIK3LITE
  | typeof PEMRA4
  | 'pemra4hr'
  | typeof VIRELL
  | typeof TAMSA
  | typeof ORYNE
  | typeof TAMSAPLUS
  | typeof CORVIK4
  | typeof CORVIK4LITE
  | typeof VIRELLPLUS;
