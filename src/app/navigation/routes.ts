/** The pages of the root stack. Those of a tab of the watch's home are there too, until that tab takes them in. */
export type RootRoute =
  // The start
  | 'Launch'
  | 'Test'
  // To an account
  | 'Register'
  | 'Login'
  | 'Logon'
  | 'Forgot'
  | 'Country'
  | 'Name'
  | 'Avatar'
  | 'SelectPic'
  | 'Gender'
  | 'Height'
  | 'Weight'
  | 'Birth'
  | 'SelectGoals'
  | 'Steps'
  | 'Distance'
  | 'Active'
  | 'Calories'
  | 'Goals'
  // To a device
  | 'DeviceCategorySelection'
  | 'ChooseDeviceCategory'
  | 'SelectDevice'
  | 'SelectEarPhone'
  | 'EnableBle'
  | 'SettingDevice'
  | 'DeviceTypes'
  | 'DeviceAndHeadphone'
  | 'DeviceConfirm'
  | 'Scan'
  | 'BlueToothConfirm'
  | 'DeviceSelect'
  | 'PairingDone'
  | 'Setup'
  | 'Update'
  | 'BlueTip'
  | 'DeviceConnectingIOS'
  // The watch
  | 'Main'
  | 'Share'
  | 'LineChart'
  | 'TodayGoal'
  | 'Calendar'
  | 'Summary'
  | 'HistorySport'
  | 'SportShare'
  | 'ReminderList'
  | 'EditReminder'
  | 'EditReminderOne'
  | 'ReminderItemsSelect'
  | 'WFStore'
  | 'WFSelect'
  | 'WFCreate'
  | 'WFShow'
  | 'WFWallpapers'
  | 'WFWidgets'
  | 'WFChoose'
  // The settings
  | 'Settings'
  | 'SettingsEarBuds'
  | 'Camera'
  | 'Photo'
  | 'NightMode'
  | 'CustomWatchButtons'
  | 'Applications'
  | 'AnswersHome'
  | 'AnswersEdit'
  | 'Calibration'
  | 'Logout'
  | 'LogoutWithMessage'
  // The earbuds
  | 'OryneOTAMain'
  | 'OryneOTAPutOutDevice'
  | 'OryneOTAPutOutDeviceRight'
  | 'OryneOTAScanDevice'
  | 'OryneOTAConnect'
  | 'OryneOTACheckingUpdate'
  | 'OryneOTAMacFlow'
  | 'OryneOTAProgress'
  // The scale
  | 'IoTMain'
  | 'SetupByRole'
  | 'InputProfile'
  | 'ScaleSelectGoalType'
  | 'ScaleWeightGoal'
  | 'WifiSetupHome'
  | 'IOSWifiSetUp'
  | 'QuickWifiSetup'
  | 'ChooseWifi'
  | 'ManualConfig'
  | 'ScalePairingHint'
  | 'ScalePermissions'
  | 'ScaleScanDevices'
  | 'ScaleDeviceConnect'
  | 'ScaleDeviceConnectFailed'
  | 'InvitationHome'
  | 'InvitationQrCode'
  | 'InvitationInstallApp'
  | 'InvitationAccepted'
  | 'ScaleAddWeightMeasurement'
  | 'ScaleSettings'
  | 'ScaleTutorial'
  | 'ScaleOperate'
  | 'MembersManagement'
  | 'DeleteMaster'
  | 'ScaleScreensCustiomization'
  | 'ScaleDeviceManagementResult'
  | 'ScaleUnknownMeasurement'
  | 'SyncToAppleHealth'
  | 'SyncToGoogleFit'
  // What interrupts whatever is open
  | 'commonAlertPage'
  | 'ChangePasswordSuccess'
  // No way leads to these
  | 'Blank'
  | 'SleepDayChart'
  | 'EarphoneMain';

/** The pages within the tabs of the scale's home, by tab. */
export interface ScaleTabs {
  ScaleDashboardBase: 'ScaleDashboard' | 'ScaleChart' | 'Information';
  ScaleHistoryBase: 'ScaleHistory' | 'MeasurementsDetails';
  ScaleGoalBase: 'ScaleGoal' | 'EditGoal';
}

/** The bottle's home has a name, and no page yet: no way leads there. */
type Unbuilt = 'Ebrolt';

export type StackRoute = RootRoute | Unbuilt;

/** Every page that can be gone to by its name. */
export type Route = StackRoute | ScaleTabs[keyof ScaleTabs];

/** What a page may be opened with. The maps of the pages add what theirs take. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface PageParams {}

/** Any of it may be missing. */
export type ParamsOf<Name extends Route> = Name extends keyof PageParams
  ? Partial<PageParams[Name]>
  : undefined;
