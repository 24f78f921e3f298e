/*
 * Checks over HTTP who may reach an account's paths and for how long, and then how a fault that
 * was asked for and the journal behave. Both tests use the same service, so what one leaves behind
 * is there for the next until a reset.
 */
import { expect, test } from 'vitest';
import { ada, robin } from '../scenes/parts/people';
import { serviceOfTheFile } from '../testing/service';

const service = await serviceOfTheFile();

const send = async (path: string, method: string, body?: object, token = '') => {
  const headers = { Authorization: `Bearer ${token}` };
  const init = { method, headers, body: body && JSON.stringify(body) };
  return (await fetch(`${service.address}${path}`, init)).status;
};

test('everyone reaches what is theirs, with a token of the server set that is still valid', async () => {
  const { access_token } = service.production.signIn(robin.id);
  const mine = `/v2/pairing/${robin.id}/devices`;
  const watch = { serialNumber: 'AB:1', product: 'Halvo', deviceName: 'Halvo', macAddress: '' };
  const said = async (path: string, method = 'GET', body?: object) =>
    send(path, method, body, access_token);

  // A missing token and one of the other server set both give 401; a valid token on another
  // person's account gives 403.
  expect(await send(`/production${mine}`, 'GET')).toBe(401);
  expect(await said(`/preproduction${mine}`)).toBe(401);
  expect(await said(`/production/v2/pairing/${ada.id}/devices`)).toBe(403);
  expect(await said(`/production${mine}`, 'POST', { ...watch, product: 7 })).toBe(400);
  expect(await said(`/production${mine}`, 'POST', watch)).toBe(204);
  expect(await said(`/production${mine}/AB%3A1`, 'DELETE')).toBe(204);
  expect(await said(`/production${mine}/AB%3A1`, 'DELETE')).toBe(404);
  // Access tokens last seven days, so eight days ahead the same token is refused. This comes last
  // because the token is of no use afterwards.
  await send('/control/clock', 'PUT', { ahead: 8 * 86_400_000 });
  expect(await said(`/production${mine}`)).toBe(401);
});

test('the next answer of a path goes wrong as asked, and the journal tells what was sent', async () => {
  service.reset();
  const path = '/outside/google/maps/api/geocode/json';
  expect(await send('/control/faults', 'POST', { path: 'geocode', answer: 'never' })).toBe(400);
  expect(await send('/control/faults', 'POST', { path: 'geocode', answer: 403 })).toBe(204);
  // The fault is used up by the first request.
  expect([await send(path, 'GET'), await send(path, 'GET')]).toEqual([403, 200]);
  const journal = (await (await fetch(`${service.address}/control/journal`)).json()) as object[];
  // The lengths must match too, so the calls to /control may not appear in the journal.
  expect(journal).toMatchObject([{ path, status: 403 }, { status: 200 }]);
});
