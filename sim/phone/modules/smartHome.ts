import type { PhoneModule } from '../Phone';

const powerStates = { notAllowed: 3, off: 4, on: 5 };

/** The link to scales, which alone can tell Bluetooth that is off from Bluetooth that the app may not use. */
export const module: PhoneModule = {
  name: 'SmartHomeModule',
  create: ({ permissions, devices }) => ({
    getBluetoothPowerState: () => {
      if (permissions.answerOf('Nearby devices') !== 'granted') return powerStates.notAllowed;
      return devices.link.isBluetoothOn ? powerStates.on : powerStates.off;
    },
  }),
};
