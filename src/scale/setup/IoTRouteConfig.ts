import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import { ScaleSettingsRouteConfig } from '@/scale/settings/ScaleSettingsRouteConfig';
import type { errorType } from './registration/progress';

interface FromSettings {
  isFromSetting: boolean;
}

declare module '@/app/navigation/routes' {
  interface PageParams {
    SetupByRole: { goBack: boolean };
    WifiSetupHome: FromSettings;
    IOSWifiSetUp: FromSettings;
    InvitationHome: FromSettings;
    InvitationInstallApp: FromSettings;
    InvitationQrCode: FromSettings;
    InvitationAccepted: { code: string; product: string };
    ScaleDeviceConnectFailed: { type: errorType };
  }
}

export const IoTRouteConfig = {
  ScaleSelectGoalType: {
    screen: laterScreen(
      async () => (await import('./goal/ScaleSelectGoalType')).ScaleSelectGoalType,
    ),
  },
  ScaleWeightGoal: {
    screen: laterScreen(async () => (await import('./goal/ScaleWeightGoal')).ScaleWeightGoal),
  },
  ScaleDeviceConnect: {
    screen: laterScreen(async () => (await import('./registration')).ScaleDeviceConnectPage),
    options: { gestureEnabled: false },
  },
  ScalePermissions: {
    screen: laterScreen(async () => (await import('./registration')).ScalePermissionsPage),
  },
  ScaleScanDevices: {
    screen: laterScreen(async () => (await import('./registration')).ScaleScanDevicesPage),
  },
  ScalePairingHint: {
    screen: laterScreen(async () => (await import('./registration')).ScalePairingHintPage),
  },
  ScaleDeviceConnectFailed: {
    screen: laterScreen(async () => (await import('./registration')).ScaleDeviceConnectFailedPage),
    options: { gestureEnabled: false },
  },
  ScaleAddWeightMeasurement: {
    screen: laterScreen(
      async () =>
        (await import('@/scale/dashboard/ScaleAddWeightMeasurementPage'))
          .ScaleAddWeightMeasurementPage,
    ),
  },
  WifiSetupHome: {
    screen: laterScreen(async () => (await import('./wifi/WifiSetupHome')).WifiSetupHomePage),
  },
  ChooseWifi: {
    screen: laterScreen(async () => (await import('./wifi/ChooseWifi')).ChooseWifiPage),
  },
  ManualConfig: {
    screen: laterScreen(async () => (await import('./wifi/ManualConfig')).ManualConfigPage),
  },
  QuickWifiSetup: {
    screen: laterScreen(async () => (await import('./wifi/QuickWifiSetup')).QuickWifiSetupPage),
  },
  IOSWifiSetUp: {
    screen: laterScreen(async () => (await import('./wifi/IOSWifiSetUp')).IOSWifiSetUpPage),
  },
  InvitationHome: {
    screen: laterScreen(async () => (await import('./invitation/InvitationHome')).InvitaionPage),
  },
  InvitationQrCode: {
    screen: laterScreen(
      async () => (await import('./invitation/InvitationQrCode')).InvitationQrCodePage,
    ),
  },
  InvitationInstallApp: {
    screen: laterScreen(
      async () => (await import('./invitation/InvitationInstallApp')).InvitationInstallAppPage,
    ),
  },
  InvitationAccepted: {
    screen: laterScreen(
      async () => (await import('./invitation/InvitationAccepted')).InvitationAcceptedPage,
    ),
  },
  SetupByRole: {
    screen: laterScreen(async () => (await import('./role/SetupByRole')).ScaleRoleSelectionPage),
  },
  InputProfile: {
    screen: laterScreen(async () => (await import('./role/InputProfile')).InputProfile),
  },
  IoTMain: {
    screen: laterScreen(
      async () => (await import('../dashboard/IOTDrawerNavigator')).IOTDrawerNavigator,
    ),
  },
  ...ScaleSettingsRouteConfig,
} satisfies RouteMap;
