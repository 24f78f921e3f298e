import { expect, test } from 'vitest';
import { iString } from './iString';

test.each([
  [23, 'x.x', 10, '2.3'],
  ['115', 'x.x.x', 10, '1.1.5'],
  [9, 'x.x', 10, '0.9'],
  [123, 'x.x', 10, '12.3'],
  [0x2a, 'x.x', 16, '2.a'],
])('%s in the pattern %s of base %i is %s', (value, pattern, base, text) => {
  expect(iString.formatAbsoluteBits(value, pattern, base)).toBe(text);
});

test('a version is compared part by part', () => {
  expect(iString.compareWithNum('1.10', 'x.x', 19)).toBeGreaterThan(0);
  expect(iString.compareWithNum('2.0', 'x.x', 110)).toBeLessThan(0);
  expect(iString.compareWithNum('1.5', 'x.x', 15)).toBe(0);
});
