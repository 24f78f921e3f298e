/*
 * Builds the links to the user guide and to the terms of service. A guide is found by a key made
 * from the category, product and type, then put into the reader's language where there is one, and
 * finally joined to its host.
 */
import { AppConstants } from '@/app/config/AppConstants';
import { EARBUDS, IOT_DEVICES, TARVEL } from '@/app/config/categories';
import { isTamsaPlus } from '@/device/products';
import { buildSettings } from '@/platform/buildSettings';

const guides: Record<string, string> = {
  pemra4hr: '//media/wysiwyg/watches/pemra4hr/pemra4hr-userguide.pdf',
  pemra4: '//media/wysiwyg/watches/pemra4/pemra4-userguide.pdf',
  halvo: '/eu/en/collections/halvo/halvo-user-guide',
  dashel2: '/media/wysiwyg/watches/dashel2/dashel2-userguide.pdf',
  corvik3: '/eu/en/collections/corvik3/corvik3-user-guide',
  corvik3Lite: '/eu/en/collections/corvik3lite/corvik3lite-user-guide',
  virell: '/eu/en/collections/virell/virell-user-guide',
  tamsa: '/media/wysiwyg/watches/Tamsa-FUG-EN.pdf',
  oryne: '/media/wysiwyg/watches/oryne-lite/Oryne-Lite-FUG-EN-FR-DE-ES-IT.pdf',
  virellPlus: '/eu/en/collections/virell/virell-plus-user-guide',
  tarvel: '/assets/user-guide-tarvel',
  tamsaPlus: '/eu/en/collections/tamsa/tamsa-plus-user-guide',
  none: '/eu/en/collections/tamsa/tamsa-user-guide',
};

const ENGLISH = '/eu/en';
const FRENCH = '/fr/fr';
/**
 * The codes are searched for anywhere in the locale, so de-CH leads to /de/de; a locale with none
 * of them stays English.
 */
const tamsaPlusLanguages = { fr: FRENCH, de: '/de/de', it: '/eu/it' };

export interface InUse {
  /** Of the watch or the earbuds. */
  type?: string;
  deviceCategory: string;
  /** Among the connected products. */
  product?: string;
  /** The profile's. */
  locale?: string;
}

/** Nothing for a product without a guide. */
export function guideLink({ type, deviceCategory, product, locale }: InUse): string | undefined {
  const isScale = deviceCategory === IOT_DEVICES && product === TARVEL;
  // An empty type counts as a missing one, and the category then decides.
  const key = isScale ? 'tarvel' : type || (deviceCategory === EARBUDS ? 'oryne' : 'none');
  const language = Object.entries(tamsaPlusLanguages).find(([code]) => locale?.includes(code));
  // A key without an entry, such as corvik4, gives undefined here, which is returned as it is
  // instead of being joined to a host.
  const path = guides[key]?.replace(ENGLISH, isTamsaPlus(key) && language ? language[1] : ENGLISH);
  const { makerFiles, makerSite } = buildSettings();
  return path && (key === 'oryne' ? makerFiles : makerSite) + path;
}

export const termsLink = (): string =>
  AppConstants.TERMS_OF_SERVICE_LINK.replace(
    ENGLISH,
    AppConstants.locale().includes('fr') ? FRENCH : ENGLISH,
  );
