import { expect, test } from 'vitest';
import { deCities } from '../de/cities';
import { esCities } from '../es/cities';
import { frCities } from '../fr/cities';
import { itCities } from '../it/cities';
import { jaCities } from '../ja/cities';
import { koCities } from '../ko/cities';
import { nlCities } from '../nl/cities';
import { ruCities } from '../ru/cities';
import { thCities } from '../th/cities';
import { zhCities } from '../zh/cities';
import { zhTwCities } from '../zhTw/cities';
import { cities } from './cities';

const tables = {
  cities,
  deCities,
  esCities,
  frCities,
  itCities,
  jaCities,
  koCities,
  nlCities,
  ruCities,
  thCities,
  zhCities,
  zhTwCities,
};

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

test.each(Object.entries(tables))('in %s each id names one city, which has a time', (_, table) => {
  expect(table.map(({ id }) => id).sort()).toEqual(cities.map(({ id }) => id));
  const doubled = table.filter(({ city }, at) => table.findIndex((row) => row.city === city) < at);
  expect(doubled.map(({ city }) => city).filter((city) => city !== 'Kingston')).toEqual([]);
  // No one types a hidden character.
  expect(table.filter(({ city }) => /\p{Cf}/u.test(city))).toEqual([]);
  for (const timezone of new Set(table.map((row) => row.timezone)))
    expect(() => new Intl.DateTimeFormat('en', { timeZone: timezone }), timezone).not.toThrow();
});

test.each([
  ['itCities', 22, '10022', 'Ankara', 'Europe/Istanbul'],
  ['itCities', 44, '10562', 'Belfast', 'Europe/Belfast'],
  ['itCities', 45, '10044', 'Belgrado', 'Europe/Belgrade'],
  ['itCities', 168, '10167', 'Genova', 'Europe/Rome'],
  ['itCities', 174, '10173', 'Ginevra', 'Europe/Zurich'],
  ['itCities', 229, '10228', 'Kingston', 'America/Jamaica'],
  ['esCities', 24, '10024', 'Atolón de Kwajalein', 'Pacific/Kwajalein'],
  ['esCities', 25, '10025', 'Atenas', 'Europe/Athens'],
  ['esCities', 43, '10562', 'Belfast', 'Europe/Belfast'],
  ['esCities', 168, '10167', "Estación Dumont-d'Urville", 'Antarctica/DumontDUrville'],
  ['esCities', 197, '10196', 'Ginebra', 'Europe/Zurich'],
  ['esCities', 254, '10253', 'Kingston', 'Pacific/Norfolk'],
  ['koCities', 166, '10166', '제네바', 'Europe/Zurich'],
  ['koCities', 173, '10173', '그린 베이', 'America/Chicago'],
  ['koCities', 226, '10226', 'Kingston', 'America/Jamaica'],
] as const)('row of %s at %i keeps the id %s for %s', (table, place, id, city, timezone) => {
  expect(tables[table][place]).toMatchObject({ id, city, timezone });
});
