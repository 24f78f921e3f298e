import { WatchDateFormat } from '@/app/config/dateOrders';
import type { DeviceType } from '@/app/config/DeviceType';
import type { ProductId } from '@/app/config/productIds';
import { productOf } from '@/app/config/products';
import { RemindMode, RemindType } from '@/app/config/reminders';
import { CustomWatchButtonsType, type CustomWatchButton } from '@/app/config/watchButtons';
import { hostOS } from '@/platform/host';
import type { RangeConfig } from './DeviceSpecify';

/** A question that a model has no answer to is left out. */
interface ModelCapabilities {
  remindModes?: (type: RemindType) => RemindMode[];
  timeFormats?: WatchDateFormat[];
  snooze?: RangeConfig;
  targetStep?: RangeConfig;
  targetDistance?: RangeConfig;
  targetDuration?: RangeConfig;
  heartRateAlert?: boolean;
  sleepSwitch?: boolean;
  inactivityWeekDays?: boolean;
  inactivityAfter?: number[];
  findDevice?: boolean;
  enableAntiLost?: boolean;
  /** Depends on the firmware of some. */
  antiLostStatus?: (version?: string) => boolean;
  antiLostOnWatch?: boolean;
  buttons?: (isOtsLong: boolean) => CustomWatchButton[];
  sleepTimes?: number[];
  scanBeforeConnect: () => boolean;
  /** Versions are compared as texts such as "010112". */
  numberedVersion?: boolean;
}

const { RING, VIBRATION, RING_VIBRATION, DOUBLE_RING, DOUBLE_VIBRATION, MUTE } = RemindMode;
const { MMDDYY, DDMMYY, YYMMDD } = WatchDateFormat;
const button = CustomWatchButtonsType;

const range = (min: number, max: number, step = 1): RangeConfig => ({ min, max, step });
const everyFive = (last: number) => Array.from({ length: last / 5 }, (_, i) => 5 * (i + 1));
const never = () => false;
const always = () => true;
const onAndroid = () => hostOS() === 'android';

const simpleModes = [RING, VIBRATION, RING_VIBRATION];
const allModes = [...simpleModes, DOUBLE_RING, DOUBLE_VIBRATION, MUTE];

const halvo: ModelCapabilities = {
  remindModes: (type) => (type === RemindType.WAKEUP ? simpleModes : allModes),
  timeFormats: [MMDDYY, DDMMYY, YYMMDD],
  snooze: range(1, 20),
  targetStep: range(1000, 100_000, 1000),
  targetDistance: range(1, 500),
  targetDuration: range(15, 300),
  heartRateAlert: true,
  sleepSwitch: true,
  inactivityWeekDays: true,
  inactivityAfter: everyFive(60),
  findDevice: false,
  enableAntiLost: false,
  antiLostStatus: never,
  antiLostOnWatch: false,
  buttons: (isOtsLong) =>
    isOtsLong
      ? [button.DONT_DISTURB, button.FLIGHT_MODE, button.SILENT_MODE, button.NONE]
      : [
          button.ACTIVITY_DATA,
          button.ALARM,
          button.CALENDAR,
          button.CAMERA,
          button.DIM_SCREEN,
          button.FIND_MY_PHONE,
          button.HEART_RATE,
          button.HOME_TIME_ZONE,
          button.MISSED_CALLS,
          button.MUSIC_CONTROL,
          button.NOTIFICATION_LIST,
          button.SLEEP_DATA,
          button.SMS_LIST,
          button.STOPWATCH,
          button.TIMER,
          button.WEATHER,
          button.NONE,
        ],
  scanBeforeConnect: never,
};

const dashel: ModelCapabilities = {
  ...halvo,
  buttons: undefined,
  remindModes: () => simpleModes,
  snooze: range(5, 15),
  targetStep: range(1000, 50_000, 1000),
  targetDistance: range(1, 100),
  inactivityAfter: everyFive(55),
  findDevice: true,
  enableAntiLost: true,
  antiLostOnWatch: true,
  numberedVersion: true,
};

const pemra: ModelCapabilities = {
  ...halvo,
  buttons: undefined,
  snooze: undefined,
  remindModes: () => [VIBRATION],
  timeFormats: [MMDDYY, DDMMYY],
  scanBeforeConnect: always,
};

const virell: ModelCapabilities = {
  timeFormats: [],
  targetStep: range(4000, 28_000, 1000),
  targetDistance: range(1, 500),
  heartRateAlert: false,
  sleepSwitch: false,
  inactivityWeekDays: false,
  inactivityAfter: [60, 120, 180, 240],
  findDevice: true,
  enableAntiLost: false,
  antiLostStatus: never,
  antiLostOnWatch: false,
  sleepTimes: [1200, 1439, 360, 720],
  scanBeforeConnect: never,
};

const oryne: ModelCapabilities = { scanBeforeConnect: never };

/** The watches after the Dashel differ in what they tell of their anti-lost alert. */
const afterDashel = (antiLostStatus: (version?: string) => boolean): ModelCapabilities => ({
  ...dashel,
  antiLostStatus,
  scanBeforeConnect: onAndroid,
});

const corvik3 = afterDashel((version = '') => version > '010111');

const models: Record<ProductId, ModelCapabilities> = {
  halvo,
  pemra4: pemra,
  pemra4hr: pemra,
  virell,
  virellPlus: virell,
  dashel2: dashel,
  corvik3,
  corvik4: corvik3,
  corvik3Lite: afterDashel((version = '') => version > '010004'),
  corvik4Lite: afterDashel(always),
  tamsa: afterDashel((version = '') => version >= '010100'),
  tamsaPlus: afterDashel(always),
  oryne,
};

/** A model that is no product answers as the Dashel does. */
export function capabilitiesOf(type: DeviceType): ModelCapabilities {
  const id = productOf(type);
  return id ? models[id] : dashel;
}
