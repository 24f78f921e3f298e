/*
 * Checks the links of the help pages and the reading of firmware texts, mostly through tables of
 * input and expected result. The links are compared by path alone, so the hosts of the simulated
 * phone don't matter.
 */
import { expect, test } from 'vitest';
import { newPhone } from '../../../../sim/testing/phone';
import { guideLink, termsLink, type InUse } from './links';
import { watchFirmware } from './versions';

/**
 * Cuts everything up to the last "/outside" and lets undefined through, so a missing guide can be
 * expected as such.
 */
const pathOf = (link?: string) => link?.replace(/.*\/outside/, '');
const tamsaPlus = '/collections/tamsa/tamsa-plus-user-guide';

test.each<[Partial<InUse>, string | undefined]>([
  [{}, '/maker/eu/en/collections/tamsa/tamsa-user-guide'],
  [{ type: 'halvo', locale: 'de-CH' }, '/maker/eu/en/collections/halvo/halvo-user-guide'],
  [{ type: 'tamsaPlus', locale: 'de-CH' }, `/maker/de/de${tamsaPlus}`],
  [{ type: 'tamsaPlus', locale: 'es-ES' }, `/maker/eu/en${tamsaPlus}`],
  [{ type: 'corvik4' }, undefined],
  [
    { type: 'halvo', deviceCategory: 'IOT_DEVICES', product: 'TARVEL' },
    '/maker/assets/user-guide-tarvel',
  ],
  [
    { deviceCategory: 'EARBUDS' },
    '/files/media/wysiwyg/watches/oryne-lite/Oryne-Lite-FUG-EN-FR-DE-ES-IT.pdf',
  ],
])('the guide for %j', (inUse, path) => {
  // The category is only a default, since a case that names its own overrides it.
  expect(pathOf(guideLink({ deviceCategory: 'WATCH', ...inUse }))).toBe(path);
});

test('a French phone gets the terms in French', () => {
  // The English case must come first, as newPhone then brings in a phone with a French locale.
  expect(pathOf(termsLink())).toBe('/maker/eu/en/general-terms');
  newPhone({ locales: ['fr-CH'] });
  expect(pathOf(termsLink())).toBe('/maker/fr/fr/general-terms');
});

test.each([
  ['halvo', 'A1.7B4.6R2.0', '1.7B4.6(46)'],
  ['halvo', 'A1.7R2.0', '1.7(0)'],
  ['pemra4hr', 'N1.2R1.0T1.0H1.0', '1.2'],
  ['virell', '305', 'v1.4.05'],
  ['virellPlus', '15', 'V1.1.5'],
  ['tamsaPlus', 'X_V1.1.18_Y', '1.1.18'],
  ['corvik3', 'V1.1.18', ''],
  ['dashel2', 'X_V1.1.18_Y', ''],
  ['halvo', { firmwareInformation: '' }, ''],
])('a %s that tells %j has the firmware "%s"', (type, told, shown) => {
  expect(watchFirmware(type, told)).toBe(shown);
});
