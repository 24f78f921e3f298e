import { expect, it } from 'vitest';
import { readCode } from './readCode';

const mac = 'AA:BB:CC:DD:EE:FF';

it.each([
  ['halvo', 'name=Halvo 0421|AABBCCDDEEFF', { name: 'Halvo 0421', mac }],
  ['halvo', 'Halvo 0421|AABBCCDDEEFF', undefined],
  ['halvo', 'name=|AABBCCDDEEFF', undefined],
  ['halvo', 'name=Halvo 0421', undefined],
  ['halvo', 'name=Halvo 0421|AABBCCDDEE', undefined],
  ['dashel2', mac, { name: '', mac }],
  ['dashel2', 'https://watch.example/?id=7&mac1=aa:bb:cc:dd:ee:ff', { name: '', mac }],
  ['corvik4', 'https://watch.example/?aa:bb:cc:dd:ee:ff', { name: '', mac }],
  ['tamsa', 'https://menu.example/today', undefined],
  ['tamsa', 'AA:BB:CC:DD:EE:FF:00', undefined],
])('reads the code of a %s: %s', (type, text, device) => {
  expect(readCode(text, type)).toEqual(device);
});
