import {
  CORVIK3,
  CORVIK3LITE,
  CORVIK4,
  CORVIK4LITE,
  DASHEL2,
  HALVO,
  NODEVICE,
  ORYNE,
  TAMSA,
  TAMSAPLUS,
  VIRELLPLUS,
} from '@/app/config/productIds';
import { products, type Product } from '@/app/config/products';

type Id = string | null | undefined;
type Predicate = (id?: Id) => boolean;

/** A missing id counts as the empty one; null names no product. */
const oneOf =
  (...ids: string[]): Predicate =>
  (id = NODEVICE) =>
    id !== null && ids.includes(id);

const having =
  (holds: (product: Product) => boolean): Predicate =>
  (id) => {
    const product = products[id ?? NODEVICE];
    return product !== undefined && holds(product);
  };

const ofFamily = (...families: Product['family'][]): Predicate =>
  having(({ family }) => families.includes(family));

/** Where no watch is known yet, the app is laid out for this one. */
export const isHalvo: Predicate = (id) => ofFamily('halvo')(id) || oneOf(NODEVICE)(id);
export const isPemra4 = ofFamily('pemra4');
export const isVirell = ofFamily('virell');
export const isVirellPlus = oneOf(VIRELLPLUS);
export const isDashel2 = oneOf(DASHEL2);
/** The Tamsa too, but not the Tamsa Plus. */
export const isCorvik3 = ofFamily('corvik3');
export const isOnlyCorvik3 = oneOf(CORVIK3);

// Agreed names without a caller here.
export const isCorvik3Lite = oneOf(CORVIK3LITE);
export const isCorvik4 = oneOf(CORVIK4);
export const isCorvik4Lite = oneOf(CORVIK4LITE);

export const isTamsa = oneOf(TAMSA);
export const isTamsaPlus = oneOf(TAMSAPLUS);
export const isOryne = oneOf(ORYNE);
export const isCK3AndHalvo = oneOf(CORVIK3, HALVO);

/** The watches that tell their steps all day. */
export const isUpdatelStepAllTime = ofFamily('dashel2', 'corvik3', 'corvik4');
/** The watches handled like the Dashel2; for that watch alone ask `isDashel2`. */
export const isBeDashel2 = isUpdatelStepAllTime;

// An agreed name without a caller here.
export const isFourdownFiveup: Predicate = (id) => !isUpdatelStepAllTime(id);

export const isFromAlpha = ofFamily('corvik3', 'corvik4');
export const isWatch: Predicate = (id = HALVO) =>
  isHalvo(id) || ofFamily('pemra4', 'virell', 'corvik3', 'corvik4')(id);

export const isHaveTemperatureDevice = having(({ temperature }) => temperature !== 'none');
export const isNeedFirstMeasureBodyTemperaureDevice = having(
  ({ temperature }) => temperature === 'measuredOnceAsked',
);
