export { ScaleDeviceConnectPage } from './ScaleDeviceConnect';
export { ScaleDeviceConnectFailedPage } from './ScaleDeviceConnectFailed';
export { ScalePairingHintPage } from './ScalePairingHint';
export { ScalePermissionsPage } from './ScalePermissions';
export { ScaleScanDevicesPage } from './ScaleScanDevices';
