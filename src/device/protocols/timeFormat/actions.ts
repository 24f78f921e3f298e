import { DatePattern, WatchDateFormat } from '@/app/config/dateOrders';
import { METRIC } from '@/app/config/measurement';
import { stateStore } from '@/app/store/stateStore';
import type { WatchSettings } from '@/app/store/types/cache';
import { canActive } from '../../canActive';
import { getDateFormat } from '../../phoneSettings';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { TimeFormatProtocol } from './TimeFormatProtocol';

const PROTOCOL = 'ITimeFormatProtocol';

type TimeAndDate = WatchSettings['timeAndDate'];

const formats: Record<DatePattern, WatchDateFormat> = {
  [DatePattern.YYMMDD]: WatchDateFormat.YYMMDD,
  [DatePattern.DDMMYY]: WatchDateFormat.DDMMYY,
  [DatePattern.MMDDYY]: WatchDateFormat.MMDDYY,
};

const send = quietly(async (value: TimeAndDate) => {
  await TimeFormatProtocol.setTimeFormat({ format: value.date, is12Hours: value.is12hours });
  storeSetting('timeAndDate', value);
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

/** For watches without a setting of their own: the clock goes by the measurement system. */
export const syncTimeFormat = canActive(async () => {
  const isMetric = stateStore.getState().local.unit === METRIC;
  const date = isMetric ? WatchDateFormat.DDMMYY : WatchDateFormat.MMDDYY;
  await send({ is12hours: !isMetric, date });
}, PROTOCOL);
