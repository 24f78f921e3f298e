import { Hono } from 'hono';
import { cors } from 'hono/cors';

/** What a file of `areas/` exports: the routes of one area of the maker's service. */
export interface ServiceArea {
  routes: (app: Hono) => void;
}

const found = import.meta.glob<ServiceArea>('./areas/*.ts', { eager: true, import: 'area' });

/** The maker's service and the outside web services, with one state for each of the two server sets. */
export function createService(): Hono {
  const service = new Hono();
  service.use(cors());
  service.get('/control/health', (context) => context.json({ ok: true }));
  void found;
  return service;
}
