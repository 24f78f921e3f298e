/*
 * Keeps each account's alias and goal weight for the scale, and its notification switches. Writes
 * are merged into what is kept, and one that carries a goal weight also notes the time. `goalOf`
 * joins weight and time into a goal in kilograms, which callers get together with the two maps.
 */
import type { Context } from 'hono';
import type { ScaleExtraProfile, ScaleNotificationSwitches } from '@/scale/services/records';
import { households, robinOnScale } from '../../scenes/parts/households';
import { flag, number, oneOf, optional, readBody, text } from '../readBody';
import { GOAL_AGE } from '../scales/pastWeighIns';
import type { Goal } from '../scales/trendOf';
import { POUNDS_PER_KG } from '../scales/WeighIn';
import type { Site } from '../Site';

/**
 * Takes two to five capital letters from A to Z: ROBIN passes, while Robin and R don't.
 */
const alias = (value: unknown): value is string => text(value) && /^[A-Z]{2,5}$/.test(value);

/**
 * These shapes stand alone because the combined path and the single paths both use them, and so
 * check alike.
 */
const pseudonym = { pseudonym: alias };
const goalWeight = { goalWeight: number, goalWeightUnit: oneOf('KG', 'LB') };
const goalWeightType = { goalWeightType: text };

/** What can be changed together and by itself, by the end of its path. */
const parts = {
  '': { ...pseudonym, ...goalWeight, ...goalWeightType },
  '/pseudonym': pseudonym,
  '/goalWeight': goalWeight,
  '/goalWeightType': goalWeightType,
};

const allOn = { measurement: true, progress: true, goal: true, reminder: true };
const choice = optional(flag);

export const robinsScaleProfile: ScaleExtraProfile = {
  pseudonym: 'ROBIN',
  goalWeight: 76,
  goalWeightUnit: 'KG',
  goalWeightType: 'LOSE',
};

/** What a scale shows of people, the weight that they want to reach, and what they are told of. */
export const area = (site: Site) => {
  const profiles = new Map<string, Partial<ScaleExtraProfile>>();
  for (const { account, pseudonym } of households.flatMap(({ residents }) => residents))
    profiles.set(account, { pseudonym });
  // Set after the loop, so that this fuller profile stays even if the loop has stored a bare alias
  // for the same account.
  profiles.set(robinOnScale.account, robinsScaleProfile);
  // The age is in days, as 86,400,000 milliseconds make one.
  const goalTimes = new Map([[robinOnScale.account, site.now() - GOAL_AGE * 86_400_000]]);
  const notifications = new Map<string, ScaleNotificationSwitches>();

  const { paths } = site;
  const switchesOf = (account: string) => notifications.get(account) ?? allOn;

  function goalOf(account: string): Goal | undefined {
    const { goalWeight, goalWeightUnit } = profiles.get(account) ?? {};
    // A goal of zero counts as no goal, just like a missing one.
    if (!goalWeight) return undefined;
    // Goals stay stored in the unit they came in and are converted only here: 165 pounds come to
    // about 74.8 kg. A goal without a noted time gets 0, the start of the epoch.
    const kg = goalWeightUnit === 'LB' ? goalWeight / POUNDS_PER_KG : goalWeight;
    return { kg, setAt: goalTimes.get(account) ?? 0 };
  }

  function change(context: Context, fields: Partial<ScaleExtraProfile>) {
    const account = site.account(context);
    profiles.set(account, { ...profiles.get(account), ...fields });
    // Sending a goal weight starts its time anew, even if the weight is the same. Changing only
    // the alias or the goal's type leaves the time alone.
    if (fields.goalWeight !== undefined) goalTimes.set(account, site.now());
    return context.body(null, 204);
  }

  paths.get('/v2/tarvel/:account/profile', (context) =>
    context.json(profiles.get(site.account(context)) ?? {}),
  );

  for (const [end, shape] of Object.entries(parts))
    paths.put(`/v2/tarvel/:account/profile${end}`, async (context) =>
      change(context, await readBody(context, shape)),
    );

  paths.get('/v2/tarvel/:account/notifications', (context) =>
    context.json(switchesOf(site.account(context))),
  );

  paths.put('/v2/tarvel/:account/notifications', async (context) => {
    const account = site.account(context);
    const shape = { measurement: choice, progress: choice, goal: choice, reminder: choice };
    const told = (await readBody(context, shape)) as Partial<ScaleNotificationSwitches>;
    // The switches sent are laid over the current ones, which are all on until the account's first
    // write. `allOn` itself is shared by all accounts and is never edited.
    notifications.set(account, { ...switchesOf(account), ...told });
    return context.body(null, 204);
  });

  return { profiles, notifications, goalOf };
};
