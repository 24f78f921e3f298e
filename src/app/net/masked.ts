const MASK = '***';

/** `code` is what a sign-in or a migration is completed with: callers pass bodies, never whole results. */
const isSecret = (name: string) => /password|token|secret|^(userKey|code)$/i.test(name);

/** The content of a request or answer as it may be logged, at any depth without its secrets. */
export function maskedBody(body: unknown): unknown {
  try {
    const text = JSON.stringify(body, (name, value: unknown) => (isSecret(name) ? MASK : value));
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
