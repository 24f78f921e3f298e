/*
 * Takes in sleep samples and answers with nights and the time spent in each stage. Samples go into
 * one ledger for each account, made on first use and filled with past nights if the person is
 * known. A read cuts the ledger into nights, picks those of the requested days and sums their
 * stages. The cut isn't stored, so newly added samples count in the next read.
 */
import type { Site } from '../Site';
import { keepGoals } from '../tracking/goals';
import { Ledger, type Sample } from '../tracking/Ledger';
import { pastNights } from '../tracking/pastDays';
import { daysOf } from '../tracking/periods';
import { sentSamples } from '../tracking/sentSamples';

const states = ['BEGIN', 'LIGHT', 'DEEP', 'AWAKE', 'END'];
/**
 * The cast only satisfies the type of `includes`, and a value that isn't a string is simply not
 * found.
 */
const isState = (value: unknown): value is string => states.includes(value as string);

type Night = Sample<string>[];

/** The nights that have ended, each from its begin to its end. */
function nightsIn(samples: readonly Sample<string>[]): Night[] {
  const nights: Night[] = [];
  let night: Night = [];
  for (const sample of samples) {
    // A new BEGIN throws away a night that never got its END. An END counts only if the night
    // opened with BEGIN, so a list that starts in the middle of a night gives nothing before the
    // next BEGIN. This needs samples in order of time.
    if (sample.value === 'BEGIN') night = [];
    night.push(sample);
    if (sample.value === 'END' && night[0]?.value === 'BEGIN') nights.push(night);
  }
  return nights;
}

/** Seconds of each stage. Until somebody sleeps they are awake. */
function summaryOf(nights: readonly Night[]) {
  const summary = { deep: 0, light: 0, awake: 0 };
  for (const night of nights)
    night.slice(0, -1).forEach(({ datetime, value }, at) => {
      // A stage lasts until the next sample, so the last one is sliced off, having no length.
      // BEGIN at 23:00, LIGHT at 23:10, DEEP at 23:40 and END at 00:30 give 600 seconds awake,
      // 1,800 light and 3,000 deep.
      const stage = value === 'DEEP' ? 'deep' : value === 'LIGHT' ? 'light' : 'awake';
      summary[stage] +=
        (Date.parse(night[at + 1]?.datetime ?? datetime) - Date.parse(datetime)) / 1000;
    });
  return summary;
}

/** How people slept. A night belongs to the day on which it ended. */
export const area = (site: Site) => {
  const ledgers = new Map<string, Ledger<string>>();
  const ledger = (account: string): Ledger<string> => {
    const person = site.people.get(account);
    const kept =
      ledgers.get(account) ?? new Ledger(person ? pastNights(person, site.now()) : [], isState);
    ledgers.set(account, kept);
    return kept;
  };
  const nightsOf = (account: string, period: string, date: string) => {
    const nights = nightsIn(ledger(account).samples);
    // The day is compared with the text of the last sample's time, without converting time zones:
    // a night from 23:00 on March 1 to 07:00 on March 2 falls on March 2. Days without a night
    // stay in the answer with an empty list.
    return daysOf(period, date).map((day) => ({
      day,
      nights: nights.filter((night) => night.at(-1)?.datetime.startsWith(day)),
    }));
  };

  const { paths } = site;
  const path = '/v2/sleep/:account';

  paths.post(`${path}/data`, async (context) => {
    const kept = ledger(site.account(context));
    kept.add((await sentSamples(context)).data);
    return context.json({ datetime: kept.latest });
  });

  paths.get(`${path}/data/last`, (context) =>
    context.json({ datetime: ledger(site.account(context)).latest }),
  );

  paths.get(`${path}/summary/:period/:date`, (context) => {
    const { period, date } = context.req.param();
    const days = nightsOf(site.account(context), period, date);
    return context.json({
      data: days.map(({ day, nights }) => ({ day, summary: summaryOf(nights) })),
    });
  });

  paths.get(`${path}/data/:period/:date`, (context) => {
    const { period, date } = context.req.param();
    const days = nightsOf(site.account(context), period, date);
    const data = days.map(({ day, nights }) => ({
      day,
      summary: summaryOf(nights),
      values: nights.flat(),
    }));
    return context.json({ data });
  });

  keepGoals(site, path, 'sleep');

  return { ledger };
};
