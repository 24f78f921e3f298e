import { stateStore } from '@/app/store/stateStore';
import { accountId } from '../accountId';

/** Whose values are shown, and from which kind of watch the newest come. */
export interface Owner {
  appId: string;
  deviceType: string;
}

/** Fails without an account. */
export function readOwner(): Owner {
  const { device, deviceStorage } = stateStore.getState().local;
  return { appId: accountId(), deviceType: device.type ?? deviceStorage[0]?.type ?? '' };
}
