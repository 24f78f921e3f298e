import type { DeviceType } from '@/app/config/DeviceType';
import { keyValue } from '@/platform/storage/keyValue';
import { sameValue } from './sameValue';

type Values = Map<string, unknown>;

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

/** What a device is known to hold, for as long as it stays connected. What comes later changes nothing. */
export class Remembered {
  private readonly memory: Values = new Map();
  /** What it told or took since it came. All else may have been changed from another phone. */
  private readonly confirmed = new Set<string>();
  private connected = true;
  private forgetting = false;

  constructor(
    readonly deviceType?: DeviceType,
    private readonly storageKey?: string,
    private readonly kept: Values = new Map(),
  ) {}

  static async of(deviceType: DeviceType, deviceName: string): Promise<Remembered> {
    const storageKey = storageKeyOf(deviceName);
    return new Remembered(deviceType, storageKey, await storedValues(storageKey));
  }

  static forgetStored(deviceName: string, current: Remembered): void {
    const storageKey = storageKeyOf(deviceName);
    (current.storageKey === storageKey ? current : new Remembered(undefined, storageKey)).forget();
  }

  get = (key: string, persistent: boolean): unknown =>
    copyOf((persistent ? this.kept : this.memory).get(key));

  /** Whether a write of that value would change nothing. */
  holds = (key: string, value: unknown, persistent: boolean): boolean =>
    this.confirmed.has(key) && sameValue(value, this.get(key, persistent));

  set(key: string, value: unknown, persistent: boolean): void {
    if (!this.connected) return;
    this.confirmed.add(key);
    (persistent ? this.kept : this.memory).set(key, copyOf(value));
    if (persistent) this.write();
  }

  remove(key: string): void {
    if (!this.connected) return;
    this.confirmed.delete(key);
    this.memory.delete(key);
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
    this.confirmed.clear();
    this.memory.clear();
    this.kept.clear();
    if (this.storageKey) keyValue.removeItem(this.storageKey).catch(() => {});
  }

  private write(): void {
    if (!this.storageKey) return;
    keyValue.setItem(this.storageKey, JSON.stringify([...this.kept])).catch(() => {});
  }
}
