import type { LocationDialog } from '@/platform/phonePort';
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'Permissions',
  create: (phone, { dialogs, permissions } = phone) => ({
    // On an iPhone Android's checks find nothing granted.
    check: (name: string) => phone.state.os === 'android' && permissions.isGranted(name),
    request: (names: string[]) =>
      Object.fromEntries(names.map((name) => [name, permissions.ask(name)])),
    requireLocationServices: async ({ message, ok, cancel }: LocationDialog) => {
      if (permissions.locationServices) return 'already-enabled';
      const buttons = [cancel, ok];
      const pressed = await dialogs.show({ message, buttons });
      if (buttons[pressed] !== ok) throw new Error('Location services are off');
      permissions.setLocationServices(true);
      return 'enabled';
    },
    openAppSettings: () => permissions.openSettings(),
  }),
};
