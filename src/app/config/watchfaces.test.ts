import { expect, test } from 'vitest';
import * as faces from './watchfaces';

const numbers = (list: faces.PresetFace[]) => list.map(({ id }) => id);
const upTo = (last: number, first = 0) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

test('each face has the number that its watch knows it by', () => {
  const skippingOne = (last: number) => [0, ...upTo(last, 2)];
  expect(numbers(faces.wfHalvo)).toEqual(upTo(23));
  expect(numbers(faces.wfDashel)).toEqual(upTo(19, 1));
  expect(numbers(faces.wfCorvik3)).toEqual(skippingOne(13));
  expect(numbers(faces.wfCorvik3Lite)).toEqual(skippingOne(14));
  expect(numbers(faces.wfCorvik4Lite)).toEqual(upTo(21, 1));
  expect(numbers(faces.wfTamsa)).toEqual(skippingOne(10));
  expect(numbers(faces.wfTamsaPlus)).toEqual([...upTo(15, 11), ...skippingOne(10)]);
});

test('a band without a heart-rate sensor has fewer faces, drawn by either clock', () => {
  const plain = [1, 2, 4, 5, 9, 11, 13, 16, 17];
  const upright = [1001, 1002, 1004, 1005, 1006, 1007, 1009, 1011, 1013, 1016, 1017];
  const { true: twelve, false: twentyFour } = faces.wfPemra;
  expect(numbers(twelve.pemra4)).toEqual([...plain, ...upright]);
  expect(numbers(twentyFour.pemra4hr)).toEqual([
    ...upTo(5, 1),
    ...upTo(17, 9),
    ...upTo(1017, 1001),
  ]);
  expect(twelve.pemra4[0]?.source).not.toBe(twentyFour.pemra4[0]?.source);
});

test('each language has its own picture of how a Virell changes its face', () => {
  const { wfVirell, wfLocales } = faces.wfVirell;
  expect([wfLocales.zh, wfLocales.zh_tw, wfLocales.en, wfLocales.th]).toEqual([0, 1, 5, 15]);
  expect(new Set(wfVirell.map(({ source }) => source)).size).toBe(16);
});
