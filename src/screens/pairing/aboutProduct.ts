import { CORVIK3 } from '@/app/config/productIds';
import { products } from '@/app/config/products';
import { isFromAlpha } from '@/device/products';
import { replaceProductNameInString } from '@/device/productTexts';

/** Makes texts about the Corvik3, in either of its spellings, into texts about the product. */
export function aboutProduct<Value>(texts: Value, type = ''): Value {
  if (type === CORVIK3 || !isFromAlpha(type)) return texts;
  const word = products[type]?.productionName.replace(' ', '') ?? '';
  // In this order, since the new word may hold the plain spelling.
  return ['Corvik3', 'Corvik³'].reduce(
    (text, name) => replaceProductNameInString(text, name, word),
    texts,
  );
}
