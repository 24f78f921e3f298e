import { CORVIK3LITE, CORVIK4, CORVIK4LITE, TAMSA, TAMSAPLUS } from '@/app/config/productIds';
import { replaceProductNameInString } from '@/device/productTexts';

const words: Record<string, string | undefined> = {
  [CORVIK3LITE]: 'Corvik3Lite',
  [CORVIK4]: 'Corvik4',
  [CORVIK4LITE]: 'Corvik4Lite',
  [TAMSA]: 'Tamsa',
  [TAMSAPLUS]: 'Tamsa+',
};

/** Makes texts about the Corvik3, in either of its spellings, into texts about the product. */
export function aboutProduct<Value>(texts: Value, type = ''): Value {
  const word = words[type];
  if (!word) return texts;
  // In this order, since the new word may hold the plain spelling.
  return ['Corvik3', 'Corvik³'].reduce(
    (text, name) => replaceProductNameInString(text, name, word),
    texts,
  );
}
