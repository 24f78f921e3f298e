/*
 * Takes in samples of activities and measurements and answers with values by day or by part of a
 * day. Each pair of account and type has its own ledger, made on first use. The routes start in
 * `asked`, which settles the account, the type and the ledger, and then `valueOf` and `bounds`
 * condense the samples of each requested day. Nothing condensed is stored, so each answer reflects
 * the ledger as it is.
 */
import type { Context } from 'hono';
import {
  activities,
  sampledNames,
  type Activity,
  type ActivityKey,
} from '@/app/config/activityTypes';
import { number } from '../readBody';
import { refusal, type Site } from '../Site';
import { keepGoals } from '../tracking/goals';
import { Ledger, type Sample } from '../tracking/Ledger';
import { pastSamples } from '../tracking/pastDays';
import { daysOf } from '../tracking/periods';
import { sentSamples } from '../tracking/sentSamples';

const types = sampledNames.map((name) => activities[name]);

/** How many parts a day's answer has. */
const parts: Record<string, number> = { 'by-hour': 24, 'by-5-minutes': 288 };

/** Counted things add up; measured ones have a mean. */
function valueOf({ decimals }: Activity, samples: readonly Sample<number>[]): number | null {
  // Null keeps a time without samples apart from a real sum of 0.
  if (samples.length === 0) return null;
  const sum = samples.reduce((all, { value }) => all + value, 0);
  if (decimals === undefined) return sum;
  // Scaling before rounding keeps the wanted decimals: with one decimal, 36.5, 36.6 and 36.6 add
  // up to 109.7, and 1,097 / 3 rounds to 366, which gives 36.6.
  const part = 10 ** decimals;
  return Math.round((part * sum) / samples.length) / part;
}

const bounds = (samples: readonly Sample<number>[]) => {
  // `Math.min` and `Math.max` give infinities when called with nothing, so an empty day is
  // answered with null instead.
  const values = samples.map(({ value }) => value);
  return {
    min: values.length ? Math.min(...values) : null,
    max: values.length ? Math.max(...values) : null,
  };
};

/** Which part of its day a sample belongs to, by its wall time. */
const placeOf = ({ datetime }: Sample<number>, count: number) =>
  Math.floor(
    ((Number(datetime.slice(11, 13)) * 60 + Number(datetime.slice(14, 16))) * count) / 1440,
  );

/** What people did and measured: steps, distances, active time, calories, heart rates and body temperatures. */
export const area = (site: Site) => {
  const ledgers = new Map<string, Ledger<number>>();
  const ledger = (account: string, type: ActivityKey): Ledger<number> => {
    const key = `${account} ${type}`;
    const person = site.people.get(account);
    // Past samples are made only when the ledger doesn't exist yet, so samples added since are
    // kept. An account without a person starts empty.
    const kept =
      ledgers.get(key) ?? new Ledger(person ? pastSamples(person, type, site.now()) : [], number);
    ledgers.set(key, kept);
    return kept;
  };
  const asked = (context: Context) => {
    const account = site.account(context);
    const known = types.find(({ KEY }) => KEY === context.req.param('type'));
    if (!known) throw refusal(404, 'There is no such type');
    return { type: known, kept: ledger(account, known.KEY) };
  };

  const { paths } = site;
  const path = '/v2/tracking/:type/:account';

  paths.post(`${path}/data`, async (context) => {
    const { kept, type } = asked(context);
    const body = await sentSamples(context);
    // The unit is checked before anything is added, so a refused body leaves the ledger as it was.
    if (body.unit !== type.UNIT) throw refusal(422, `This is counted in ${type.UNIT}`);
    kept.add(body.data);
    return context.json({ datetime: kept.latest });
  });

  paths.get(`${path}/data/last`, (context) =>
    context.json({ datetime: asked(context).kept.latest }),
  );

  paths.get(`${path}/data/of-day/:day/:group`, (context) => {
    const { type, kept } = asked(context);
    const count = parts[context.req.param('group')];
    if (!count) throw refusal(404, 'A day has no such parts');
    const data = daysOf('of-day', context.req.param('day')).map((day) => {
      const samples = kept.of(day);
      // Each place gets an array of its own, as one shared array would put every sample into all
      // places.
      const places = Array.from({ length: count }, (): Sample<number>[] => []);
      // A sample at 13:47 is at minute 827, which is place 13 of 24 or place 165 of 288. A time
      // that leads to no place is passed over here, though `bounds` still counts the sample.
      for (const sample of samples) places[placeOf(sample, count)]?.push(sample);
      const values = places.map((place) => valueOf(type, place));
      return { day, values, ...bounds(samples) };
    });
    return context.json({ data });
  });

  paths.get(`${path}/data/:period/:date/by-day`, (context) => {
    const { type, kept } = asked(context);
    // Days without samples stay in the answer, with null for the value, the last sample and both
    // bounds.
    const data = daysOf(context.req.param('period'), context.req.param('date')).map((day) => {
      const samples = kept.of(day);
      return {
        day,
        value: valueOf(type, samples),
        last: samples.at(-1)?.value ?? null,
        ...bounds(samples),
      };
    });
    return context.json({ data, datetime: kept.latest });
  });

  keepGoals(site, path);

  return { ledger };
};
