/*
 * Passes the app's questions about permissions and settings through `call` to the page around the
 * frame, under the module name "Permissions". Nothing is decided or remembered here.
 */
import { call } from './page';
import type { LocationDialog, PermissionResult } from './phonePort';

export const androidPermissions = {
  check: (name: string): Promise<boolean> => call('Permissions', 'check', name),

  request: <Name extends string>(names: Name[]): Promise<Record<Name, PermissionResult>> =>
    call('Permissions', 'request', names),
};

export const requireLocationServices = (dialog: LocationDialog): Promise<string> =>
  call('Permissions', 'requireLocationServices', dialog);

export const openAppSettings = (): Promise<void> => call('Permissions', 'openAppSettings');
