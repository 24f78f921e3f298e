import type { DeviceType } from '@/app/config/DeviceType';
import { around } from './around';
import { Remembered } from './Remembered';
import { sameValue } from './sameValue';
import { beginLink, toldOverThisLink } from './thisLink';

export enum CacheType {
  GET = 0,
  PUT = 1,
  CLEAR = 2,
}

export interface CacheOptions {
  type: CacheType;
  /** A write names the read that it serves; without it, the operation's own name. */
  key?: string;
  /** The models that it holds for; without it, all. */
  onlyDevice?: readonly DeviceType[];
  condition?: () => boolean;
  /** Over disconnections and restarts: for what no other phone can change, or the device can't tell. */
  persistent?: boolean;
  /** Decides in place of `persistent`. */
  persistentCondition?: () => boolean;
  /** Skips a write of what the device told or took over this link. */
  ignoreSamePut?: boolean;
  clearAll?: boolean;
}

let current = new Remembered();
let connections = 0;
const reads = new Map<string, CacheOptions>();

function begin(next: Remembered): void {
  current.disconnected();
  current = next;
  beginLink();
}

/** Brings back what the device of that name is known to hold. */
export async function setupCache(deviceType: DeviceType, deviceName: string): Promise<void> {
  connections += 1;
  const mine = connections;
  const remembered = await Remembered.of(deviceType, deviceName);
  if (mine === connections) begin(remembered);
}

/** The device left. What is stored of it stays. */
export function resetCache(): void {
  connections += 1;
  begin(new Remembered());
}

/** The device of that name holds nothing any more of what is known of it, whether or not it is still there. */
export function forgetCache(deviceName: string): void {
  Remembered.forgetStored(deviceName, current);
}

const applies = ({ onlyDevice, condition }: CacheOptions): boolean =>
  (!onlyDevice?.length || onlyDevice.some((type) => type === current.deviceType)) &&
  (condition?.() ?? true);

const isPersistent = ({ persistentCondition, persistent = false }: CacheOptions): boolean =>
  persistentCondition?.() ?? persistent;

/** The device told its new value unasked: the read of that name, as "IUnitProtocolModule.getUnit", answers it. */
export function remember(read: string, value: unknown): void {
  const options = reads.get(read);
  if (options && applies(options)) current.set(read, value, isPersistent(options));
}

/** Answers reads from what the device is known to hold, and keeps that known. */
export const cache = (options: CacheOptions) =>
  around((owner, operation) => {
    const key = `${owner}.${options.key ?? operation}`;
    if (options.type === CacheType.GET) reads.set(key, options);

    return async (run, [value]) => {
      if (!applies(options)) return run();
      const device = current;
      const persistent = isPersistent(options);

      if (options.type === CacheType.CLEAR) {
        if (options.clearAll) return device.forgetAfter(run);
        const answer = await run();
        device.remove(key);
        return answer;
      }

      if (options.type === CacheType.GET) {
        const known = device.get(key, persistent) ?? undefined;
        if (known !== undefined) return known;
        const answer = await run();
        device.set(key, answer, persistent);
        return answer;
      }

      if (options.ignoreSamePut && sameValue(value, toldOverThisLink().get(key))) return '';
      // Whoever fails to answer may have taken it all the same: until an answer comes, nobody knows what the device holds.
      device.remove(key);
      const answer = await run();
      device.set(key, value, persistent);
      return answer;
    };
  });
