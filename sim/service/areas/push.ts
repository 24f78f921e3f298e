/*
 * Keeps one push token for each account, a later one replacing the earlier, and returns the map to
 * the caller.
 */
import { readBody, text } from '../readBody';
import type { Site } from '../Site';

/** The phone to which each account's messages go. */
export const area = (site: Site) => {
  const tokens = new Map<string, string>();

  site.paths.put('/v2/community/firebase/token', async (context) => {
    const account = site.account(context);
    const { token } = await readBody(context, { token: text });
    tokens.set(account, token);
    return context.body(null, 204);
  });

  return { tokens };
};
