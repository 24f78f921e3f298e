import { readBody, text } from '../readBody';
import { refusal, type Site } from '../Site';

/** The move of data from an older app: asked for here, and carried out by that app with a code. */
export const area = (site: Site) => {
  const codes = new Map<string, string>();
  const queued = new Set<string>();
  let made = 0;
  const path = '/v1/jwt/account/migration';

  site.paths.get(`${path}/queued`, (context) =>
    context.json({ queued: queued.has(site.account(context)) }),
  );

  site.paths.get(`${path}/code`, (context) => {
    const account = site.account(context);
    made += 1;
    const code = String(482_900 + made);
    codes.set(code, account);
    return context.json({ code });
  });

  site.paths.post(`${path}/start`, async (context) => {
    const { code } = await readBody(context, { code: text });
    const account = codes.get(code);
    if (!account) throw refusal(404, 'No such code');
    codes.delete(code);
    queued.add(account);
    return context.body(null, 204);
  });

  return { queued };
};
