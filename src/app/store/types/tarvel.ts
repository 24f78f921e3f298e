export type ScaleWeightUnit = 'KG' | 'LB';

export interface ScaleFirmwareVersion {
  /** The build; from 19 on a scale has the confirmation sound. */
  version: number;
  /** As it is shown. */
  qvdVersion: string;
}

export interface ScaleBatteryInfo {
  status: 'FULL' | 'MEDIUM' | 'LOW' | 'DISABLED';
}

/** The scale as the service knows it. There is none while it has no `macAddress`, whatever else it holds. */
export interface ScaleDeviceInfo {
  macAddress?: string;
  /** One with a colon only holds the place until the scale has told its own. */
  serialNumber?: string;
  deviceName?: string;
  weightUnit?: ScaleWeightUnit;
  city?: string;
  latitude?: number;
  longitude?: number;
  secretKey?: string;
  // Read one by one, and empty when the service has none.
  firmwareInformation?: Partial<ScaleFirmwareVersion>;
  batteryInfo?: Partial<ScaleBatteryInfo>;
  soundStatus?: boolean;
}

/** What a person is known by on one scale. */
export interface ScaleRoleInfo {
  /** Their slot, 1 to 8. */
  userIndex?: number;
  userKey?: string;
  secretKey?: string;
  pseudonym?: string;
}

export type ScaleRole = 'master' | 'member';

export interface ScaleUserInfo {
  /** Is the current scale's master. */
  isAdmin?: boolean;
  scaleRoleInfo: ScaleRoleInfo;
  /** On the scale that is being set up. */
  chosenRole?: ScaleRole;
  isInvitedUser: boolean;
  invitationToken?: string;
}

/** Its key lies in the keychain. */
export interface ScaleWifiInfo {
  ssid: string;
  /** Only the network of a scale that is set up is being changed. */
  isModify: boolean;
}

export interface ScaleInvitation {
  token: string;
}

/** The units that a read asks for, and that its answer is in. */
export interface ScaleUnits {
  weight: 'kg' | 'lb';
  /** Fat, muscle, bone and water are shares of the weight, not masses. */
  percent: boolean;
}

export type ScaleMetric = 'weight' | 'fat' | 'muscle' | 'bone' | 'water' | 'bmi' | 'hr';

/** One weigh-in. What the scale didn't measure is null or absent. */
export interface ScaleMeasurementRecord extends Partial<Record<ScaleMetric, number | null>> {
  id: string;
  /** "YYYY-MM-DDTHH:mm:ss" and the offset of where it was taken. */
  datetime: string;
}

/** Stands for a day without weigh-ins; its id and its time are the day. */
export type ScalePlaceholderRecord = Record<'id' | 'datetime', string> & Record<ScaleMetric, '--'>;

export interface ScaleMeasurementDay {
  /** "YYYY-MM-DD". */
  day: string;
  measurements: ScaleMeasurementRecord[];
}

export interface ScaleMonthStatistics {
  /** Null, as the change is, when the month has no weight. */
  average: number | null;
  change: number | null;
  weighIns: number;
  /** Empty, and without units, when the month has no weigh-in. */
  data: ScaleMeasurementDay[];
  units?: ScaleUnits;
}

export interface SmartNotifications {
  measurement: 0 | 1;
  progress: 0 | 1;
  goal: 0 | 1;
  reminder: 0 | 1;
}

export interface ScaleTutorialStatus {
  show: number;
  lastShownTime: number;
}

export interface ScaleGoogleFitStatus {
  weight: number;
  heartRate: number;
  isFirstUse: boolean;
}

export interface TarvelState {
  wifiInfo: ScaleWifiInfo;
  deviceInfo: ScaleDeviceInfo;
  userInfo: ScaleUserInfo;
  tokenInfo: Partial<ScaleInvitation>;
  extraProfile: {
    pseudonym: string;
    goalWeight: number;
    /** KG or LB from the service; METRIC or IMPERIAL from the sign-up, until the service's was read. */
    goalWeightUnit: string;
    goalWeightType: string;
  };
  /** By "YYYY-MM". Read by key only: it starts with fields that are no months. */
  monthlyMeasurements: Record<string, ScaleMonthStatistics>;
  /** By "YYYY-MM". */
  measurementDetails: Record<string, (ScaleMeasurementRecord | ScalePlaceholderRecord)[]>;
  chartMeasurements: {
    status: string;
    data: unknown[];
    /** By "YYYY-MM-DD"; the times have lost their offsets. */
    $data: Record<string, ScaleMeasurementRecord[]>;
    unit: Record<string, unknown>;
    trend: Record<string, unknown>;
    loadedYear: number[];
  };
  bodyCompositionUnit: 'KG/LB' | '%';
  otaUrl: { otaUrl: string };
  tutorial: ScaleTutorialStatus;
  googleFitStatus: ScaleGoogleFitStatus;
  smartNotificationStatus: SmartNotifications;
}

/** What an account finds of its scale after signing in again. */
export type KeptScale = Pick<TarvelState, 'deviceInfo' | 'googleFitStatus'>;
