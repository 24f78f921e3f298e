import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import { FileLogger } from '@/app/log/FileLogger';
import { signedInId } from '@/app/store/signedIn';
import type { HomeRecord } from '@/app/store/types/cache';
import { keyValue } from '@/platform/storage/keyValue';
import { Today } from './Today';

type Totals = Pick<HomeRecord, 'CAL' | 'AVGRATE' | 'DISTANCE' | 'SLEEP' | 'STEPS' | 'DURATION'>;

interface TotalsOfDay extends Totals {
  /** Local, "YYYY-MM-DD". */
  date: string;
}

const none = (): TotalsOfDay => ({
  CAL: 0,
  AVGRATE: 0,
  DISTANCE: 0,
  SLEEP: 0,
  STEPS: 0,
  DURATION: 0,
  date: Today.toString(DATE_FORMAT_DAY),
});

export const homeTotalsKey = (accountId: string): string => `${accountId}:homedata`;

let key = '';
let current = none();

/** Another person begins with totals of their own; nobody's are kept. */
function change(totals: Partial<TotalsOfDay>): void {
  const owner = signedInId();
  const isTheirs = key === homeTotalsKey(owner);
  key = homeTotalsKey(owner);
  current = { ...(isTheirs ? current : none()), ...totals };
  if (owner) keyValue.setItem(key, JSON.stringify(current)).catch(() => {});
}

/** Today's totals of the signed-in account, in the units of the home record, as the phone keeps them. */
export const HomeActData = {
  /** Answers what is stored of today for the home record to show; nothing when that is of another day. */
  async init(accountId: string): Promise<Partial<Totals>> {
    key = homeTotalsKey(accountId);
    const text = await keyValue.getItem(key);
    const stored = text === null ? null : (JSON.parse(text) as TotalsOfDay);
    const fresh = none();
    const isOfToday = stored?.date === fresh.date;
    current = isOfToday ? stored : fresh;
    FileLogger.log(`${key} - init`, current);
    return isOfToday ? HomeActData.getData() : {};
  },

  getData(): Totals {
    const { date, ...totals } = current;
    return totals;
  },

  setData(totals: Partial<TotalsOfDay>): TotalsOfDay {
    change(totals);
    FileLogger.log(`${key} - set`, current);
    return current;
  },

  clear: (): void => change(none()),
};
