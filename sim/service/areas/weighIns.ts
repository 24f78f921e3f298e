/*
 * Keeps weigh-ins in memory, one ledger per account, and answers scales and people from them. What
 * a scale sends goes into the ledger of the member whose key it names or, without a match, onto
 * the scale's `unknown` list, from which an account can later claim or delete it. Weights entered
 * in pounds are turned into kilograms on the way in, and the query's units are applied on the way
 * out. Ledgers are changed in place, so `of` has to hand out the stored array and not a copy.
 */
import dayjs from 'dayjs';
import type { Context } from 'hono';
import type { ScaleUnits } from '@/app/store/types/tarvel';
import { robinOnScale, secretKeyOf } from '../../scenes/parts/households';
import { listOf, number, oneOf, optional, readBody, text } from '../readBody';
import { pastWeighIns } from '../scales/pastWeighIns';
import { trendOf } from '../scales/trendOf';
import { byDay, dayOf, insert, POUNDS_PER_KG, type WeighIn } from '../scales/WeighIn';
import { refusal, type Site } from '../Site';
import { daysOf } from '../tracking/periods';
import { area as scales } from './scale';
import { area as scaleProfile } from './scaleProfile';

const OWN = '/v2/tarvel/:account/data';
const NOBODYS = '/v2/tarvel/:account/devices/:mac/data';

/**
 * Checks the shape, not the calendar. The offset has to be written out as in "+02:00"; a time that
 * ends in "Z" is refused.
 */
const moment = (value: unknown): value is string =>
  text(value) && /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d+)?[+-]\d\d:\d\d$/.test(value);
const weight = (value: unknown): value is number => number(value) && value > 0;
/**
 * The `?.` lets a body without `units` fail the check instead of throwing inside it.
 */
const inUnits = (value: unknown): value is { weight: 'kg' | 'lb' } =>
  oneOf('kg', 'lb')((value as { weight?: unknown } | undefined)?.weight);
const entry = { datetime: moment, weight, bmi: optional(number) };

const unitsOf = ({ req }: Context): ScaleUnits => ({
  weight: req.query('weight') === 'lb' ? 'lb' : 'kg',
  percent: req.query('percent') === 'true',
});

const dayFrom = (day: string, days: number) => dayjs(day).add(days, 'day').format('YYYY-MM-DD');

function daysIn(period: string, date: string): string[] {
  // Goes back to the week's Monday, as `day()` counts from Sunday as 0. A Wednesday gives (3 + 6)
  // % 7 = 2 days back, a Sunday (0 + 6) % 7 = 6, and a Monday none.
  if (period === 'of-week') return daysOf(period, dayFrom(date, -((dayjs(date).day() + 6) % 7)));
  if (period !== 'of-year') return daysOf(period, date);
  const months = Array.from({ length: 12 }, (_, at) => String(at + 1).padStart(2, '0'));
  // For a year, `date` is the year alone; each month from "01" to "12" is appended and expanded
  // into its days.
  return months.flatMap((month) => daysOf('of-month', `${date}-${month}`));
}

function takeOut(weighIns: WeighIn[], { req }: Context): WeighIn {
  const at = weighIns.findIndex(({ id }) => id === req.param('id'));
  if (at < 0) throw refusal(404, 'No such weigh-in');
  // Removes the weigh-in from the array it was given and returns it with its id, so that a caller
  // can put it into another list.
  return weighIns.splice(at, 1)[0]!;
}

