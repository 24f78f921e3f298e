import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import { plainRoute } from '@/screens/plain/plainRoute';

export const IoTRouteConfig: RouteMap = {
  ScaleSelectGoalType: plainRoute('Set your goal'),
  ScaleWeightGoal: plainRoute('Goal weight'),
  ScaleDeviceConnect: plainRoute('Set up'),
  ScalePermissions: plainRoute('Bluetooth'),
  ScaleScanDevices: plainRoute('Searching'),
  ScalePairingHint: plainRoute('Setup'),
  ScaleDeviceConnectFailed: plainRoute('Not set up'),
  ScaleOperate: plainRoute('The scale'),
  ScaleScreensCustiomization: plainRoute('Screens'),
  ScaleAddWeightMeasurement: plainRoute('Add a weigh-in'),
  MembersManagement: plainRoute('Members'),
  DeleteMaster: plainRoute('New master'),
  ScaleUnknownMeasurement: plainRoute('Unknown weigh-ins'),
  ScaleDeviceManagementResult: plainRoute('Done'),
  SyncToAppleHealth: plainRoute('Apple Health'),
  SyncToGoogleFit: plainRoute('Google Fit'),
  WifiSetupHome: plainRoute('Wi-Fi'),
  ChooseWifi: plainRoute('Wi-Fi'),
  ManualConfig: plainRoute('Wi-Fi'),
  QuickWifiSetup: plainRoute('Wi-Fi'),
  IOSWifiSetUp: plainRoute('Wi-Fi'),
  InvitationHome: plainRoute('Invite'),
  InvitationQrCode: plainRoute('Invite'),
  InvitationInstallApp: plainRoute('Invite'),
  InvitationAccepted: plainRoute('You are invited to join Tarvel'),
  SetupByRole: plainRoute('Set up your scale'),
  InputProfile: plainRoute('Profile'),
  IoTMain: { screen: laterScreen(async () => (await import('./IoTMain')).IoTMain) },
  ScaleTutorial: {
    screen: laterScreen(async () => (await import('./PlainTutorial')).PlainTutorial),
  },
  ScaleSettings: plainRoute('Scale settings'),
};
