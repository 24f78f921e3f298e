import { signedInId } from '@/app/store/signedIn';
import { stateStore } from '@/app/store/stateStore';
import type { CurrentDevice } from '@/app/store/types/WearableDevice';

// An agreed name without a caller here.
export const iUser = { accountId: (): string | undefined => signedInId() || undefined };

function connected<Field extends keyof CurrentDevice>(field: Field) {
  const { device } = stateStore.getState().local;
  return (device?.isConnect && device[field]) || null;
}

/** The connected watch or earbuds; null without one. */
export const iWearableDevice = {
  get deviceName() {
    return connected('name');
  },
  /** The product id. */
  get deviceType() {
    return connected('type');
  },
  get mac() {
    return connected('mac');
  },
  get uuid() {
    return connected('uuid');
  },
  get deviceId() {
    return connected('id');
  },
};

const scale = () => stateStore.getState().iot.tarvel.deviceInfo;

export const iDevice = {
  macAddress: async (product: string): Promise<string | undefined> =>
    product === 'tarvel' ? scale().macAddress : 'unknown',
  /** The scale's weight unit. */
  get tarvelUnit() {
    return scale().weightUnit;
  },
};
