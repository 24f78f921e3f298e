/** The native modules that we serve ourselves where the host app brings none. Each is read at its first call. */
export const ownModules: Record<string, () => Promise<object>> = {
  BluetoothUtilsModule: () => import('./bluetoothSettings'),
  CalendarUtilsModule: () => import('./calendar'),
  DatePatternUtilsModule: () => import('./datePattern'),
  PermissionUtilsModule: () => import('./permissionRequests'),
  ScreenIdleModule: () => import('./screenIdle'),
};
