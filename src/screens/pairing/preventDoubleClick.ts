let isOpen = true;
let reopening: ReturnType<typeof setTimeout> | undefined;

/** Lets one press of the whole app through in so many ms. */
export function preventDoubleClick<Value>(value: Value, wait = 300): Value | undefined {
  if (!isOpen) return undefined;
  isOpen = false;
  clearTimeout(reopening);
  reopening = setTimeout(() => (isOpen = true), wait);
  return value;
}
