export interface EbroltDevice {
  serialNumber: string;
  [more: string]: unknown;
}

/** One drink. */
export interface EbroltIntake {
  /** Absent until the service has it. */
  id?: string;
  datetime: string;
  /** Millilitres. */
  value: number;
  isDelete?: boolean;
}

export interface EbroltManualReminder {
  clockId: number;
  [more: string]: unknown;
}

export interface EbroltState {
  deviceInfo: EbroltDevice[];
  lastConnectedDevice: {
    isConnect: boolean;
    firmwareVer: string;
    isPairing: boolean;
    deviceName: string;
    manualReconnect: boolean;
    deviceObj: Record<string, unknown>;
  };
  latestFirmware: Record<string, unknown>;
  reminders: {
    alertType: number;
    isAuto: boolean;
    every: number;
    doNotDisturb: boolean;
    wakeUp: string[];
    bedTime: string[];
    nextReminder: string;
  };
  /** By clock id; positions that were never set are empty, and null after a restart. */
  manualReminders: (EbroltManualReminder | null | undefined)[];
  goals: Record<string, unknown>;
  /** Drinks by month, "YYYY-MM". */
  intakes: Record<string, EbroltIntake[]>;
  waterAppleHealth: { records: unknown[]; lastUploadDate: string | null };
  uvConfig: { isAuto: boolean; every: number; lastUvCycle: number; cleaning: number };
  settings: {
    volumeUnit: string;
    temperatureUnit: string;
    timeFormat: string;
    brightnessLevel: number;
    screenTimeout: number;
  };
}
