import { expect, it } from 'vitest';
import { setupTipPictures } from '@/app/config/pictures';
import type { HostOS } from '@/platform/phonePort';
import { newPhone } from '../../../sim/testing/phone';
import { aboutProduct } from './aboutProduct';
import { tipPicture, type SetupTipStep } from './BlueTip/tipPicture';

it.each([
  ['corvik3', 'Your Corvik³, a Corvik3'],
  ['corvik3Lite', 'Your Corvik3Lite, a Corvik3Lite'],
  ['tamsaPlus', 'Your Tamsa+, a Tamsa+'],
  ['corvik4', 'Your Corvik4, a Corvik4'],
])('texts are about a %s', (type, text) => {
  expect(aboutProduct(['Your Corvik³, a Corvik3'], type)).toEqual([text]);
});

const { corvik3, corvik3Lite, corvik4Lite, tamsa } = setupTipPictures;

it.each<[string, SetupTipStep, HostOS, unknown]>([
  ['corvik3', 'CENTER', 'android', corvik3.setup1.android],
  ['corvik3', 'CENTER', 'ios', corvik3.setup1.ios],
  ['corvik4', 'END', 'ios', corvik3.setup2.ios],
  ['corvik3Lite', 'CENTER', 'android', corvik3Lite.setup1.android],
  ['corvik3Lite', 'END', 'android', corvik3.setup2.android],
  ['corvik4Lite', 'START', 'ios', corvik4Lite.face],
  ['tamsa', 'END', 'android', tamsa.setup2.android],
])('a %s has its picture for the step %s on %s', (type, step, os, picture) => {
  newPhone({ os });
  expect(tipPicture(step, type)).toBe(picture);
});
