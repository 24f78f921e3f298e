/*
 * Presents the phone's simulated link to a wearable under the names that the app's contract asks
 * for. It holds no state of its own: scanning, connecting and the answers about the device go to
 * that one link.
 */
import type { WearableModule } from '@/device/contract/link';
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'WearableModule',
  create: ({ devices, devices: { link }, permissions }) =>
    ({
      init: (deviceType) => link.setModel(deviceType),
      // Compares the device with the model that init set, so init has to come first with the right
      // type.
      initProtocol: () => link.device?.type === link.model,
      enableBleNotify: () => Boolean(link.device),
      // An iPhone counts its Bluetooth as off for an app that may not use it.
      isBluetoothOpen: () =>
        link.isBluetoothOn &&
        (devices.os !== 'ios' || permissions.answerOf('Nearby devices') === 'granted'),
      setScanTimeout: (seconds) => {
        link.scanSeconds = seconds;
      },
      scan: (on) => link.scan(on),
      isScanning: () => link.isScanning,
      devices: () => link.found,
      connect: (device) => link.connect(device),
      disconnect: () => link.end(),
      // The same call as connect but without a device, which leaves the choice of one to the link.
      reconnect: () => link.connect(),
      isAutoConnect: () => link.reconnectsByItself,
      getCurrentDevice: () => link.device?.record ?? null,
      getState: () => link.state,
      listSupportProtocol: () => link.capabilities,
      isSupportedProtocol: (name) => link.capabilities.includes(name),
      navigateToNativeOtaPage: (url) => link.showOtaPage(url),
    }) satisfies WearableModule,
};
