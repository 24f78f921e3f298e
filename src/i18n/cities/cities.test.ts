import { expect, test } from 'vitest';
import { cities } from './cities';

test('new watches find their second city', () => {
  expect(cities.find(({ id }) => id === '10167')).toEqual({
    id: '10167',
    city: 'Geneva',
    country: 'Switzerland',
    timezone: 'Europe/Zurich',
    letter: 'G',
  });
  expect(cities.at(-1)?.id).toBe('10562');
});

test('every city can be told from the others and has a time', () => {
  expect(new Set(cities.map(({ city }) => city)).size).toBe(cities.length);
  for (const { timezone } of cities)
    expect(() => new Intl.DateTimeFormat('en', { timeZone: timezone }), timezone).not.toThrow();
});
