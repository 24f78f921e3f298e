/*
 * Checks what the service makes of uploaded steps, sleep and goals, through real requests to a
 * server on this machine. One service serves the whole file and is emptied or refilled by `reset`
 * before each test, with the date held at 20:00 on 20 April 2024, London time. Each test uploads
 * through `ask` or relies on a past that is already there, then reads it back by day, week or
 * month.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { noel, robin } from '../../scenes/parts/people';
import { serviceOfTheFile } from '../../testing/service';

const service = await serviceOfTheFile();
beforeEach(() => {
  // The zone comes first, because `new Date(2024, 3, 20, 20)` below is read as local time. Only
  // `Date` is faked: timers run on, so that requests still get their answers.
  vi.stubEnv('TZ', 'Europe/London');
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 3, 20, 20) });
  service.reset();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

/**
 * Signs in anew for every request and puts the account's id in place of `:id`. The status is
 * merged with the fields of the answer; an empty body, as with a 204, isn't parsed and leaves the
 * status alone.
 */
async function ask({ id }: typeof noel, path: string, method = 'GET', body?: object) {
  const headers = { Authorization: `Bearer ${service.production.signIn(id).access_token}` };
  const address = `${service.address}/production/v2/${path.replace(':id', id)}`;
  const answer = await fetch(address, { method, headers, body: body && JSON.stringify(body) });
  const text = await answer.text();
  return { status: answer.status, ...(text ? (JSON.parse(text) as object) : {}) } as {
    status: number;
    datetime?: string | null;
    data: Record<string, unknown>[];
  };
}
/**
 * Values follow the position, 10, 20, 30, so a sum tells which samples are in it.
 */
const samples = (...times: string[]) =>
  times.map((datetime, at) => ({ datetime, value: 10 * (at + 1) }));

test('samples count on the day and in the hour that the phone showed', async () => {
  // In UTC the first two fall at 18:29 and 18:30 on 5 March, yet the second has to count on the
  // 6th. The third is 06:10 in UTC and has to count in hour 7.
  const data = samples(
    '2024-03-05T23:59:00.000+05:30',
    '2024-03-06T00:00:00.000+05:30',
    '2024-03-06T07:10:00.000+01:00',
  );
  const post = (body: object) => ask(noel, 'tracking/step/:id/data', 'POST', body);
  expect(await ask(noel, 'tracking/step/:id/data/last')).toMatchObject({ datetime: null });
  expect(await post({ unit: 'step', data })).toMatchObject({ datetime: data[2]?.datetime });
  expect((await post({ unit: 'step', data })).status).toBe(409);
  // The first of these repeats samples that are already held, but gets 422 and not 409: a wrong
  // unit outweighs the repetition.
  for (const wrong of [{ unit: 'meter', data }, { unit: 'step' }, { unit: 'step', data: [{}] }])
    expect((await post(wrong)).status).toBe(422);

  const month = await ask(noel, 'tracking/step/:id/data/of-month/2024-03/by-day');
  expect(month.datetime).toBe(data[2]?.datetime);
  // The slice is 4 to 7 March: 10 on the 5th, 20 + 30 on the 6th, and null, not 0, where nothing
  // was measured.
  expect(month.data.map(({ value }) => value).slice(3, 7)).toEqual([null, 10, 50, null]);
  expect(month.data).toHaveLength(31);
  const day = await ask(noel, 'tracking/step/:id/data/of-day/2024-03-06/by-hour');
  expect(day.data[0]?.values).toEqual(
    Array.from({ length: 24 }, (_, hour) => ({ 0: 20, 7: 30 })[hour] ?? null),
  );
});

test('a night belongs to the day of its end, and a goal holds until the next', async () => {
  const data = [
    { datetime: '2024-03-05T23:00:00.000+00:00', value: 'BEGIN' },
    { datetime: '2024-03-05T23:10:00.000+00:00', value: 'DEEP' },
    { datetime: '2024-03-06T01:10:00.000+00:00', value: 'LIGHT' },
    { datetime: '2024-03-06T07:10:00.000+00:00', value: 'END' },
  ];
  await ask(noel, 'sleep/:id/data', 'POST', { data });
  const week = await ask(noel, 'sleep/:id/data/of-week/2024-03-05');
  expect(week.data.map(({ values }) => (values as object[]).length)).toEqual([0, 4, 0, 0, 0, 0, 0]);
  // Each state lasts until the next one, and the time after BEGIN counts as awake: 23:00 to 23:10
  // is 600 s, DEEP to 01:10 is 7200 s, LIGHT to 07:10 is 21,600 s.
  expect(week.data[1]?.summary).toEqual({ awake: 600, deep: 7200, light: 21_600 });

  const goal = { unit: 'second', value: 27_000, datetime: '2024-03-10T08:00:00.000+00:00' };
  expect((await ask(noel, 'sleep/:id/goals/of-day/2024-03-10', 'PUT', goal)).status).toBe(204);
  const goals = await ask(noel, 'sleep/:id/goals/of-month/2024-03');
  // 9 to 11 March: no goal yet, the day it was set, and the day after, which inherits it. April
  // inherits it too.
  expect(goals.data.map(({ value }) => value).slice(8, 11)).toEqual([0, 27_000, 27_000]);
  expect((await ask(noel, 'sleep/:id/goals/of-month/2024-04')).data[0]?.value).toBe(27_000);
});

test('somebody who has worn a watch for months has a past, up to the last hours', async () => {
  const steps = await ask(robin, 'tracking/step/:id/data/of-month/2024-03/by-day');
  expect(steps.data.every(({ value }) => Number(value) > 500)).toBe(true);
  // Seven hours before the clock's 20:00.
  expect(Date.parse(steps.datetime ?? '')).toBe(new Date(2024, 3, 20, 13).getTime());
  const nights = await ask(robin, 'sleep/:id/summary/of-month/2024-03');
  const hours = nights.data.map(({ summary }) => {
    const { deep, light, awake } = summary as Record<'deep' | 'light' | 'awake', number>;
    return (deep + light + awake) / 3600;
  });
  expect(hours.filter((slept) => slept === 0).length).toBeGreaterThan(0);
  expect(Math.max(...hours)).toBeGreaterThan(12);
  const goals = await ask(robin, 'tracking/step/:id/goals/of-month/2024-03');
  // Sets ignore order and repetition: both goals have to occur in March, and no other.
  expect(new Set(goals.data.map(({ value }) => value))).toEqual(new Set([8000, 10_000]));
});
