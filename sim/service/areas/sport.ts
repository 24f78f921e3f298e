/*
 * Stores each account's workouts in order of their start, lists them for a span of days and gives
 * the details of one. Both the past workouts made at the start and those sent later go through
 * `add`, which gives the id and sorts. `add` is also returned, and calling it directly skips the
 * check for known workouts, which only the POST route makes.
 */
import { readBody } from '../readBody';
import { refusal, type Site } from '../Site';
import { isWearer } from '../tracking/pastDays';
import { everyFiveMinutes } from '../workouts/everyFiveMinutes';
import { pastWorkouts } from '../workouts/pastWorkouts';
import { isSentWorkout, type SentWorkout, type Workout } from '../workouts/Workout';

/** Workouts. */
export const area = (site: Site) => {
  const workouts = new Map<string, Workout[]>();
  const of = (account: string) => workouts.get(account) ?? [];
  let added = 0;

  const add = (account: string, sent: SentWorkout) => {
    added += 1;
    // The counter runs across all accounts, so no two workouts of the site share an id. The first
    // one ends in 000001.
    const workout = { ...sent, id: `5f2e9c40d7${String(added).padStart(6, '0')}` };
    const byStart = (one: Workout, other: Workout) => (one.startTime < other.startTime ? -1 : 1);
    workouts.set(account, [...of(account), workout].sort(byStart));
  };
  for (const person of site.people.values())
    if (isWearer(person)) for (const workout of pastWorkouts(site.now())) add(person.id, workout);

  const { paths } = site;

  paths.post('/v1/sport', async (context) => {
    const account = site.account(context);
    const { sport } = await readBody(context, { sport: isSentWorkout });
    // The same start in the same mode counts as the same workout, while another mode at that
    // moment is accepted.
    const isKnown = of(account).some(
      ({ startTime, mode }) => startTime === sport.startTime && mode === sport.mode,
    );
    if (isKnown) throw refusal(409, 'This workout is known');
    add(account, sport);
    return context.json({});
  });

  // From the first day up to the second, which doesn't count.
  paths.get('/v1/sport/startTime/from/:from/to/:to', (context) => {
    const { from, to } = context.req.param();
    // Times are compared as text: 2024-03-01T08:00 sorts after 2024-03-01 and before 2024-03-02,
    // so it falls in a span between these two. The bulky items are dropped from the list.
    const sports = of(site.account(context))
      .filter(({ startTime }) => startTime >= from && startTime < to)
      .map(({ sportItems, sportGpsItems, duration, ...listed }) => listed);
    return context.json({ sports });
  });

  paths.get('/v1/sport/:id', (context) => {
    const workout = of(site.account(context)).find(({ id }) => id === context.req.param('id'));
    if (!workout) throw refusal(404, 'There is no such workout');
    const { sportGpsItems } = workout;
    return context.json({ sportItems: everyFiveMinutes(workout), sportGpsItems });
  });

  return { workouts, add };
};
