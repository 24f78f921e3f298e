export const general = {
  exitHint: 'Press the return button again to exit.',
  OK: 'OK',
  CANCEL: 'CANCEL',
  unpairError: 'Delete failed',
  outLineAlert: 'Network is unavailable, please try again later',
  menuEarphones: 'Earphones',
  menuSmartwatches: 'Smartwatches',
  tarvel: 'Tarvel',
  ebrolt: 'Ebrolt',
  quendo: 'Quendo',
} as const;
