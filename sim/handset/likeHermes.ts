const lacking = {
  Intl: ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'DisplayNames', 'Segmenter', 'Locale'],
  global: ['WebAssembly', 'SharedArrayBuffer', 'Atomics'],
};

/** Of dates in words the engine reads only ISO's and its own. */
const readable = (date: unknown) =>
  typeof date === 'string' && !/^\d{4}(-|$)|GMT/.test(date) ? NaN : date;

/** Gives a new world of V8 what the phones' engine has, takes what that lacks, and sets it to the phone's clock. */
export function likeHermes(global: typeof globalThis, now: () => number): void {
  for (const name of lacking.Intl) Reflect.deleteProperty(global.Intl, name);
  for (const name of lacking.global) Reflect.deleteProperty(global, name);
  Reflect.deleteProperty(global.Array.prototype, 'toSorted');

  const { parse } = global.Date;
  const statics: Record<string | symbol, unknown> = {
    now,
    parse: (date: string) => parse(String(readable(date))),
  };
  const PhoneDate = new Proxy(global.Date, {
    construct: (target, args: unknown[], made) =>
      Reflect.construct(
        target,
        args.length > 1 ? args : args.length ? [readable(args[0])] : [now()],
        made,
      ),
    get: (target, member) =>
      Object.hasOwn(statics, member) ? statics[member] : Reflect.get(target, member),
  });
  const HermesInternal = { hasPromise: () => true };
  Object.assign(global, { Date: PhoneDate, HermesInternal, TextEncoder, atob, btoa });
}
