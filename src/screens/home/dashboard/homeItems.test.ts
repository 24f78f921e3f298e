/*
 * Checks the text, percent, colour and state of the home screen's values, beginning with the
 * store's start values and overriding a few fields per case. A helper runs homeItems for a
 * connected device and answers the result by type, so that a case can look at one value without
 * knowing its place in the list. The last test calls homeItems itself, because it needs a device
 * that is not connected and a list of paired ones.
 */
import { expect, test } from 'vitest';
import type { MeasurementSystem } from '@/app/config/measurement';
import type { ProductId } from '@/app/config/productIds';
import { cacheStart } from '@/app/store/slices/cache';
import { localStart } from '@/app/store/slices/localStart';
import type { CurrentDevice } from '@/app/store/types/WearableDevice';
import type { HomeRecord } from '@/app/store/types/cache';
import { homeItems } from './homeItems';

function items(
  values: Partial<HomeRecord>,
  type: ProductId = 'corvik3',
  unit: MeasurementSystem = 'METRIC',
) {
  const shown = homeItems({
    ...localStart(),
    activity: { ...cacheStart().activity, ...values },
    device: { type, isConnect: true },
    unit,
  });
  // A type that homeItems leaves out is missing here too, so the tests read an item with optional
  // chaining.
  return Object.fromEntries(shown.map((item) => [item.type, item]));
}

test.each<[Partial<HomeRecord>, ProductId, MeasurementSystem, string, string, number]>([
  [{ STEPS: 3500 }, 'corvik3', 'METRIC', 'STEPS', '3500 STEPS', 50],
  [{ STEPS: 9000 }, 'corvik3', 'METRIC', 'STEPS', '9000 STEPS', 100],
  [{ DISTANCE: 4.96 }, 'corvik3', 'METRIC', 'DISTANCE', '5 KM', 100],
  [{ DISTANCE: 4.96 }, 'halvo', 'METRIC', 'DISTANCE', '4.9 KM', 98],
  [{ DISTANCE: 5 }, 'corvik3', 'IMPERIAL', 'DISTANCE', '3.1 MILE', 62],
  [{ SLEEP: 7.5 }, 'corvik3', 'METRIC', 'SLEEP', '7.5 HOURS', 94],
  [{ AVGRATE: -1 }, 'corvik3', 'METRIC', 'AVGRATE', '-- BPM', 100],
  [{ AVGRATE: 62 }, 'corvik3', 'METRIC', 'AVGRATE', '62 BPM', 100],
  [{ BODY_TEMPERATURE: 37 }, 'corvik4', 'IMPERIAL', 'BODY_TEMPERATURE', '98.6 °F', 100],
])('%o of a %s in %s: %s reads %s', (values, type, unit, name, text, rate) => {
  const item = items(values, type, unit)[name];
  expect([`${item?.text} ${item?.unit}`, item?.rate]).toEqual([text, rate]);
});

test('a body temperature is coloured by its band, in the unit that is shown', () => {
  const colours = (unit: MeasurementSystem, ...degrees: number[]) =>
    degrees.map(
      (value) => items({ BODY_TEMPERATURE: value }, 'corvik4', unit).BODY_TEMPERATURE?.color,
    );
  const [none, low, normal, high] = ['#A5A5A5', '#ff8542', '#01a846', '#e51212'];
  // Both edges belong to the normal band: 35.8 and 37.2 are inside it, 35.7 and 37.3 outside. A 0
  // counts as no measurement.
  expect(colours('METRIC', 0, 35.7, 35.8, 37.2, 37.3)).toEqual([none, low, normal, normal, high]);
  expect(colours('IMPERIAL', 35.7, 37.2, 37.3)).toEqual([low, normal, high]);
});

test.each<[ProductId, string[], string[]]>([
  ['corvik3', [], []],
  ['pemra4', ['DURATION', 'AVGRATE'], ['DURATION', 'AVGRATE']],
  ['pemra4hr', ['DURATION'], ['DURATION']],
  ['virell', ['DURATION'], ['DURATION']],
  ['virellPlus', [], ['DURATION', 'BODY_TEMPERATURE']],
])('a %s dims what it does not measure, and opens no empty details', (type, dimmed, closed) => {
  const shown = Object.values(items({}, type));
  expect(shown.filter(({ isDimmed }) => isDimmed).map((item) => item.type)).toEqual(dimmed);
  expect(shown.filter(({ isOpen }) => !isOpen).map((item) => item.type)).toEqual(closed);
  // With values in them, even the dimmed items can be opened.
  const measured = Object.values(items({ DURATION: 5, AVGRATE: 60, BODY_TEMPERATURE: 36 }, type));
  expect(measured.every(({ isOpen }) => isOpen)).toBe(true);
});

test('while no watch is connected, any paired one decides whether there is a body temperature', () => {
  const away: CurrentDevice = { type: 'corvik3', isConnect: false };
  const shown = (type: ProductId) =>
    homeItems({
      ...localStart(),
      activity: cacheStart().activity,
      device: away,
      deviceStorage: [{ id: '1', type, name: '', mac: '', uuid: null }],
    }).length;
  // Only the stored type differs between these calls. The type of the device that is away would
  // give six items both times.
  expect([shown('corvik4'), shown('halvo')]).toEqual([7, 6]);
});
