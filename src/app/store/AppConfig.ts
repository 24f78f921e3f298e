import { EBROLT, EARBUDS, IOT_DEVICES, QUENDO, WATCH } from '@/app/config/categories';
import { PackageManifest } from '@/app/config/PackageManifest';
import { DEVICE_CATEGORY_KEY } from '@/app/config/storageKeys';
import { Logger } from '@/app/log/Logger';
import { hostInfo } from '@/platform/host';
import { keyValue } from '@/platform/storage/keyValue';

const FILE_LOG = 'AppConfig.isEnableFileLog';
const tags = ['AppConfig', 'LogDecorator', 'ble[disconnect]', 'ble[connect]'];
const logger = new Logger('AppConfig');

/** The category is kept as it is, not as JSON. */
const switchTo = (category: string) => () => keyValue.setItem(DEVICE_CATEGORY_KEY, category);

/** Small settings, each under a key of its own, and the product that the app opens with. */
export const AppConfig = {
  async init(): Promise<void> {
    if (await AppConfig.isEnableFileLog()) await AppConfig.doEnableFileLog(true);
  },

  isEnableFileLog: (): Promise<boolean> => AppConfig.getBooleanValue(FILE_LOG, false),

  async setEnableFileLog(on: boolean): Promise<void> {
    void AppConfig.doEnableFileLog(on);
    await AppConfig.saveValue(FILE_LOG, on);
  },

  async doEnableFileLog(on: boolean): Promise<void> {
    Logger.enableFileLog(on);
    for (const tag of tags) Logger.enableLog(tag, on);
    const { buildVersion, bundleIdentifier, deviceName, systemVersion, brand } = hostInfo();
    logger.log({ appVersion: PackageManifest.version, buildVersion, bundleIdentifier });
    logger.log({ deviceName, systemVersion, brand });
  },

  getBooleanValue: async (key: string, byDefault: boolean): Promise<boolean> =>
    (await AppConfig.getValue<unknown>(key, byDefault)) === true,

  async getValue<T>(key: string, byDefault: T): Promise<T> {
    try {
      const text = await keyValue.getItem(key);
      return text === null ? byDefault : (JSON.parse(text) as T);
    } catch {
      return byDefault;
    }
  },

  saveValue: (key: string, value: unknown): Promise<void> =>
    keyValue.setItem(key, JSON.stringify(value)),

  SwitchToWatch: switchTo(WATCH),
  SwitchToEarbuds: switchTo(EARBUDS),
  SwtichToIoTDevices: switchTo(IOT_DEVICES),
  switchToEbrolt: switchTo(EBROLT),
  switchToQuendo: switchTo(QUENDO),

  GetSelectedCategory: (): Promise<string | null> =>
    keyValue.getItem(DEVICE_CATEGORY_KEY).catch(() => null),

  clearSelectedCategory: (): Promise<void> => keyValue.removeItem(DEVICE_CATEGORY_KEY),
};
