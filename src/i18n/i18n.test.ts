import { expect, test } from 'vitest';
import { i18n } from './i18n';

test('a slash inside a key is no step', () => {
  const format: string = i18n.t('enumerable.dateFormat.MM/DD/YY');
  expect(format).toBe('MM/DD/YY');
  const month: string = i18n.t('months')[11];
  expect(month).toBe('Dec');
  const unit: { METRIC: string } = i18n.t('enumerable.units.distance');
  expect(unit.METRIC).toBe('KM');
  // @ts-expect-error nobody has such a text
  i18n.t('enumerable.units.speed');
});
