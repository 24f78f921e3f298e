import type { RequestListener } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { createService } from './service/createService';

const served = /^\/(production|preproduction|outside|control)\//;

/** One address for all: the simulated service under its own paths, the page for everything else. */
export function serveBoth(page: RequestListener): RequestListener {
  const answer = getRequestListener(createService().fetch);
  return (request, response) => {
    if (served.test(request.url ?? '')) void answer(request, response);
    else page(request, response);
  };
}

/** The built page, from its folder. */
export function servePage(folder: string): RequestListener {
  const files = new Hono();
  // A built file is named after what is in it.
  files.use('*', async (context, next) => {
    await next();
    if (context.req.path.includes('/assets/'))
      context.header('Cache-Control', 'max-age=31536000, immutable');
  });
  files.use('*', serveStatic({ root: folder }));
  const answer = getRequestListener(files.fetch);
  return (request, response) => void answer(request, response);
}
