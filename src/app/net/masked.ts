import { secretNames } from '@/app/config/secretNames';

const MASK = '***';

/**
 * The content of a request or answer as it may be logged, without the secrets at any depth. Among them is `code`, with
 * which sign-ins and migrations are completed: a whole result, whose `code` is its status, isn't passed here.
 */
export function maskedBody(body: unknown): unknown {
  try {
    const text = JSON.stringify(body, (name, value: unknown) =>
      secretNames.test(name) ? MASK : value,
    );
    return text === undefined ? undefined : (JSON.parse(text) as unknown);
  } catch {
    return '(unreadable)';
  }
}

/** An address or path as it may be logged: without keys, tokens and invitations. */
export const maskedUrl = (url: string): string =>
  url
    .replace(/([?&](?:key|ak|[^=&#]*token[^=&#]*)=)[^&#]*/gi, `$1${MASK}`)
    .replace(/(\/invitations\/)[^/?#]+/, `$1${MASK}`);
