import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import { FileLogger } from '@/app/log/FileLogger';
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

let key = '';
let current = none();

const write = () => {
  // Before the first account there is nobody whose totals these are.
  if (key) keyValue.setItem(key, JSON.stringify(current)).catch(() => {});
};

/** Today's totals of the signed-in account, in the units of the home record, as the phone keeps them. */
export const HomeActData = {
  /** Answers what is stored of today for the home record to show; nothing when that is of another day. */
  async init(accountId: string): Promise<Partial<Totals>> {
    key = `${accountId}:homedata`;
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

  getDate: (): string => current.date,

  setData(totals: Partial<TotalsOfDay>): TotalsOfDay {
    current = { ...current, ...totals };
    FileLogger.log(`${key} - set`, current);
    write();
    return current;
  },

  clear(): void {
    current = none();
    write();
  },
};
