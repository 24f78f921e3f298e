import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { MiddlewareHandler } from 'hono';

/** What happens to a request in place of its answer. */
export interface Fault {
  /** Part of the request's path. */
  path: string;
  /** As "POST"; any without it. */
  method?: string;
  /**
   * A status; or "late" (after `ms`), "none" (the connection breaks), "lost" (it breaks once all is done), "text" (plain), "half" (JSON that breaks off),
   * "page" (a redirect to a public network's sign-in), "odd" (its lists also hold what doesn't belong there).
   */
  answer: number | 'late' | 'none' | 'lost' | 'text' | 'half' | 'page' | 'odd';
  /** How late; without it later than the app waits. */
  ms?: number;
  /** In place of `ms`: is called when the answer is ready, which then waits for this. */
  until?: () => Promise<void>;
  /** How often; once without it. */
  times?: number;
}

const LATER_THAN_ANYONE_WAITS = 35_000;

const SIGN_IN_PAGE = '/outside/hotspot';

function withOddEntries(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) {
    const holdsRecords = typeof value[0] === 'object';
    return [...(holdsRecords ? [null, {}] : []), ...value.map(withOddEntries)];
  }
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, withOddEntries(field)]),
  );
}

/** Has the faults happen to the requests that they name, each as often as it says. */
export const withFaults =
  (faults: Fault[]): MiddlewareHandler<{ Bindings: HttpBindings }> =>
  async (context, next) => {
    const fault = faults.find(
      ({ path, method = context.req.method }) =>
        context.req.path.includes(path) && method === context.req.method,
    );
    if (!fault) return next();
    fault.times = (fault.times ?? 1) - 1;
    if (fault.times <= 0) faults.splice(faults.indexOf(fault), 1);

    switch (fault.answer) {
      case 'late':
        // The service has done its part: only the answer takes long.
        await next();
        await (fault.until?.() ??
          new Promise((resolve) => setTimeout(resolve, fault.ms ?? LATER_THAN_ANYONE_WAITS)));
        return undefined;
      case 'none':
        context.env.incoming.socket.destroy();
        return RESPONSE_ALREADY_SENT;
      case 'lost':
        await next();
        context.env.incoming.socket.destroy();
        return RESPONSE_ALREADY_SENT;
      case 'text':
        return context.text('The service is being looked after.');
      case 'half':
        return context.body('{"accountId":"5f', 200, { 'Content-Type': 'application/json' });
      case 'page':
        return context.redirect(SIGN_IN_PAGE);
      case 'odd':
        await next();
        if (context.res.headers.get('Content-Type')?.startsWith('application/json'))
          context.res = Response.json(withOddEntries(await context.res.json()));
        return undefined;
      case 204:
        return context.body(null, 204);
      default:
        return Response.json({ message: 'As asked' }, { status: fault.answer });
    }
  };
