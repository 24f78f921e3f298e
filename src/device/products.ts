import {
  CORVIK3,
  CORVIK3LITE,
  CORVIK4,
  CORVIK4LITE,
  DASHEL2,
  HALVO,
  NODEVICE,
  ORYNE,
  PEMRA4,
  TAMSA,
  TAMSAPLUS,
  VIRELL,
  VIRELLPLUS,
} from '@/app/config/productIds';

type Id = string | null | undefined;
type Predicate = (id?: Id) => boolean;

/** A missing id counts as the empty one; null names no product. */
const oneOf =
  (...ids: string[]): Predicate =>
  (id = NODEVICE) =>
    id !== null && ids.includes(id);

const containing =
  (part: string): Predicate =>
  (id = NODEVICE) =>
    id !== null && id.includes(part);

const either =
  (...predicates: Predicate[]): Predicate =>
  (id) =>
    predicates.some((predicate) => predicate(id));

export const isHalvo = oneOf(HALVO, NODEVICE);
export const isPemra4 = containing(PEMRA4);
export const isVirell = oneOf(VIRELL, VIRELLPLUS);
export const isVirellPlus = oneOf(VIRELLPLUS);
export const isDashel2 = oneOf(DASHEL2);
/** The Tamsa too, but not the Tamsa Plus. */
export const isCorvik3 = either(containing(CORVIK3), oneOf(TAMSA));
export const isOnlyCorvik3 = oneOf(CORVIK3);
export const isCorvik3Lite = oneOf(CORVIK3LITE);
export const isCorvik4 = oneOf(CORVIK4);
export const isCorvik4Lite = oneOf(CORVIK4LITE);
export const isTamsa = oneOf(TAMSA);
export const isTamsaPlus = oneOf(TAMSAPLUS);
export const isOryne = oneOf(ORYNE);
export const isCK3AndHalvo = oneOf(CORVIK3, HALVO);

/** The watches that tell their steps all day. */
export const isUpdatelStepAllTime = either(
  isCorvik3,
  isDashel2,
  isTamsaPlus,
  isCorvik4,
  isCorvik4Lite,
);
/** The watches handled like the Dashel2; for that watch alone ask `isDashel2`. */
export const isBeDashel2 = isUpdatelStepAllTime;
export const isFourdownFiveup: Predicate = (id) => !isUpdatelStepAllTime(id);

export const isFromAlpha = either(isCorvik3, isCorvik4, isCorvik4Lite, isTamsaPlus);
export const isWatch: Predicate = (id = HALVO) =>
  either(isFromAlpha, isHalvo, isPemra4, isVirell)(id);

export const isHaveTemperatureDevice = oneOf(CORVIK4, CORVIK4LITE, TAMSAPLUS, VIRELLPLUS);
export const isNeedFirstMeasureBodyTemperaureDevice = oneOf(CORVIK4, CORVIK4LITE, TAMSAPLUS);
