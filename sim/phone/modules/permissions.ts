/*
 * Answers permission checks and requests by Android's names from the phone's shared permissions,
 * and asks in a dialog to switch location services on.
 */
import type { LocationDialog } from '@/platform/phonePort';
import type { PhoneModule } from '../Phone';

/** Android 12 asks for the precise location only together with the approximate one. */
const isIgnored = (name: string, names: string[], apiLevel: number) =>
  apiLevel >= 31 && name === 'ACCESS_FINE_LOCATION' && !names.includes('ACCESS_COARSE_LOCATION');

export const module: PhoneModule = {
  name: 'Permissions',
  create: (phone, { dialogs, permissions } = phone) => ({
    // On an iPhone Android's checks find nothing granted.
    check: (name: string) => phone.state.os === 'android' && permissions.isGranted(name),
    // On API level 31, ACCESS_FINE_LOCATION alone is 'denied' without a question; with
    // ACCESS_COARSE_LOCATION in the same list, both are asked for.
    request: (names: string[]) =>
      Object.fromEntries(
        names.map((name) => [
          name,
          isIgnored(name, names, phone.state.apiLevel) ? 'denied' : permissions.ask(name),
        ]),
      ),
    requireLocationServices: async ({ message, ok, cancel }: LocationDialog) => {
      if (permissions.locationServices) return 'already-enabled';
      const buttons = [cancel, ok];
      const pressed = await dialogs.show({ message, buttons });
      // Anything but the ok button ends in a rejection, a dialog closed without a button included,
      // since its index finds no text.
      if (buttons[pressed] !== ok) throw new Error('Location services are off');
      permissions.setLocationServices(true);
      return 'enabled';
    },
    openAppSettings: () => permissions.openSettings(),
  }),
};
