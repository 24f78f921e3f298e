export const DASHEL2 = 'dashel2';
export const HALVO = 'halvo';
export const CORVIK3 = 'corvik3';
export const CORVIK3LITE = 'corvik3Lite';
export const PEMRA4 = 'pemra4';
export const VIRELL = 'virell';
export const TAMSA = 'tamsa';
export const ORYNE = 'oryne';
export const NODEVICE = '';
export const TAMSAPLUS = 'tamsaPlus';
export const CORVIK4 = 'corvik4';
export const CORVIK4LITE = 'corvik4Lite';
export const VIRELLPLUS = 'virellPlus';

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
