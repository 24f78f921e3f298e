import { expect, test } from 'vitest';
import { genevaOffset } from './genevaOffset';

test.each([
  ['2024-03-31T00:59Z', 3600],
  ['2024-03-31T01:00Z', 7200],
  ['2026-10-25T00:59Z', 7200],
  ['2026-10-25T01:00Z', 3600],
])('at %s Geneva is %i s ahead', (at, offset) => {
  expect(genevaOffset(Date.parse(at))).toBe(offset);
});
