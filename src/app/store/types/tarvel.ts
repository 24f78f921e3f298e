/** The scale as the service knows it. */
export interface ScaleDeviceInfo {
  serialNumber?: string;
  macAddress?: string;
  deviceName?: string;
  weightUnit?: 'KG' | 'LB';
  secretKey?: string;
  [more: string]: unknown;
}

export interface ScaleRoleInfo {
  userKey?: string;
  secretKey?: string;
  [more: string]: unknown;
}

export interface ScaleUserInfo {
  scaleRoleInfo: ScaleRoleInfo;
  isInvitedUser: boolean;
  invitationToken?: string;
  [more: string]: unknown;
}

export interface SmartNotifications {
  measurement: 0 | 1;
  progress: 0 | 1;
  goal: 0 | 1;
  reminder: 0 | 1;
}

export interface TarvelState {
  wifiInfo: { ssid: string; isModify: boolean };
  deviceInfo: ScaleDeviceInfo;
  userInfo: ScaleUserInfo;
  tokenInfo: Record<string, unknown>;
  userIndexFromScale: { userIndex: number };
  extraProfile: {
    pseudonym: string;
    goalWeight: number;
    goalWeightUnit: string;
    goalWeightType: string;
  };
  monthlyMeasurements: {
    data: unknown[];
    average: string;
    change: string;
    weighIns: number;
    month: string;
  };
  measurementDetails: Record<string, unknown>;
  chartMeasurements: {
    status: string;
    data: unknown[];
    $data: Record<string, unknown>;
    unit: Record<string, unknown>;
    trend: Record<string, unknown>;
    loadedYear: unknown[];
  };
  bodyCompositionUnit: 'KG/LB' | '%';
  otaUrl: { otaUrl: string };
  tutorial: { show: number; lastShownTime: number };
  googleFitStatus: { weight: number; heartRate: number; isFirstUse: boolean };
  smartNotificationStatus: SmartNotifications;
}
