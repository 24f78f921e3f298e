import { expect, it } from 'vitest';
import * as products from './products';
import { formatCKLite, formatTamsa } from './productTexts';

type Predicate = Exclude<keyof typeof products, 'isFourdownFiveup'>;

const ids = [
  ...['dashel2', 'halvo', 'corvik3', 'corvik3Lite', 'pemra4', 'pemra4hr', 'virell', 'tamsa'],
  ...['oryne', 'tamsaPlus', 'corvik4', 'corvik4Lite', 'virellPlus'],
];
const corvik3s = ['corvik3', 'corvik3Lite', 'tamsa'];
const corvik4s = ['corvik4', 'corvik4Lite'];

it.each<[Predicate, string[], onEmpty?: boolean]>([
  ['isHalvo', ['halvo'], true],
  ['isPemra4', ['pemra4', 'pemra4hr']],
  ['isVirell', ['virell', 'virellPlus']],
  ['isCorvik3', corvik3s],
  ['isCK3AndHalvo', ['halvo', 'corvik3']],
  ['isDashel2', ['dashel2']],
  ['isBeDashel2', ['dashel2', ...corvik3s, 'tamsaPlus', ...corvik4s]],
  ['isFromAlpha', [...corvik3s, 'tamsaPlus', ...corvik4s]],
  ['isWatch', ids.filter((id) => id !== 'dashel2' && id !== 'oryne'), true],
  ['isHaveTemperatureDevice', ['tamsaPlus', ...corvik4s, 'virellPlus']],
  ['isNeedFirstMeasureBodyTemperaureDevice', ['tamsaPlus', ...corvik4s]],
])('%s holds for %s', (name, expected, onEmpty = false) => {
  const predicate = products[name];
  expect(ids.filter((id) => predicate(id))).toEqual(expected);
  expect([predicate(''), predicate(), predicate(null)]).toEqual([onEmpty, onEmpty, false]);
});

it('counts a device that is no product among those that tell their steps only when asked', () => {
  expect([null, '', 'halvo', 'tamsa'].map((id) => products.isFourdownFiveup(id))).toEqual([
    true,
    true,
    true,
    false,
  ]);
});

it('writes texts for another product, also in lists of lists', () => {
  expect(formatCKLite(['Corvik3 and Corvik3', ['Corvik3'], 3])).toEqual([
    'Corvik3Lite and Corvik3Lite',
    ['Corvik3Lite'],
    3,
  ]);
  expect(formatTamsa('Your Corvik3')).toBe('Your Tamsa');
});
