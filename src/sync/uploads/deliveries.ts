import { isRefusedWrite } from '@/app/db/isRefusedWrite';
import { i18n } from '@/i18n/i18n';
import { systemDialog } from '@/platform/dialog';

type Save = () => Promise<void>;

/** A watch gives its records once: they are stored in the order in which they came, and kept while the disk is full. */
class Deliveries {
  private readonly waiting: Save[] = [];
  private storing: Promise<boolean> | undefined;
  isRefused = false;

  /** Whether this one and all before it could be stored. A failure that is not the disk's costs only its delivery. */
  store(save: Save): Promise<boolean> {
    this.waiting.push(save);
    return this.allStored();
  }

  /** Whether all that was taken from the watch is stored; what the disk refused is tried again. */
  allStored(): Promise<boolean> {
    if (this.waiting.length === 0) return Promise.resolve(true);
    return (this.storing ??= this.storeAll());
  }

  private async storeAll(): Promise<boolean> {
    let isRefused = false;
    for (let save = this.waiting[0]; save && !isRefused; save = this.waiting[0]) {
      isRefused = await save().then(() => false, isRefusedWrite);
      if (!isRefused) this.waiting.shift();
    }
    if (isRefused && refused().length === 0) tellOfFullDisk();
    this.isRefused = isRefused;
    this.storing = undefined;
    return !isRefused;
  }
}

const byRecordType = new Map<string, Deliveries>();

const refused = () => [...byRecordType.values()].filter(({ isRefused }) => isRefused);

function tellOfFullDisk(): void {
  systemDialog({ message: i18n.t('storageFullAtSync'), buttons: [i18n.t('OK')] }).catch(() => {});
}

export function deliveriesOf(recordType: string): Deliveries {
  const deliveries = byRecordType.get(recordType) ?? new Deliveries();
  byRecordType.set(recordType, deliveries);
  return deliveries;
}

/** Whether more may be taken from the watch: not while the disk refuses what is here already. */
export async function hasRoomForHistory(): Promise<boolean> {
  const stored = await Promise.all(refused().map((deliveries) => deliveries.allStored()));
  return stored.every(Boolean);
}
