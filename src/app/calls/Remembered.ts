import type { DeviceType } from '@/app/config/DeviceType';
import { keyValue } from '@/platform/storage/keyValue';
import { beginLink, toldOverThisLink } from './thisLink';

type Values = Map<unknown, unknown>;

/** Plain data only; nobody can change what is remembered through what they gave or got. */
const copyOf = (value: unknown): unknown =>
  value === undefined ? undefined : JSON.parse(JSON.stringify(value));

const storageKeyOf = (deviceName: string) => `CacheDecorator.${deviceName}`;

async function storedValues(storageKey: string): Promise<Values> {
  try {
    return new Map(JSON.parse((await keyValue.getItem(storageKey)) ?? '[]') as [string, unknown][]);
  } catch {
    // Without them, the device is asked.
    return new Map();
  }
}

const removeStored = (storageKey: string) => void keyValue.removeItem(storageKey).catch(() => {});

/** What a device is known to hold, for as long as it stays connected. What comes later changes nothing. */
export class Remembered {
  private connected = true;
  private forgetting = false;

  constructor(
    readonly deviceType?: DeviceType,
    private readonly storageKey?: string,
    /** What holds over all links. */
    private readonly kept: Values = new Map(),
  ) {}

  static async of(deviceType: DeviceType, deviceName: string): Promise<Remembered> {
    const storageKey = storageKeyOf(deviceName);
    return new Remembered(deviceType, storageKey, await storedValues(storageKey));
  }

  static forgetStored(deviceName: string, current: Remembered): void {
    const storageKey = storageKeyOf(deviceName);
    if (current.storageKey === storageKey) current.forget();
    else removeStored(storageKey);
  }

  get = (key: string, persistent: boolean): unknown =>
    copyOf((persistent ? this.kept : toldOverThisLink()).get(key));

  set(key: string, value: unknown, persistent: boolean): void {
    if (!this.connected) return;
    toldOverThisLink().set(key, copyOf(value));
    if (!persistent) return;
    this.kept.set(key, copyOf(value));
    this.write();
  }

  remove(key: string): void {
    if (!this.connected) return;
    toldOverThisLink().delete(key);
    if (this.kept.delete(key)) this.write();
  }

  /** Forgets everything once the work is done, also when the device leaves meanwhile. */
  async forgetAfter<Answer>(work: () => Answer | Promise<Answer>): Promise<Answer> {
    this.forgetting = true;
    try {
      const answer = await work();
      if (this.connected) this.forget();
      return answer;
    } finally {
      this.forgetting = false;
    }
  }

  disconnected(): void {
    if (this.forgetting) this.forget();
    this.connected = false;
  }

  private forget(): void {
    beginLink();
    this.kept.clear();
    if (this.storageKey) removeStored(this.storageKey);
  }

  private write(): void {
    if (!this.storageKey) return;
    keyValue.setItem(this.storageKey, JSON.stringify([...this.kept])).catch(() => {});
  }
}
