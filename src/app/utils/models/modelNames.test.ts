/*
 * Checks how product names are translated between devices, services, firmware and Bluetooth. Most
 * tests are tables that send one name through two lookups, to show where these differ on blanks,
 * case or special names. The firmware test also walks through the simulated devices, so a unit
 * added there is checked as well.
 */
import { expect, test } from 'vitest';
import { productOf, products } from '@/app/config/products';
import { units } from '../../../../sim/devices/Unit';
import { findOryneProductName, isOrynePremiumOnIos } from './earbudsNames';
import {
  convertToProductNameByType,
  getProductNameByType,
  getType,
  getTypeByModel,
  otaProductNameHelper,
} from './modelNames';

// Only the lookup for devices removes the blank in the two spaced names; case matters to neither.
test.each([
  ['Corvik3 Lite', 'corvik3Lite', 'unknown'],
  ['CORVIK3LITE', 'corvik3Lite', 'corvik3Lite'],
  ['Pemra4 HR', 'pemra4hr', 'unknown'],
  ['HalvoPetite', 'halvo', 'halvo'],
  ['OrynePremium', 'oryne', 'oryne'],
  ['Corvik4', 'corvik4', 'corvik4'],
  ['Watch', '', 'unknown'],
])('%s is the product "%s" to devices and "%s" to the services', (name, ofDevice, ofService) => {
  expect([getTypeByModel(name), getType(name)]).toEqual([ofDevice, ofService]);
});

// The lookup by id needs the exact case, so PEMRA4HR finds nothing there, while the one by model
// ignores case.
test.each([
  ['dashel2', 'Dashel2', 'Dashel2'],
  ['corvik4', 'Corvik4', 'Corvik4'],
  ['corvik3Lite', 'Corvik3Lite', 'Corvik3Lite'],
  ['halvoPetite', 'HalvoPetite', 'HalvoPetite'],
  ['HalvoRegular', '', 'Halvo'],
  ['PEMRA4HR', '', 'Pemra4HR'],
  ['orynepremium', '', ''],
])('%s is sold as "%s" by its id and as "%s" by its model', (key, byId, byModel) => {
  expect([getProductNameByType(key), convertToProductNameByType(key)]).toEqual([byId, byModel]);
});

test('firmware products are found in Bluetooth names', () => {
  for (const { name, type } of units) {
    const product = products[productOf(type) ?? ''];
    // The helper searches for ids in lower case, so the service name has to be lowered first.
    const shown = otaProductNameHelper(product?.serviceNames[0].toLowerCase() ?? '');
    expect(name.toLowerCase()).toContain(shown);
  }
  expect(['corvik3lite', 'virellplus', 'dashel2'].map(otaProductNameHelper)).toEqual([
    'ck3lite',
    'virell+',
    'dashel2',
  ]);
});

test('earbuds are told apart by id or name', () => {
  // Premium needs the prefix AA or BB in any case and at least 20 in the fourth and fifth
  // characters; "yz" gives NaN, which fails the comparison.
  expect(['AAx25', 'bb:20', 'AAx19', 'CCx25', 'AAxyz'].map(findOryneProductName)).toEqual([
    'OrynePremium',
    'OrynePremium',
    'Oryne',
    'Oryne',
    'Oryne',
  ]);
  // Premium is the fallback for a name that lacks the identifier.
  expect(['Oryne_1BLEL', 'Oryne_2BLEL'].map(isOrynePremiumOnIos)).toEqual([
    'Oryne',
    'OrynePremium',
  ]);
});
