/*
 * Sends requests through the simulated service and checks what callers, the loading counter, the
 * service's journal and the request log get to see of them. Each test begins with a new phone and
 * store and a signed-in account whose token isn't due for renewal. Faults are queued before the
 * request that they are to spoil. The last two tests cover the ways of asking that stand beside
 * `request`: one at a time under a key, and without the account.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { FileLogger } from '@/app/log/FileLogger';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { credentials } from '@/app/store/credentials';
import { buildSettings } from '@/platform/buildSettings';
import { robin } from '../../../sim/scenes/parts/people';
import type { Fault } from '../../../sim/service/faults';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { HttpNoRepeatRequest } from './HttpNoRepeatRequest';
import { ICustomRequest } from './ICustomRequest';
import { request, type RequestOptions } from './request';

const service = await serviceOfTheFile();
let store: ReturnType<typeof createAppStore>['store'];

beforeEach(() => {
  service.reset();
  credentials.forgetCopies();
  const phone = newPhone({}, service.address);
  // Every request names the phone, and no header takes such a name as it is.
  vi.spyOn(phone, 'info').mockReturnValue({ ...phone.info(), model: '荣耀 9' });
  ({ store } = createAppStore());
  request.register({ ...store, unauthorizedAction: () => () => undefined });
  credentials.set('accessToken', service.production.signIn(robin.id).access_token);
  // A day ahead is beyond the three hours in which a token is renewed, so no renewal mixes with
  // the requests under test.
  store.dispatch(AppActions.account({ expiresTime: Date.now() + 86_400_000 }));
});

const spoil = (answer: Fault['answer'], ms?: number) =>
  service.faults.push({ path: '/', answer, ms });

const whoami = '/v2/accounts/whoami';
const withToken: RequestOptions = { needToken: true };

/**
 * Each row spoils the service or the network, then asks with its options. Failures arrive as codes
 * and don't reject: broken JSON is 599, and an answer held for 200 ms against a limit of 50 is
 * 514. The refusal comes from leaving out `needToken`.
 */
const outcomes: [string, () => void, RequestOptions, object][] = [
  ['an answer', () => {}, withToken, { code: 200, body: { accountId: robin.id } }],
  ['a refusal', () => {}, {}, { code: 401 }],
  ['plain text', () => spoil('text'), withToken, { code: 200, body: expect.any(String) }],
  ['JSON that breaks off', () => spoil('half'), withToken, { code: 599 }],
  ['no network', () => thePhone().network.set('off'), withToken, { code: 512 }],
  ['a broken connection', () => spoil('none'), withToken, { code: 512 }],
  ['the page of a public network', () => spoil('page'), withToken, { code: 512 }],
  ['an answer that comes too late', () => spoil('late', 200), { timeout: 50 }, { code: 514 }],
];

test.each(outcomes)(
  '%s is a result, and the counter is back at 0',
  async (_, spoilt, how, result) => {
    spoilt();
    // Not awaited yet: the counter must be 1 as soon as the call returns, before anything has been
    // answered.
    const asked = request.get(whoami, { ...how, loading: AppActions.loading });
    expect(store.getState().control.loading).toBe(1);
    expect(await asked).toMatchObject(result);
    expect(store.getState().control.loading).toBe(0);
  },
);

test('a cancelled request fails once it has ended', async () => {
  const cancel = { status: false };
  const asked = request.get(whoami, { loading: AppActions.loading, cancel });
  // Set after the start, since `cancel` is looked at when the request ends; the counter must go
  // back even though the promise rejects.
  cancel.status = true;
  await expect(asked).rejects.toThrow('cancel the request.');
  expect(store.getState().control.loading).toBe(0);
});

test('requests go where they say, with their content in the form that the method has', async () => {
  const form = new FormData();
  form.append('file', new Blob(['picture']), 'me.jpg');
  // This type names no boundary. `contentOf` removes it for a form, and the boundary expected in
  // the journal shows that the client supplied its own.
  const headers = { 'Content-Type': 'multipart/form-data' };
  await request.get('v2/bottle/7/data', { body: { from: 'a b', to: 2 } });
  await request.post('/v2/x', { body: { a: [1] } });
  // Only an address that begins with http counts as complete, so the one inside the query leaves
  // this a path of the selected service.
  await request.put('/v2/x?next=http://elsewhere', { body: form, headers });
  await request.get(`${service.address}/outside/hotspot`);
  // Switches the selected server set, which moves the next path from production to preproduction.
  store.dispatch(AppActions.env());
  await request.del('/v2/x');
  expect(service.journal.map(({ method, path, body }) => [method, path, body])).toEqual([
    ['GET', '/production/v2/bottle/7/data?from=a%20b&to=2', undefined],
    ['POST', '/production/v2/x', { a: [1] }],
    ['PUT', '/production/v2/x?next=http://elsewhere', expect.stringContaining('boundary=')],
    ['GET', '/outside/hotspot', undefined],
    ['DELETE', '/preproduction/v2/x', undefined],
  ]);
});

test('the request log shows what was asked and answered, and no secret', async () => {
  await FileLogger.setEnable(true);
  const body = {
    client_id: buildSettings().clientId.android[1],
    grant_type: 'password',
    username: robin.email,
    password: robin.password,
    code: 'secret-1',
    more: [{ userKey: 'secret-2', secretKey: 'secret-3' }],
  };
  // Secrets stand in the query, in the path and at two depths of the body, all with the prefix
  // 'secret-', so that one search finds whichever gets through.
  await request.post('/v2/accounts/token?grant_type=password&key=secret-4', { body });
  await request.put('/v2/tarvel/1/invitations/secret-5?newToken=secret-6&ak=secret-7', withToken);
  await FileLogger.setEnable(false);

  const log = new TextDecoder().decode(thePhone().disk.files.get(FileLogger.defaultPath));
  // These three show that the log was really written and that masking spares the rest. The status
  // survives as `code` because only the body of a result is masked, where a `code` would be
  // hidden.
  expect(log).toContain(robin.email);
  expect(log).toContain('"expires_in":');
  expect(log).toContain('"code":403');
  for (const secret of ['secret-', robin.password, '.access.', '.refresh.'])
    expect(log).not.toContain(secret);
});

test('one request at a time under each key, and the key is free again after it', async () => {
  const ask = (key: string) => HttpNoRepeatRequest.REQUEST(key, 'get', whoami, true);
  // The second 'home' starts while the first is running and gets 10000 at once; 'sleep' has a key
  // of its own and isn't held up.
  expect(
    (await Promise.all([ask('home'), ask('home'), ask('sleep')])).map(({ code }) => code),
  ).toEqual([200, 10000, 200]);
  expect(await ask('home')).toMatchObject({ code: 200 });
  expect(await ask('')).toEqual({ code: 11000, data: 'Need key' });
});

test('other services are asked without the app and its account', async () => {
  const probe = `${service.address}/outside/google/maps/api/geocode/json?latlng=46.2,6.1&key=${buildSettings().googleKey}`;
  expect(await ICustomRequest.get(probe, 200)).toMatchObject({ code: 200, body: { status: 'OK' } });
  // A status other than the expected one is passed on without its body.
  expect(await ICustomRequest.get(`${service.address}/outside/nothing`, 200)).toEqual({
    code: 404,
  });
  // The status is the expected 200, but the text can't be parsed as JSON, so `read` ends in its
  // catch and gives the same result as after the time limit.
  spoil('text');
  expect(await ICustomRequest.get(probe, 200)).toEqual({ code: 514, message: 'Timeout.' });
});
