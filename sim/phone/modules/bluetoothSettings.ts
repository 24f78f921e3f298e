/*
 * Stands in for the system's Bluetooth settings with a dialog of two buttons, whose answer
 * switches the link. The app's call returns before anything is pressed.
 */
import type { BluetoothUtilsModule } from '@/device/contract/commands';
import type { PhoneModule } from '../Phone';

const buttons = ['Off', 'On'];

export const module: PhoneModule = {
  name: 'BluetoothUtilsModule',
  create: ({ devices: { link }, dialogs }) =>
    ({
      openBluetoothSetting: () => {
        void dialogs.show({ title: 'Settings', message: 'Bluetooth', buttons }).then((pressed) => {
          // A closed dialog gives -1 and changes nothing.
          if (pressed >= 0) link.setBluetooth(buttons[pressed] === 'On');
        });
      },
    }) satisfies BluetoothUtilsModule,
};
