import type { HttpBindings } from '@hono/node-server';
import type { MiddlewareHandler } from 'hono';
import { secretNames } from '@/app/config/secretNames';

/** One request of the app. */
export interface Sent {
  at: string;
  method: string;
  /** With the site that it went to and its query, without tokens and keys. */
  path: string;
  /** 0 when it got no answer. */
  status: number;
  /** Its JSON without secrets, or the kind of anything else. */
  body?: unknown;
}

const KEPT = 500;

function shown(type: string, text: string): unknown {
  if (!text) return undefined;
  if (!type.startsWith('application/json')) return `(${type})`;
  try {
    return JSON.parse(text, (name, value: unknown) => (secretNames.test(name) ? '***' : value));
  } catch {
    return '(unreadable)';
  }
}

/** Writes down every request, the latest last. */
export const withJournal =
  (journal: Sent[], now: () => number): MiddlewareHandler<{ Bindings: HttpBindings }> =>
  async (context, next) => {
    const { method, raw } = context.req;
    const { pathname, search } = new URL(raw.url);
    const sent: Sent = {
      at: new Date(now()).toISOString(),
      method,
      path: pathname + search.replace(/([?&](?:\w*token|key|ak)=)[^&]*/g, '$1***'),
      status: 0,
    };
    journal.push(sent);
    if (journal.length > KEPT) journal.shift();
    sent.body = shown(raw.headers.get('Content-Type') ?? '', await raw.clone().text());
    await next();
    const { destroyed } = context.env.incoming.socket;
    sent.status = destroyed ? 0 : context.res.status;
  };
