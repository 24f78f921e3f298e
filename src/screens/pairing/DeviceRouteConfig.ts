import type { StackNavigationOptions } from '@react-navigation/stack';
import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import type { TipParams } from './BlueTip/BlueTip';
import type { ChoiceParams } from './DeviceTypes/useChoice';
import type { DoneParams } from './PairingDone/PairingDone';
import type { PairingParams } from './PairingParams';
import type { SetupParams } from './Setup/Setup';
import type { UpdateParams } from './Update/useUpdate';

declare module '@/app/navigation/routes' {
  interface PageParams {
    SettingDevice: { isFromSetting: boolean };
    DeviceTypes: ChoiceParams;
    DeviceAndHeadphone: PairingParams;
    DeviceConfirm: PairingParams;
    Scan: PairingParams;
    BlueToothConfirm: PairingParams;
    DeviceSelect: PairingParams;
    DeviceConnectingIOS: PairingParams;
    PairingDone: DoneParams;
    Setup: SetupParams;
    Update: UpdateParams;
    BlueTip: TipParams;
  }
}

/** Pages that are left by their own buttons alone. */
const held: StackNavigationOptions = { gestureEnabled: false };

/** From the choice of a device to a paired one, and what can be done with it afterwards. */
export const DeviceRouteConfig = {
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
} satisfies RouteMap;
