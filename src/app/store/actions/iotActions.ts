import type {
  EbroltDevice,
  EbroltIntake,
  EbroltManualReminder,
  EbroltState,
} from '../types/ebrolt';
import type { QuendoState } from '../types/quendo';
import type { TarvelState } from '../types/tarvel';
import { declare } from './declare';

type Scale<Field extends keyof TarvelState> = Partial<TarvelState[Field]>;
type Bottle<Field extends keyof EbroltState> = Partial<EbroltState[Field]>;

export const iotActions = {
  refreshing: declare<boolean>('REFRESHING'),
  selectIotProduct: declare<string>('SELECT_IOT_PRODUCT'),

  tarvelWifiInfo: declare<Scale<'wifiInfo'>>('TARVEL_WIFI_INFO'),
  tarvelDeviceInfo: declare<Scale<'deviceInfo'>>('TARVEL_DEVICE_INFO'),
  clearTarvelDeviceInfo: declare<TarvelState['deviceInfo']>('CLEAR_TARVEL_DEVICE_INFO'),
  tarvelUserInfo: declare<Scale<'userInfo'>>('TARVEL_USER_INFO'),
  tarvelInvitationToken: declare<Scale<'tokenInfo'>>('TARVEL_INVITE_TOKEN'),
  tarvelExtraProfile: declare<Scale<'extraProfile'>>('TARVEL_EXTRA_PROFILE'),
  tarvelMonthlyMeasurements: declare<TarvelState['monthlyMeasurements']>('TARVEL_MONTHLY'),
  tarvelChartMeasurements: declare<Scale<'chartMeasurements'>>('TARVEL_CHART'),
  bodyCompositionUnit: declare<TarvelState['bodyCompositionUnit']>('TARVEL_BODY_COMPOSTION_UNIT'),
  otaUrl: declare<Scale<'otaUrl'>>('TARVEL_OTA_URL'),
  tarvelTutorialStatus: declare<Scale<'tutorial'>>('TARVEL_TUTORIAL_STATUS'),
  googleFitStatus: declare<Scale<'googleFitStatus'>>('TARVEL_GOOGLEFIT_STATUS'),
  tarvelMeasurementDetails: declare<TarvelState['measurementDetails']>(
    'TARVEL_MEASUREMENT_DETAILS',
  ),
  tarvelNotification: declare<Scale<'smartNotificationStatus'>>('TARVEL_NOTIFICATION'),

  quendoWifiInfo: declare<Partial<QuendoState['wifiInfo']>>('QUENDO_WIFI_INFO'),
  quendoDeviceInfo: {
    add: declare<QuendoState['deviceInfo']>('QUENDO_DEVICE_ADD'),
    del: declare<string>('QUENDO_DEVICE_DEL'),
    rep: declare<QuendoState['deviceInfo'] | undefined>('QUENDO_DEVICE_REP'),
  },
  quendoRecord: {
    add: declare<QuendoState['record']>('QUENDO_RECORD_ADD'),
    clear: declare<QuendoState['record'] | undefined>('QUENDO_RECORD_CLEAR'),
  },

  ebroltDeviceInfo: {
    add: declare<EbroltDevice[]>('EBROLT_DEVICE_ADD'),
    del: declare<string>('EBROLT_DEVICE_DEL'),
    rep: declare<EbroltDevice[] | undefined>('EBROLT_DEVICE_REP'),
  },
  ebroltGoals: declare<EbroltState['goals']>('EBROLT_GOAL'),
  ebroltCurrentDevice: declare<Bottle<'lastConnectedDevice'>>('EBROLT_CURRENT_DEVICE'),
  clearEbroltCurrentDevice: declare('CLEAR_EBROLT_CURRENT_DEVICE'),
  ebroltLatestFirmware: declare<EbroltState['latestFirmware']>('EBROLT_LATEST_FIRMWARE'),
  ebroltIntakes: declare<EbroltIntake[]>('EBROLT_INTAKES'),
  ebroltAppleHealth: {
    saveToAppleHealth: declare<unknown>('EBROLT_SAVETOAPPLEHEALTH'),
    updateUploadTime: declare<string>('EBROLT_UPDATEUPLOADTIME'),
  },
  ebroltUVConfig: declare<Bottle<'uvConfig'>>('EBROLT_UVCONFIG'),
  resetEbroltUVConfig: declare('RESET_EBROLT_UVCONFIG'),
  ebroltSettings: declare<Bottle<'settings'>>('EBROLT_SETTINGS'),
  resetEbroltSettings: declare('RESET_EBROLT_SETTINGS'),
  ebroltReminders: declare<Bottle<'reminders'>>('EBROLT_REMINDERS'),
  ebroltManualReminders: {
    add: declare<EbroltManualReminder>('EBROLT_ADD_MANUAL_REMINDERS'),
    del: declare<number>('EBROLT_DELETE_MANUAL_REMINDERS'),
    edit: declare('EBROLT_EDIT_MANUAL_REMINDERS'),
    batchInsert: declare<EbroltManualReminder[] | undefined>('EBROLT_INSERT_BATCH_REMINDERS'),
  },
};
