import type { StackNavigationOptions } from '@react-navigation/stack';
import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';

/** Pages that are left by their own buttons alone. */
const held: StackNavigationOptions = { gestureEnabled: false };

/** From the choice of a device to a paired one, and what can be done with it afterwards. */
export const DeviceRouteConfig: RouteMap = {
  SettingDevice: {
    screen: laterScreen(async () => (await import('./SettingDevice/SettingDevice')).SettingDevice),
  },
  DeviceTypes: {
    screen: laterScreen(async () => (await import('./DeviceTypes/DeviceTypes')).DeviceTypes),
  },
  DeviceAndHeadphone: {
    screen: laterScreen(
      async () => (await import('./DeviceAndHeadphone/DeviceAndHeadphone')).DeviceAndHeadphone,
    ),
  },
  DeviceConfirm: {
    screen: laterScreen(async () => (await import('./DeviceConfirm/DeviceConfirm')).DeviceConfirm),
  },
  Scan: { screen: laterScreen(async () => (await import('./Scan/Scan')).Scan) },
  BlueToothConfirm: {
    screen: laterScreen(
      async () => (await import('./BlueToothConfirm/BlueToothConfirm')).BlueToothConfirm,
    ),
  },
  DeviceSelect: {
    screen: laterScreen(async () => (await import('./DeviceSelect/DeviceSelect')).DeviceSelect),
  },
  PairingDone: {
    screen: laterScreen(async () => (await import('./PairingDone/PairingDone')).PairingDone),
    options: held,
  },
  Setup: { screen: laterScreen(async () => (await import('./Setup/Setup')).Setup) },
  Update: {
    screen: laterScreen(async () => (await import('./Update/Update')).Update),
    options: held,
  },
  BlueTip: { screen: laterScreen(async () => (await import('./BlueTip/BlueTip')).BlueTip) },
  DeviceConnectingIOS: {
    screen: laterScreen(
      async () => (await import('./DeviceConnectingIOS/DeviceConnectingIOS')).DeviceConnectingIOS,
    ),
  },
};
