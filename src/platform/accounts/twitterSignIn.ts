import { randomUUID } from 'expo-crypto';
import { Linking } from 'react-native';
import type { TwitterTokens } from '../phonePort';
import { signature } from './signature';

const SERVICE = 'https://api.twitter.com/oauth';

/** Where Twitter's page leads back to. It has to be listed among the app's addresses at Twitter. */
const RETURN = 'rudiredadirerizevo://twitter';

type Fields = Record<string, string>;

const encoded = (text: string) =>
  encodeURIComponent(text).replace(
    /[!'()*]/g,
    (letter) => `%${letter.charCodeAt(0).toString(16).toUpperCase()}`,
  );

const pairs = (fields: Fields, quote: string) =>
  Object.keys(fields)
    .sort()
    .map((name) => `${encoded(name)}=${quote}${encoded(fields[name] ?? '')}${quote}`);

/** Any site or app may send the phone a link, which needn't be well-formed. */
const read = (query: string): Fields => Object.fromEntries(new URLSearchParams(query));

/** Asks Twitter for the next token, signed with the app's secret and that of the token before. */
async function ask(path: string, secrets: [app: string, token: string], fields: Fields) {
  const address = `${SERVICE}/${path}`;
  const signed: Fields = {
    oauth_nonce: randomUUID(),
    oauth_signature_method: 'HMAC-SHA1',
    oauth_timestamp: String(Math.floor(Date.now() / 1000)),
    oauth_version: '1.0',
    ...fields,
  };
  const request = ['POST', address, pairs(signed, '').join('&')].map(encoded).join('&');
  signed.oauth_signature = await signature(secrets.map(encoded).join('&'), request);
  const headers = { Authorization: `OAuth ${pairs(signed, '"').join(', ')}` };
  const response = await fetch(address, { method: 'POST', headers });
  if (!response.ok) throw new Error(`Twitter answered ${response.status}`);
  const { oauth_token, oauth_token_secret } = read(await response.text());
  if (!oauth_token || !oauth_token_secret) throw new Error('Twitter answered without a token');
  return { token: oauth_token, secret: oauth_token_secret };
}

/** Opens Twitter's page in the browser; answers what it leads back with. */
const visit = (token: string): Promise<Fields> =>
  new Promise((resolve, reject) => {
    const returned = Linking.addEventListener('url', ({ url }) => {
      const [address, query = ''] = url.split('?');
      const fields = read(query);
      if (address !== RETURN || (fields.oauth_token ?? fields.denied) !== token) return;
      returned.remove();
      resolve(fields);
    });
    // Without `force_login` the next person would enter the account of the one before.
    const page = `${SERVICE}/authenticate?force_login=true&oauth_token=${encoded(token)}`;
    Linking.openURL(page).catch(reject);
  });

/** Signs in at Twitter, which has no package of its own any more. Nothing is answered when the person turned back. */
export async function twitterSignIn(
  key: string,
  secret: string,
): Promise<TwitterTokens | undefined> {
  const app = { oauth_consumer_key: key };
  const visitor = await ask('request_token', [secret, ''], { ...app, oauth_callback: RETURN });
  const { oauth_verifier } = await visit(visitor.token);
  if (!oauth_verifier) return undefined;
  const person = await ask('access_token', [secret, visitor.secret], {
    ...app,
    oauth_token: visitor.token,
    oauth_verifier,
  });
  return { authToken: person.token, authTokenSecret: person.secret };
}
