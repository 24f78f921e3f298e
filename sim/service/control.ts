/*
 * Builds the paths that steer the running service: they reset it to a scene, read or empty its
 * journal, plant faults, and move its zone and clock. They work on the `service` object itself, so
 * a change holds from the next request on. The journal and the faults are emptied by setting their
 * length, because the middleware holds the same arrays and wouldn't see new ones.
 */
import { Hono } from 'hono';
import type { ActivityKey } from '@/app/config/activityTypes';
import { sceneNamed } from '../scenes/Scene';
import { area as sleep } from './areas/sleep';
import { area as tracking } from './areas/tracking';
import type { SimulatedService } from './createService';
import type { Fault } from './faults';
import { number, optional, readBody, text } from './readBody';
import { scalesControl } from './scales/control';
import { refusal } from './Site';

const SAMPLES_TOLD = 50;
/**
 * A fault planted here has one of these names or a status from 200 to 599.
 */
const outcomes: unknown[] = ['late', 'none', 'text', 'half', 'page', 'odd'];
const isOutcome = (value: unknown): value is Fault['answer'] =>
  outcomes.includes(value) || (number(value) && value >= 200 && value < 600);

/** How the panel and the tests look into the service and spoil its day. */
export function control(service: SimulatedService): Hono {
  const paths = new Hono();

  paths.get('/health', (context) => context.json({ ok: true }));

  paths.post('/scene', async (context) => {
    const { name } = await readBody(context, { name: text });
    try {
      // The name is looked up before `reset` begins, so if `sceneNamed` throws, the service keeps
      // its state.
      service.reset(sceneNamed(name));
    } catch (failure) {
      throw refusal(404, (failure as Error).message);
    }
    return context.body(null, 204);
  });

  paths.get('/journal', (context) => context.json(service.journal));
  paths.delete('/journal', (context) => {
    service.journal.length = 0;
    return context.body(null, 204);
  });

  // What the service has of someone, the latest last.
  paths.get('/samples/:account/:type', (context) => {
    const { account, type } = context.req.param();
    const { samples } =
      type === 'sleep'
        ? service.production.of(sleep).ledger(account)
        : service.production.of(tracking).ledger(account, type as ActivityKey);
    return context.json(samples.slice(-SAMPLES_TOLD));
  });

  // Given as a function because `reset` puts a new site into `service.production`; a site taken
  // now would be the old one after that.
  paths.route(
    '/scales',
    scalesControl(() => service.production),
  );

  paths.get('/faults', (context) => context.json(service.faults));
  paths.post('/faults', async (context) => {
    const { path, answer, ms, times } = await readBody(context, {
      path: text,
      answer: isOutcome,
      ms: optional(number),
      times: optional(number),
    });
    // The first fault that fits a request is used, so of two for the same path the earlier one
    // goes first. Without `times` it happens once.
    service.faults.push({ path, answer, ms, times });
    return context.body(null, 204);
  });
  paths.delete('/faults', (context) => {
    service.faults.length = 0;
    return context.body(null, 204);
  });

  // The past is made in this process's zone and the watch's days in the phone's: the two have to be one.
  let zone = Intl.DateTimeFormat().resolvedOptions().timeZone;
  paths.put('/zone', async (context) => {
    const { name } = await readBody(context, { name: text });
    // Naming the current zone again changes nothing. A new one is set before the reset, which also
    // empties journal and faults and puts the clock back.
    if (name !== zone) {
      process.env.TZ = zone = name;
      service.reset();
    }
    return context.body(null, 204);
  });

  paths.put('/clock', async (context) => {
    const { ahead } = await readBody(context, { ahead: number });
    // In milliseconds on top of the real time: 3600000 puts the service an hour ahead, until
    // `reset` makes it 0.
    service.clock.ahead = ahead;
    return context.body(null, 204);
  });

  return paths;
}
