/** Texts for one product, made from those of another: also within lists, whatever else they hold. */
export function replaceProductNameInString<Value>(value: Value, word: string, by: string): Value {
  const replaced = (part: unknown): unknown => {
    if (typeof part === 'string') return part.replaceAll(word, () => by);
    return Array.isArray(part) ? part.map(replaced) : part;
  };
  return replaced(value) as Value;
}

// Agreed names without a caller here, all that follows.

export const formatCKLite = <Value>(value: Value): Value =>
  replaceProductNameInString(value, 'Corvik3', 'Corvik3Lite');

export const formatTamsa = <Value>(value: Value): Value =>
  replaceProductNameInString(value, 'Corvik3', 'Tamsa');
