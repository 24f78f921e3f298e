import { beginLink } from '@/app/calls/thisLink';
import { BleState } from '@/app/config/watchLink';
import { Wearable } from './link/Wearable';

let bleState = BleState.UNINITIALIZED;
let delaySync = false;
/** The capability names that the device last told. */
let protocols: string[] = [];

export const getBleState = (): BleState => bleState;

export function setBleState(state: BleState): void {
  // The next person may take over a link that didn't end with the session before.
  if (state === BleState.CONNECTED && !isConnected()) beginLink();
  bleState = state;
}

/** While pairing runs, a new connection doesn't sync by itself. */
export const isDelaySync = (): boolean => delaySync;

export function setDelaySync(on: boolean): void {
  delaySync = on;
}

/** Asks what the device can do, once a model was set up. */
export async function initSupportProtocol(): Promise<readonly string[]> {
  if (bleState < BleState.INITIALIZED) return [];
  const model = Wearable.type;
  const list = await Wearable.listSupportProtocol();
  if (model === Wearable.type) protocols = list;
  return list;
}

export const getProtocolList = (): readonly string[] => protocols;

export const isConnected = (): boolean => bleState === BleState.CONNECTED;

export const isSupportProtocol = (protocol: string, ignoreState = false): boolean =>
  getProtocolList().includes(protocol) && (ignoreState || isConnected());
