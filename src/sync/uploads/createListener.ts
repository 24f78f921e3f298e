import { FileLogger } from '@/app/log/FileLogger';
import { formatHardwareInfo } from '@/app/utils/models/formatHardwareInfo';
import { informationOf } from '@/device/pairing/pairDeviceAction';
import { wearer, type Wearer } from '@/device/wearer';
import { deliveriesOf } from './deliveries';

export type HardwareInfo = ReturnType<typeof formatHardwareInfo>;

interface Steps<Delivery> {
  /** The record type that is written; the log's title. */
  name: string;
  /** Waits for nothing: until it returns, an ending app loses what the watch won't give again. */
  save: (owner: string, delivery: Delivery, from: Wearer) => void;
  post: (owner: string, info: HardwareInfo) => unknown;
}

/** What the services are told of the watch. */
export function hardwareInfo({ local }: Wearer): HardwareInfo {
  const firmwareVersion =
    typeof local.firmwareInformation === 'string' ? local.firmwareInformation : undefined;
  return formatHardwareInfo({ ...local.device, ...informationOf(local), firmwareVersion });
}

/** Stores each delivery of the watch at once, then uploads what waits. It never fails; what couldn't be stored isn't uploaded. */
export function createListener<Delivery>({ name, save, post }: Steps<Delivery>) {
  async function upload(from: Wearer): Promise<void> {
    const info = hardwareInfo(from);
    FileLogger.log(name, `postWork start ${JSON.stringify(info)}`);
    await post(from.accountId, info);
    FileLogger.log(name, 'postWork completed');
  }

  /** Whoever asked the watch says for whom: its answer may come when another account or another watch is there. */
  return async (delivery?: Delivery, from: Wearer = wearer()): Promise<void> => {
    const owner = from.accountId;
    FileLogger.log(`${name} data from ble`, delivery);
    if (!owner) return;
    let uploading: Promise<void> | undefined;
    // The next delivery tries again with what is stored.
    const stored = () => (uploading = upload(from).catch(() => {}));
    const deliveries = deliveriesOf(name);
    if (delivery)
      deliveries.store({
        save() {
          FileLogger.log(name, `saved start ${owner}`);
          save(owner, delivery, from);
          FileLogger.log(name, 'saved completed');
        },
        stored,
      });
    // A watch that has nothing to tell may not even send an empty list.
    else if (deliveries.allStored()) void stored();
    await uploading;
  };
}
