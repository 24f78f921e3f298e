/*
 * Sends requests straight to the site's router, without a network, and checks the scale routes by
 * status and by content. The table lists cases as steps that run in order, each on the state that
 * the earlier ones left. The service is reset before each test, so no case depends on another.
 */
import { beforeEach, expect, test } from 'vitest';
import type { ScaleDataResponse, ScaleTrend } from '@/scale/services/records';
import { club, family, secretKeyOf, unboxed, userKeyOf } from '../../scenes/parts/households';
import { mira, robin, type Person } from '../../scenes/parts/people';
import { createService } from '../createService';

const service = createService();
beforeEach(() => service.reset());

const [own, fresh, full] = [family, unboxed, club].map(({ scale }) => scale.macAddress);

async function ask<Body>(person: Person, line: string, body?: object) {
  const [method, path = ''] = line.split(' ');
  const site = service.production;
  // Without a leading slash the path is below the person's own account; with one it is taken as it
  // stands, as the scale's upload needs.
  const whole = path.startsWith('/') ? path : `/v2/tarvel/${person.id}/${path}`;
  const answer = await site.paths.request(`/production${whole}`, {
    method,
    body: JSON.stringify(body),
    headers: { Authorization: `Bearer ${site.signIn(person.id).access_token}` },
  });
  // An answer without JSON, such as a 204, gives undefined instead of failing, so its status can
  // still be compared.
  return { code: answer.status, body: (await answer.json().catch(() => {})) as Body };
}

const pairing = (macAddress?: string) => ({ ...unboxed.scale, macAddress, timezone: 'UTC' });

type Step = [Person, line: string, code: number, body?: object];

test.each<[string, Step[]]>([
  [
    'pairing can be repeated, but not on the scale of another master',
    [
      [mira, 'POST devices/joining', 404, { macAddress: fresh }],
      [mira, `GET devices/${fresh}/users/me`, 404],
      [mira, 'POST devices', 200, pairing(fresh)],
      [mira, 'POST devices', 200, pairing(fresh)],
      [robin, 'POST devices', 409, pairing(fresh)],
      [mira, 'POST devices/joining', 200, { macAddress: full }],
    ],
  ],
  [
    'an invitation works once, and makes a member without the rights of the master',
    [
      [mira, `GET devices/${own}/users/me`, 204],
      [mira, 'PUT invitations/A1B2', 204],
      [mira, 'PUT invitations/A1B2', 404],
      [mira, `GET devices/${own}/users/me`, 200],
      [mira, 'POST invitations', 403, { macAddress: own }],
      [mira, `PUT devices/${own}/deviceName`, 403, { deviceName: 'Mine' }],
      [mira, `DELETE devices/${own}/users/2`, 403],
      [mira, `DELETE devices/${own}/users/reset`, 403],
    ],
  ],
  [
    'a master leaves only after handing over',
    [
      [robin, `DELETE devices/${own}/users/1`, 409],
      [robin, `PUT devices/${own}/users/2/master`, 204],
      [robin, `DELETE devices/${own}/users/1`, 204],
      [robin, `GET devices/${own}/master`, 404],
      [robin, 'GET devices/current', 404],
    ],
  ],
])('%s', async (_, steps) => {
  // The line stands on both sides so that a failure shows which step it was. Steps can't run at
  // once: the same invitation has to give 204 first and 404 after.
  for (const [person, line, code, body] of steps)
    expect([line, (await ask(person, line, body)).code]).toEqual([line, code]);
});

test('weigh-ins are read by the day that was written, in the units asked for, with their trend', async () => {
  await ask(mira, 'POST devices/joining', { macAddress: own });
  const fromScale = (datetime: string, weight: number) =>
    ask(mira, `POST /scales/wsp?code=${own}`, {
      secretKey: secretKeyOf(own!),
      userKey: userKeyOf(own!, mira.id),
      battery: 'LOW',
      firmware: 19,
      weighIns: [{ datetime, weight, fat: 25 }],
    });
  // In UTC this is already 1 March, but it has to be listed under 29 February, the day as written.
  // It is also sent before the older one, so the answers depend on the service sorting them.
  await fromScale('2024-02-29T23:52:00-08:00', 60);
  await fromScale('2024-02-20T07:00:00+01:00', 62);
  // Puts the service's clock between the two weigh-ins before the goal is set, so that the goal
  // starts from the 62 kg of 20 February.
  service.clock.ahead = Date.parse('2024-02-21T00:00:00Z') - Date.now();
  await ask(mira, 'PUT profile/goalWeight', { goalWeight: 54, goalWeightUnit: 'KG' });

  const read = async (path: string) =>
    (await ask<ScaleDataResponse>(mira, `GET ${path}`)).body.data;
  const month = await read('data/of-month/2024-02?weight=lb&percent=false');
  expect(month).toHaveLength(29);
  // 60 kg are 132.277 lb, and a quarter of them, 15 kg, are 33.07 lb. Index 28 is the 29th.
  expect(month[28]!.measurements).toMatchObject([{ weight: 132.28, fat: 33.07 }]);
  expect((await read('data/last/?weight=kg&percent=true'))[0]!.measurements).toMatchObject([
    { weight: 60, fat: 25 },
  ]);
  expect(await read('data/of-year/2024')).toHaveLength(366);
  expect((await read('data/10/days/up-to/2024-02-29/'))[0]).toMatchObject({ day: '2024-02-20' });
  const { body } = await ask<{ data: ScaleTrend[] }>(mira, 'GET trends/of-day/2024-03-01');
  // A week earlier, on 23 February, 62 kg was the latest weight, hence -2. Of the 8 kg from 62 to
  // 54, 2 are gone, which is 25 percent. Nothing was weighed a month or a year earlier, so those
  // changes are absent.
  expect(body.data).toEqual([
    {
      initial: { weight: 62, datetime: '2024-02-20T07:00:00+01:00' },
      trend: { week: -2, left: -6, progress: 25 },
    },
  ]);
});
