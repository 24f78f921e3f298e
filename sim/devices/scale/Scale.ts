import dayjs from 'dayjs';
import { DATE_FORMAT_STDZ } from '@/app/config/dateFormats';
import type { ScaleBatteryInfo } from '@/app/store/types/tarvel';
import type { FoundScale, SmartHomePersonalInfo } from '@/scale/services/link/contract';
import type { ScaleScreenSettings } from '@/scale/services/records';
import { keptRecord } from '../../phone/jsonFile';
import type { Phone } from '../../phone/Phone';
import { secretKeyOf, userKeyOf, type Household } from '../../scenes/parts/households';
import { rounded } from '../../service/scales/WeighIn';
import { home } from './networks';

/** The scale has a network of its own: the phone's doesn't matter to it. */
const send = globalThis.fetch.bind(globalThis);

/** So many kg from somebody's last weight it still takes for them. */
const NEAR = 2;

export interface ScaleUserMemory extends Omit<SmartHomePersonalInfo, 'accountId'> {
  userIndex: number;
  userKey: string;
}

interface ScaleMemory {
  users: ScaleUserMemory[];
  /** Empty until its first user brings one. */
  secretKey: string;
  /** The network that it has joined. */
  ssid: string;
  serverUrl: string;
  otaUrl: string;
  isMetric: boolean;
  screens: ScaleScreenSettings;
  battery: ScaleBatteryInfo['status'];
  firmware: number;
}

export const factoryState = {
  users: [],
  secretKey: '',
  ssid: '',
  serverUrl: '',
  otaUrl: '',
  isMetric: true,
  screens: {},
} satisfies Partial<ScaleMemory>;

function memoryOf({ scale, firmware, residents }: Household, phone: Phone): ScaleMemory {
  const fresh = { ...factoryState, battery: 'FULL' as const, firmware };
  if (residents.length === 0) return fresh;
  const body = { isMale: true, height: 182, birthday: '1988-04-12' };
  return {
    ...fresh,
    users: residents.map(({ account, userIndex, weight, pseudonym = 'AA' }) => ({
      ...body,
      userIndex,
      weight,
      pseudonym,
      userKey: userKeyOf(scale.macAddress, account),
    })),
    secretKey: secretKeyOf(scale.macAddress),
    ssid: home.SSID,
    serverUrl: phone.settings().scalePlatformEndpoint[1],
    otaUrl: `${phone.serviceAddress}/production/scales/ota`,
    isMetric: scale.weightUnit === 'KG',
  };
}

/** The body's parts in percent, as they follow from size and age. */
function compositionOf({ height, birthday, isMale }: ScaleUserMemory, weight: number, now: number) {
  const bmi = weight / (height / 100) ** 2;
  const age = dayjs(now).diff(birthday, 'year');
  const fat = Math.min(60, Math.max(4, 1.2 * bmi + 0.23 * age - (isMale ? 18.2 : 7.4)));
  return {
    bmi: rounded(bmi),
    fat: rounded(fat),
    muscle: rounded(95.9 - fat),
    bone: 4.1,
    water: rounded((100 - fat) * 0.72),
  };
}

/** One scale. It knows its users by their weight, and tells the service that it was given of each weigh-in. */
export class Scale {
  /** What came of the last weigh-in, for the panel. */
  display = '';
  private readonly kept;

  constructor(
    private readonly phone: Phone,
    readonly household: Household,
  ) {
    this.kept = keptRecord(phone.disk, `scale ${this.mac}.json`, memoryOf(household, phone));
  }

  get mac(): string {
    return this.household.scale.macAddress;
  }

  get record(): FoundScale {
    const { deviceName: name, serialNumber } = this.household.scale;
    const uuid = this.phone.state.os === 'android' ? this.mac : `7C1B0C52-${serialNumber}`;
    return { name, mac: this.mac, uuid };
  }

  get memory(): Readonly<ScaleMemory> {
    return this.kept.get();
  }

  change(change: Partial<ScaleMemory>): void {
    this.kept.set(change);
    this.phone.changed();
  }

  /** Has other people live with it. */
  furnish(household: Household): void {
    this.change(memoryOf(household, this.phone));
  }

  /** Puts the user into their slot. */
  remember(user: ScaleUserMemory): void {
    const others = this.memory.users.filter(({ userIndex }) => userIndex !== user.userIndex);
    this.change({ users: [...others, user].sort((one, other) => one.userIndex - other.userIndex) });
  }

  private recognise(weight: number): ScaleUserMemory | undefined {
    const away = (user: ScaleUserMemory) => rounded(Math.abs(user.weight - weight));
    const near = this.memory.users.filter((user) => away(user) <= NEAR);
    return near.sort((one, other) => away(one) - away(other))[0];
  }

  /** In kg. Somebody who is being registered needn't be recognised. */
  async weigh(weight: number, user = this.recognise(weight)): Promise<void> {
    const now = this.phone.devices.now();
    if (user) this.remember({ ...user, weight });
    const weighIn = {
      datetime: dayjs(now).format(DATE_FORMAT_STDZ),
      weight,
      hr: 58 + (Math.round(weight * 10) % 19),
      ...(user && compositionOf(user, weight, now)),
    };
    const isSent = await this.report({ userKey: user?.userKey, weighIns: [weighIn] });
    this.display = `${weight} kg of ${user?.pseudonym ?? 'nobody known'}, ${isSent ? 'sent' : 'not sent'}`;
    this.phone.changed();
  }

  /** Tells the service how it is, and answers whether that arrived. With a weigh-in it takes newer firmware. */
  async report(weighed?: { userKey?: string; weighIns: object[] }): Promise<boolean> {
    const { ssid, serverUrl, otaUrl, secretKey, battery, firmware } = this.memory;
    if (!ssid || !serverUrl) return false;
    try {
      const answer = await send(serverUrl + this.mac, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ secretKey, battery, firmware, weighIns: [], ...weighed }),
      });
      const { newestFirmware = 0 } = (await answer.json()) as { newestFirmware?: number };
      if (weighed && otaUrl && newestFirmware > firmware) {
        this.change({ firmware: newestFirmware });
        await this.report();
      }
      return answer.ok;
    } catch {
      return false;
    }
  }
}
