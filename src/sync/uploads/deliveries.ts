import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { AppDatabase } from '@/app/db/AppDatabase';
import { isRefusedWrite } from '@/app/db/isRefusedWrite';
import { i18n } from '@/i18n/i18n';
import { systemDialog } from '@/platform/dialog';

interface Delivery {
  save: () => void;
  /** Called once it and all before it are stored, which may be much later. */
  stored: () => void;
}

let isTold = false;

/** Says so once, until something could be stored again; more often only what has to be known each time. */
export function tellOfFullDisk(text: 'storageFull' | 'storageFullAtSync', again = false): void {
  if (!isTold || again)
    systemDialog({ message: i18n.t(text), buttons: [i18n.t('OK')] }).catch(() => {});
  isTold = true;
}

/** Whether the disk takes it. */
function takes(write: () => void): boolean {
  try {
    AppDatabase.flushed(write);
  } catch (failure) {
    // Any other failure than the disk's costs only what was to be written.
    if (isRefusedWrite(failure)) {
      tellOfFullDisk('storageFullAtSync');
      return false;
    }
  }
  isTold = false;
  return true;
}

/** A watch gives its records once: they are stored in the order in which they came, and kept while the disk is full. */
class Deliveries {
  private readonly waiting: Delivery[] = [];

  store(delivery: Delivery): void {
    this.waiting.push(delivery);
    this.allStored();
  }

  /** Whether all that was taken from the watch is stored; what the disk refused is tried again. */
  allStored(): boolean {
    const stored: Delivery[] = [];
    while (this.waiting[0] && takes(this.waiting[0].save)) stored.push(this.waiting.shift()!);
    for (const delivery of stored) delivery.stored();
    return this.waiting.length === 0;
  }
}

const byRecordType = new Map<string, Deliveries>();

export function deliveriesOf(recordType: string): Deliveries {
  const deliveries = byRecordType.get(recordType) ?? new Deliveries();
  byRecordType.set(recordType, deliveries);
  return deliveries;
}

/** About what a watch holds after some weeks away. */
const HISTORY_SIZE = 250_000;

/** As much as a history takes, for a moment: a full disk is to be noticed before the watch gives what it gives once. */
function tryRoom(): void {
  const key = 'ROOM_FOR_HISTORY';
  GlobalStatusCacheORM.GSCInsert({ appId: '', key, valueStr: ' '.repeat(HISTORY_SIZE) });
  GlobalStatusCacheORM.GSCDeleteAll('', key);
}

/** Whether more may be taken from the watch: not while the disk refuses the database itself, or what is here already. */
export const hasRoomForHistory = (): boolean =>
  AppDatabase.isKept() &&
  [...byRecordType.values()].every((deliveries) => deliveries.allStored()) &&
  takes(tryRoom);
