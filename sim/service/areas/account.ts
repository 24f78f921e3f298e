import { buildSettings } from '../../phone/settings';
import { readBody, text } from '../readBody';
import { refusal, type Site } from '../Site';

const { clientId } = buildSettings('');

/** Token sets, and whose they are. */
export const area = (site: Site): void => {
  const set = site.name === 'production' ? 1 : 0;
  const clients = [clientId.android[set], clientId.ios[set]];

  site.paths.post('/v2/accounts/token', async (context) => {
    const grant = await readBody(context, { client_id: text, grant_type: text });
    if (!clients.includes(grant.client_id)) throw refusal(400, 'Unknown client');
    if (context.req.query('grant_type') !== grant.grant_type) throw refusal(400, 'Two grant types');

    if (grant.grant_type === 'refresh_token') {
      const { refresh_token } = await readBody(context, { refresh_token: text });
      const tokens = site.renew(refresh_token);
      if (!tokens) throw refusal(401, 'The refresh token is no longer valid');
      return context.json(tokens);
    }
    if (grant.grant_type !== 'password') throw refusal(400, 'Unknown grant type');
    const { username, password } = await readBody(context, { username: text, password: text });
    const person = [...site.people.values()].find(({ email }) => email === username.toLowerCase());
    if (person?.password !== password) throw refusal(401, 'Wrong address or password');
    return context.json(site.signIn(person.id));
  });

  site.paths.get('/v2/accounts/whoami', (context) =>
    context.json({
      accountId: site.account(context),
      authorities: ['ROLE_USER'],
      authentication: 'password',
    }),
  );
};