/** Weigh-ins: as scales send them, as people enter them, and as they are read. */
export const area = (site: Site) => {
  const register = site.of(scales);
  const { goalOf } = site.of(scaleProfile);
  const ledgers = new Map<string, WeighIn[]>();
  let added = 0;

  /** The account's weigh-ins, the oldest first. */
  function of(account: string): WeighIn[] {
    // A ledger is made when first asked for, so the ready-made past is reckoned from the site's
    // clock at that moment. Only one account gets such a past; the others start empty.
    if (!ledgers.has(account))
      ledgers.set(account, account === robinOnScale.account ? pastWeighIns(site.now()) : []);
    return ledgers.get(account)!;
  }

  function add(weighIns: WeighIn[], weighIn: Omit<WeighIn, 'id'>): void {
    // One counter serves all ledgers and `unknown` lists of the site, so an added weigh-in can
    // move between them without its id meeting the same one there.
    added += 1;
    // Drops fractions of a second: "08:15:30.250+02:00" is kept as "08:15:30+02:00".
    const datetime = weighIn.datetime.replace(/\.\d+/, '');
    insert(weighIns, { ...weighIn, datetime, id: `added-${added}` });
  }

  const { paths } = site;
  const own = (context: Context) => of(site.account(context));
  const done = (context: Context) => context.body(null, 204);

  // A scale tells of itself, and of a weigh-in if there was one. It names whom it has recognised by their key.
  paths.post('/scales/wsp', async (context) => {
    const mac = context.req.query('code') ?? '';
    const scale = register.scales.get(mac);
    const { secretKey, userKey, battery, firmware, weighIns } = await readBody(context, {
      secretKey: text,
      userKey: optional(text),
      battery: oneOf('FULL', 'MEDIUM', 'LOW', 'DISABLED'),
      firmware: number,
      weighIns: listOf(entry),
    });
    // Comes before the changes below, so a refused request leaves the scale's battery, firmware
    // and weigh-ins as they were.
    if (!scale || secretKey !== secretKeyOf(mac)) throw refusal(401, 'No such scale');
    Object.assign(scale, { battery, firmware });
    const owner = scale.members.find((member) => member.userKey === userKey);
    for (const weighIn of weighIns) add(owner ? of(owner.account) : scale.unknown, weighIn);
    return context.json({ newestFirmware: scale.newestFirmware });
  });

  paths.get(`${OWN}/last/`, (context) => {
    const all = own(context);
    const last = all.at(-1);
    const ofDay = last ? all.filter((one) => dayOf(one) === dayOf(last)) : [];
    // `reverse` turns round the new array that `filter` made, not the ledger, which has to stay
    // oldest first.
    return context.json(byDay(ofDay.reverse(), unitsOf(context)));
  });

  paths.get(`${OWN}/:count/days/up-to/:day/`, (context) => {
    const length = Number(context.req.param('count'));
    const last = context.req.param('day');
    // Counts up to the last day and includes it: with a count of 3 and a Friday, the offsets -2,
    // -1 and 0 give Wednesday, Thursday and Friday.
    const days = Array.from({ length }, (_, at) => dayFrom(last, at + 1 - length));
    return context.json(byDay(own(context), unitsOf(context), days));
  });

  paths.get(`${OWN}/:period/:date`, (context) => {
    const { period, date } = context.req.param();
    return context.json(byDay(own(context), unitsOf(context), daysIn(period, date)));
  });

  paths.get('/v2/tarvel/:account/trends/of-day/:day', (context) => {
    const account = site.account(context);
    const day = context.req.param('day');
    const trend = trendOf(of(account), goalOf(account), day, unitsOf(context).weight);
    return context.json({ data: [trend] });
  });

  paths.post(OWN, async (context) => {
    const weighIns = own(context);
    const { units, data } = await readBody(context, { units: inUnits, data: listOf(entry) });
    // 176.4 lb is kept as about 80 kg, while kilograms are divided by 1 and stay as they are. The
    // BMI is kept as sent, not worked out from the weight.
    for (const { datetime, weight, bmi } of data)
      add(weighIns, {
        datetime,
        bmi,
        weight: weight / (units.weight === 'lb' ? POUNDS_PER_KG : 1),
      });
    return done(context);
  });

  paths.delete(`${OWN}/:id`, (context) => {
    takeOut(own(context), context);
    return done(context);
  });

  paths.get(`${NOBODYS}/:count/measurements/up-to/:day`, (context) => {
    const { count, day } = context.req.param();
    const upTo = register.visit(context).scale.unknown.filter((one) => dayOf(one) <= day);
    // Here the count is of weigh-ins, not of days as in the account's own path: the last ones of
    // the list up to that day.
    return context.json(byDay(upTo.slice(-Number(count)), unitsOf(context)));
  });

  paths.put(`${NOBODYS}/:id`, (context) => {
    // The account is settled first, as arguments are evaluated in order. Should that throw, the
    // weigh-in is still on the scale's list.
    insert(own(context), takeOut(register.visit(context).scale.unknown, context));
    return done(context);
  });

  paths.delete(`${NOBODYS}/:id`, (context) => {
    takeOut(register.visit(context).scale.unknown, context);
    return done(context);
  });

  return { of };
};
