import { expect, test } from 'vitest';
import { i18n } from '@/i18n/i18n';
import { nameFault } from './nameFault';

const longest = 'x'.repeat(32);

test.each<[string, string, string | undefined, string | undefined]>([
  ['', '', undefined, 'Please enter your first and last name'],
  ['', 'Lund', undefined, 'Please enter your first name'],
  ['Mia', '', undefined, 'Please enter your last name'],
  [longest, longest, undefined, undefined],
  [`${longest}x`, 'Lund', undefined, 'Names are limited to 32 characters'],
  ['Mia', `${longest}x`, undefined, 'Names are limited to 32 characters'],
  ['Mia', 'Lund', '', 'Please enter an alias'],
  ['Mia', 'Lund', 'M', 'Please input 2-5 characters with Capital Letters'],
  ['Mia', 'Lund', 'MI', undefined],
])('%s %s with the alias %s: %s', (firstName, lastName, pseudonym, text) => {
  const fault = nameFault({ firstName, lastName, pseudonym });
  expect(fault && i18n.t(fault)).toBe(text);
});
