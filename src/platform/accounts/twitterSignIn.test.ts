import { createHmac } from 'node:crypto';
import { Linking } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { twitterSignIn } from './twitterSignIn';

const tokens: Record<string, string> = { request_token: 'visitor', access_token: 'person' };
let asked: string[];
let comeBack: (link: string) => void;

/** Twitter, as far as it checks signatures; the browser does what the test says. */
beforeEach(() => {
  asked = [];
  const escape = (text: string) =>
    encodeURIComponent(text).replace(/[!'()*]/g, (c) => `%${c.charCodeAt(0).toString(16)}`);
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    const address = String(url);
    const header = new Headers(init?.headers).get('Authorization') ?? '';
    const fields = [...header.matchAll(/(\w+)="([^"]*)"/g)].map(([, name, value]) => [name, value]);
    const rest = fields.filter(([name]) => name !== 'oauth_signature');
    const text = rest.map((pair) => pair.join('=')).join('&');
    const of = address.split('/').at(-1) ?? '';
    const key = `app%20secret&${of === 'access_token' ? 'visitor-secret' : ''}`;
    const base = ['POST', address, text].map(escape).join('&');
    const expected = createHmac('sha1', key).update(base).digest('base64');
    const sent = decodeURIComponent(Object.fromEntries(fields).oauth_signature ?? '');
    if (sent !== expected) return new Response('', { status: 401 });
    asked.push(of);
    return new Response(`oauth_token=${tokens[of]}&oauth_token_secret=${tokens[of]}-secret`);
  });
  vi.spyOn(Linking, 'addEventListener').mockImplementation(((
    _: string,
    hear: (event: object) => void,
  ) => {
    comeBack = (url) => hear({ url });
    return { remove: () => {} };
  }) as never);
  return () => vi.restoreAllMocks();
});

test.each([
  [
    'oauth_token=visitor&oauth_verifier=yes',
    { authToken: 'person', authTokenSecret: 'person-secret' },
  ],
  ['denied=visitor', undefined],
])('Twitter leads back with "%s"', async (query, answer) => {
  vi.spyOn(Linking, 'openURL').mockImplementation(async (link) => {
    expect(link).toBe(
      'https://api.twitter.com/oauth/authenticate?force_login=true&oauth_token=visitor',
    );
    comeBack('rudiredadirerizevo://invitation?code=1');
    comeBack('rudiredadirerizevo://twitter?oauth_token=of-another-visit&oauth_verifier=no');
    comeBack(`rudiredadirerizevo://twitter?${query}`);
  });
  expect(await twitterSignIn('app', 'app secret')).toEqual(answer);
  expect(asked).toEqual(answer ? ['request_token', 'access_token'] : ['request_token']);
});
