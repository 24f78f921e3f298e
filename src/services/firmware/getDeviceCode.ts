import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { signedInId } from '@/app/store/signedIn';
import { iWearableDevice } from '@/device/accessors';
import { canActive } from '@/device/canActive';
import { FotaProtocol } from '@/device/protocols/firmware/FotaProtocol';

/** Which of its kinds a Virell Plus is, which is kept for when it is away; nothing when it doesn't answer. */
export const getDeviceCode = canActive(async (): Promise<number | undefined> => {
  try {
    const valueInt = await FotaProtocol.getDeviceCode();
    const appId = signedInId();
    const name = iWearableDevice.deviceName;
    if (appId && name?.toLowerCase().includes('virell+'))
      GlobalStatusCacheORM.GSCUpdate({ appId, key: `${name}_deviceCode`, valueInt });
    return valueInt;
  } catch {
    return undefined;
  }
}, 'IFotaProtocol');
