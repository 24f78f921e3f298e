import { DatePattern, WatchDateFormat } from '@/app/config/dateOrders';
import { METRIC } from '@/app/config/measurement';
import { isLacking } from '@/app/store/lacks';
import { stateStore } from '@/app/store/stateStore';
import { canActive } from '../../canActive';
import { getDateFormat } from '../../phoneSettings';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { writtenIn } from '../../writtenIn';
import { knowsItsWearer } from '../personalInfo/actions';
import { UnitProtocol } from '../unit/UnitProtocol';
import { keepClock, keptClock, type TimeAndDate } from './keptClock';
import { TimeFormatProtocol } from './TimeFormatProtocol';

const PROTOCOL = 'ITimeFormatProtocol';

const formats: Record<DatePattern, WatchDateFormat> = {
  [DatePattern.YYMMDD]: WatchDateFormat.YYMMDD,
  [DatePattern.DDMMYY]: WatchDateFormat.DDMMYY,
  [DatePattern.MMDDYY]: WatchDateFormat.MMDDYY,
};

const send = quietly(async ({ is12hours, date }: TimeAndDate) => {
  const { device, unit } = stateStore.getState().local;
  await TimeFormatProtocol.setTimeFormat({ format: date, is12Hours: is12hours });
  storeSetting('timeAndDate', { is12hours, date });
  keepClock(device.name, { is12hours, date, system: unit });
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

/** How the current watch writes the time where that follows from the measurement system, once the person's is known. */
function usualClock(): TimeAndDate | undefined {
  const { account, local } = stateStore.getState();
  const isKnown = account.entered || !isLacking('profile');
  return isKnown ? writtenIn(local.unit, local.device.type).timeAndDate : undefined;
}

/** Until the watch has taken the clock, it is to get it. */
function change(clock: TimeAndDate): Promise<boolean> {
  const { device, unit } = stateStore.getState().local;
  keepClock(device.name, { ...clock, system: unit, isDue: true });
  return send(clock);
}

/** The clock follows the measurement system when that changes. What is chosen afterwards stays. */
export const syncTimeFormat = canActive(
  quietly(async (date?: WatchDateFormat) => {
    const usual = usualClock();
    const { device, unit } = stateStore.getState().local;
    const { system, isDue } = keptClock(device.name);
    if (usual && (isDue || system !== unit)) await change({ ...usual, date: date ?? usual.date });
  }),
  PROTOCOL,
);

/**
 * Gives a watch that has come its wearer's clock, unless it has that. It does while it holds what any phone of theirs told
 * it: a reset takes that away, and so does the next wearer. To be called before it is told anew.
 */
export const restoreTimeFormat = canActive(
  quietly(async () => {
    const usual = usualClock();
    if (!usual) return;
    const { device, unit } = stateStore.getState().local;
    const { system, isDue, ...kept } = keptClock(device.name);
    const isTheirs = () =>
      Promise.all([UnitProtocol.getUnit(), knowsItsWearer()]).then(
        ([isMetric, isKnown]) => isKnown && isMetric === (unit === METRIC),
        // One that doesn't say keeps its clock, unless the system is known to have changed.
        () => !system || system === unit,
      );
    if (isDue || !(await isTheirs())) await change({ ...usual, ...(system === unit && kept) });
    else if (await read())
      keepClock(device.name, { ...stateStore.getState().cache.settings.timeAndDate, system: unit });
  }),
  PROTOCOL,
);
