import { FileLogger } from '@/app/log/FileLogger';
import { stateStore } from '@/app/store/stateStore';
import { formatHardwareInfo } from '@/app/utils/models/formatHardwareInfo';
import { informationOf } from '@/device/pairing/pairDeviceAction';
import { accountId } from '../accountId';
import { deliveriesOf } from './deliveries';

export type HardwareInfo = ReturnType<typeof formatHardwareInfo>;

interface Steps<Delivery> {
  /** The record type that is written; the log's title. */
  name: string;
  save: (accountId: string, delivery: Delivery, productId: string) => unknown;
  post: (accountId: string, info: HardwareInfo) => unknown;
}

function hardwareInfo(): HardwareInfo {
  const { local } = stateStore.getState();
  const firmwareVersion =
    typeof local.firmwareInformation === 'string' ? local.firmwareInformation : undefined;
  return formatHardwareInfo({ ...local.device, ...informationOf(local), firmwareVersion });
}

/** Stores each delivery of the watch, then uploads what waits. It never fails; what couldn't be stored isn't uploaded. */
export function createListener<Delivery>({ name, save, post }: Steps<Delivery>) {
  async function upload(owner: string): Promise<void> {
    const info = hardwareInfo();
    FileLogger.log(name, `postWork start ${JSON.stringify(info)}`);
    await post(owner, info);
    FileLogger.log(name, 'postWork completed');
  }

  return async (delivery?: Delivery): Promise<void> => {
    try {
      FileLogger.log(`${name} data from ble`, delivery);
      // Taken now: the disk may have room only when another watch or another account is there.
      const { type = '' } = stateStore.getState().local.device;
      const account = accountId().catch(() => undefined);
      let isLate = false;
      let savedFor: string | undefined;
      await deliveriesOf(name).store(async () => {
        const owner = await account;
        if (!owner) return;
        FileLogger.log(name, `saved start ${owner}`);
        // A watch that has nothing to tell may not even send an empty list.
        if (delivery) await save(owner, delivery, type);
        FileLogger.log(name, 'saved completed');
        savedFor = owner;
        if (isLate) upload(owner).catch(() => {});
      });
      isLate = true;
      if (savedFor) await upload(savedFor);
    } catch {
      // The next delivery tries again with what is stored.
    }
  };
}
