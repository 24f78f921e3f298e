import { DatePattern, WatchDateFormat } from '@/app/config/dateOrders';
import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { isLacking } from '@/app/store/lacks';
import { stateStore } from '@/app/store/stateStore';
import type { WatchSettings } from '@/app/store/types/cache';
import { canActive } from '../../canActive';
import { getDateFormat } from '../../phoneSettings';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { writtenIn } from '../../writtenIn';
import { TimeFormatProtocol } from './TimeFormatProtocol';

const PROTOCOL = 'ITimeFormatProtocol';

type TimeAndDate = WatchSettings['timeAndDate'];

const formats: Record<DatePattern, WatchDateFormat> = {
  [DatePattern.YYMMDD]: WatchDateFormat.YYMMDD,
  [DatePattern.DDMMYY]: WatchDateFormat.DDMMYY,
  [DatePattern.MMDDYY]: WatchDateFormat.MMDDYY,
};

/** For whom, and in which measurement system, the watch of that name last got its clock. */
const noteClock = (watch: string, valueStr: string) =>
  GlobalStatusCacheORM.GSCUpdate({ appId: '', key: `CLOCK_${watch}`, valueStr });

const wearerAndSystem = () => {
  const { account, local } = stateStore.getState();
  return `${account.account_id} ${local.unit}`;
};

const send = quietly(async (value: TimeAndDate) => {
  const { name = '' } = stateStore.getState().local.device;
  const clock = wearerAndSystem();
  await TimeFormatProtocol.setTimeFormat({ format: value.date, is12Hours: value.is12hours });
  storeSetting('timeAndDate', value);
  noteClock(name, clock);
});

const read = quietly(async () => {
  const { format, is12Hours } = await TimeFormatProtocol.getTimeFormat();
  storeSetting('timeAndDate', { is12hours: is12Hours, date: format ?? 0 });
});

export const getTimeAndDateConfig = canActive(read, PROTOCOL, true);

/** For pages that only write their hours as the watch does: nobody waits for it. */
export const followTimeFormat = canActive(read, PROTOCOL);

export const setTimeAndDateConfig = canActive(send, PROTOCOL, true);

export const getSupportedTimeFormat = canActive(
  (): WatchDateFormat[] => {
    try {
      return TimeFormatProtocol.getSupportedTimeFormat();
    } catch {
      return [];
    }
  },
  PROTOCOL,
  true,
);

export const getSystemDatePattern = getDateFormat;

/** Has the watch write dates in the phone's order. */
export const setDateFormat = canActive(async () => {
  const date = formats[await getSystemDatePattern()];
  const { is12hours } = stateStore.getState().cache.settings.timeAndDate;
  await setTimeAndDateConfig({ is12hours, date });
}, PROTOCOL);

/** A watch that is paired anew may come from other hands. */
export const forgetClock = (watch: string) => noteClock(watch, '');

/** Where the clock follows the measurement system, it does so once: what is chosen afterwards stays until that changes. */
export const syncTimeFormat = canActive(
  quietly(async (date?: WatchDateFormat) => {
    const { account, local } = stateStore.getState();
    const { name = '', type } = local.device;
    const { timeAndDate } = writtenIn(local.unit, type);
    const isKnown = account.entered || !isLacking('profile');
    if (!timeAndDate || !isKnown) return;
    const noted = GlobalStatusCacheORM.GSCFindMore(null, [`CLOCK_${name}`]).first;
    if (noted?.valueStr === wearerAndSystem()) return;
    forgetClock(name);
    await send({ ...timeAndDate, date: date ?? timeAndDate.date });
  }),
  PROTOCOL,
);
