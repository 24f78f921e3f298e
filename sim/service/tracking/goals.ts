/*
 * Registers two routes below a path: one sets a goal from a day on, the other tells which goal
 * holds on each day of a month. Both get their list from goalsOf, which fills it at the first
 * request for an account and type and hands out the same array afterwards. The list stays sorted
 * by day, with one goal a day, and reading relies on that.
 */
import type { Context } from 'hono';
import type { Person } from '../../scenes/parts/people';
import { DAY } from '../../devices/wearer/days';
import { number, readBody, text } from '../readBody';
import type { Site } from '../Site';
import { isWearer } from './pastDays';
import { daysOf } from './periods';
import { wallTime } from './wallTime';

interface Goal {
  day: string;
  value: number;
}

/** In the service's units; the second one holds since the middle of the month before. */
const usual: Record<string, [first: number, second: number]> = {
  step: [8000, 10_000],
  distance: [5000, 6000],
  duration: [2700, 3600],
  calorie: [350_000, 400_000],
  sleep: [27_000, 28_800],
};

function pastGoals(person: Person | undefined, type: string, now: number): Goal[] {
  const values = usual[type];
  if (!person || !isWearer(person) || !values) return [];
  const monthBefore = new Date(now);
  // Day 0 is the last day of the month before, however long that is: 31 March 2024 becomes 29
  // February.
  monthBefore.setDate(0);
  return [
    { day: wallTime(now - 90 * DAY).slice(0, 10), value: values[0] },
    { day: `${wallTime(monthBefore).slice(0, 7)}-15`, value: values[1] },
  ];
}

/** Daily goals, each of which holds until the next. The path names the account, and the type where it isn't the given one. */
export function keepGoals(site: Site, path: string, onlyType?: string) {
  const goals = new Map<string, Goal[]>();
  const goalsOf = (context: Context): Goal[] => {
    const account = site.account(context);
    const type = onlyType ?? context.req.param('type') ?? '';
    const key = `${account} ${type}`;
    const kept = goals.get(key) ?? pastGoals(site.people.get(account), type, site.now());
    goals.set(key, kept);
    return kept;
  };

  site.paths.put(`${path}/goals/of-day/:day`, async (context) => {
    const kept = goalsOf(context);
    const { value } = await readBody(context, { unit: text, value: number, datetime: text });
    const [day = ''] = daysOf('of-day', context.req.param('day'));
    // A goal for the same day is replaced, so the sort never meets equal days.
    const others = kept.filter((goal) => goal.day !== day);
    const all = [...others, { day, value }].sort((one, other) => (one.day < other.day ? -1 : 1));
    // Changes the array in place, because the map holds this very one.
    kept.splice(0, kept.length, ...all);
    return context.body(null, 204);
  });

  site.paths.get(`${path}/goals/of-month/:month`, (context) => {
    const kept = goalsOf(context);
    // Days compare as texts. With goals from 1 and 15 March, the 14th still has the first; days
    // before any goal get 0.
    const data = daysOf('of-month', context.req.param('month')).map((day) => ({
      day,
      value: kept.findLast((goal) => goal.day <= day)?.value ?? 0,
    }));
    return context.json({ data });
  });
}
