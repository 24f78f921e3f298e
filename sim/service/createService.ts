import type { HttpBindings } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import type { Scene } from '../scenes/Scene';
import { control } from './control';
import { withFaults, type Fault } from './faults';
import { withJournal, type Sent } from './journal';
import { Site, type Area } from './Site';

const areas = import.meta.glob<Area>(['./areas/*.ts', '!./areas/*.test.ts'], {
  eager: true,
  import: 'area',
});
const outsideAreas = import.meta.glob<Area>('./outside/*.ts', { eager: true, import: 'area' });

/** The service as tests, scenes and the control paths hold it. */
export interface SimulatedService {
  fetch: Hono<{ Bindings: HttpBindings }>['fetch'];
  /** What the app sent, the latest last. */
  journal: Sent[];
  /** What goes wrong next. */
  faults: Fault[];
  clock: { ahead: number };
  production: Site;
  preproduction: Site;
  outside: Site;
  /** Begins anew, in the scene or as at the start. */
  reset: (scene?: Scene) => void;
}

/** The maker's service, once for each of its two server sets, and the outside web services. */
export function createService(): SimulatedService {
  const clock = { ahead: 0 };
  const now = () => Date.now() + clock.ahead;
  const open = (name: Site['name']) => {
    const site = new Site(name, now);
    for (const area of Object.values(name === 'outside' ? outsideAreas : areas)) site.of(area);
    return site;
  };

  const app = new Hono<{ Bindings: HttpBindings }>();
  const service: SimulatedService = {
    fetch: app.fetch,
    journal: [],
    faults: [],
    clock,
    production: open('production'),
    preproduction: open('preproduction'),
    outside: open('outside'),
    reset(scene) {
      service.journal.length = 0;
      service.faults.length = 0;
      clock.ahead = 0;
      for (const name of ['production', 'preproduction', 'outside'] as const)
        service[name] = open(name);
      scene?.service?.(service);
    },
  };

  app.use(cors());
  app.route('/control', control(service));
  for (const name of ['production', 'preproduction', 'outside'] as const) {
    const prefix = `/${name}`;
    app.use(`${prefix}/*`, withJournal(service.journal, now), withFaults(service.faults));
    app.all(`${prefix}/*`, ({ req }) => service[name].paths.fetch(req.raw));
  }
  return service;
}
