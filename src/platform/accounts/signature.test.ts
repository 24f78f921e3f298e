import { createHmac } from 'node:crypto';
import { expect, test } from 'vitest';
import { signature } from './signature';

test.each([
  ['short', 'POST&https%3A%2F%2Fexample.com&a%3D1'],
  ['longer than one block '.repeat(5), 'x'.repeat(500)],
])('signs with a key that is %s', async (key, text) => {
  expect(await signature(key, text)).toBe(createHmac('sha1', key).update(text).digest('base64'));
});
