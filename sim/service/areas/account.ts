/*
 * Opens accounts and hands out token sets, for a password, a sign-in service's token or a refresh
 * token. Both POST routes check the client and grant type first; `introduced` then turns the rest
 * of the body into an email and what goes with it, which is looked up among the site's people. The
 * body is read in steps, each with its own fields, so `readBody` must bear being called repeatedly
 * on one request.
 */
import type { Context } from 'hono';
import type { Person } from '../../scenes/parts/people';
import { vouchedFor } from '../../scenes/parts/socialAccounts';
import { buildSettings } from '../../phone/settings';
import { readBody, text } from '../readBody';
import { refusal, type Site } from '../Site';

const { clientId, twitter, facebookAppId } = buildSettings('');

/** Who someone is, by what they typed or by what a sign-in service says. */
type Introduced = Pick<Person, 'email' | 'password' | 'isThirdParty'>;

/**
 * Each grant type brings its token in a field of its own. The token must be made for the very
 * service that `grantType` names: one made for `google` but sent as `facebook` matches no account
 * and ends in 400.
 */
async function introduced(context: Context, grantType: string): Promise<Introduced> {
  const by = (token: string) => {
    const account = vouchedFor(grantType, token);
    if (!account) throw refusal(400, `${grantType} doesn't know this person`);
    return { email: account.email, password: '', isThirdParty: true };
  };
  switch (grantType) {
    case 'password': {
      const { username, password } = await readBody(context, { username: text, password: text });
      // `withEmail` compares exactly, so addresses have to be stored in lower case to be found.
      return { email: username.toLowerCase(), password };
    }
    case 'google':
      return by((await readBody(context, { id_token: text })).id_token);
    case 'twitter': {
      const shape = { access_token: text, access_token_secret: text, consumer_key: text };
      const { access_token, consumer_key } = await readBody(context, shape);
      if (consumer_key !== twitter.key) throw refusal(400, 'Not this app');
      return by(access_token);
    }
    case 'facebook': {
      const { access_token, app_id } = await readBody(context, {
        access_token: text,
        app_id: text,
      });
      if (app_id !== facebookAppId) throw refusal(400, 'Not this app');
      return by(access_token);
    }
    case 'apple':
      return by((await readBody(context, { code: text, identifier: text })).code);
    default:
      throw refusal(400, 'Unknown grant type');
  }
}

/** Accounts and their token sets. */
export const area = (site: Site): void => {
  // The client ids come in pairs: index 1 is for production, 0 for any other site.
  const set = site.name === 'production' ? 1 : 0;
  const clients = [clientId.android[set], clientId.ios[set]];
  let made = 0;
  const withEmail = (email: string) =>
    [...site.people.values()].find((person) => person.email === email);

  const readGrantType = async (context: Context) => {
    const grant = await readBody(context, { client_id: text, grant_type: text });
    if (!clients.includes(grant.client_id)) throw refusal(400, 'Unknown client');
    // The grant type comes in both the query and the body, and the two must agree.
    if (context.req.query('grant_type') !== grant.grant_type) throw refusal(400, 'Two grant types');
    return grant.grant_type;
  };

  site.paths.post('/v2/accounts', async (context) => {
    // The argument is evaluated first, so an unknown client is refused before anyone is looked up.
    // `refresh_token` gets past that check but is an unknown grant type to `introduced`, as it
    // can't open an account.
    const person = await introduced(context, await readGrantType(context));
    if (withEmail(person.email)) throw refusal(409, 'This account exists');
    made += 1;
    // The first account ends in `0001`, the second in `0002`. The count starts with the area, so
    // the same steps give the same ids after each start.
    const id = `5f0c2a71e4b0a93d1c7f${String(made).padStart(4, '0')}`;
    site.people.set(id, { id, devices: [], scales: [], ...person });
    return context.json(site.signIn(id));
  });

  site.paths.post('/v2/accounts/token', async (context) => {
    const grantType = await readGrantType(context);
    // Has to come before `introduced`, which would refuse this grant type.
    if (grantType === 'refresh_token') {
      const { refresh_token } = await readBody(context, { refresh_token: text });
      const tokens = site.renew(refresh_token);
      if (!tokens) throw refusal(401, 'The refresh token is no longer valid');
      return context.json(tokens);
    }
    const { email, password, isThirdParty } = await introduced(context, grantType);
    const person = withEmail(email);
    // `isThirdParty` is compared strictly, so an account opened through a sign-in service can't be
    // entered with the password grant, nor the other way round. The password grant leaves the
    // field undefined, so people who use it must lack the field too: `false` would not match.
    if (!person || person.password !== password || person.isThirdParty !== isThirdParty)
      throw refusal(401, 'Nobody signs in like this');
    return context.json(site.signIn(person.id));
  });

  site.paths.get('/v2/accounts/whoami', (context) => {
    const accountId = site.account(context);
    const authentication = site.people.get(accountId)?.isThirdParty ? 'social' : 'password';
    return context.json({ accountId, authorities: ['ROLE_USER'], authentication });
  });
};
