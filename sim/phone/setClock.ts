/**
 * Has `Date` tell another time in a window or process: what `read` makes of the time that it told so far. Timers run
 * as before. Answers the way back. It uses nothing from outside, so a page can be given it as a text.
 */
export function setClock(world: typeof globalThis, read: (time: number) => number): () => void {
  const before = world.Date;
  const now = () => read(before.now());
  world.Date = new Proxy(before, {
    construct: (target, args: [], newTarget: DateConstructor) =>
      Reflect.construct(target, args.length ? args : [now()], newTarget) as Date,
    apply: () => new before(now()).toString(),
    get: (target, member) => (member === 'now' ? now : (Reflect.get(target, member) as unknown)),
  });
  return () => {
    world.Date = before;
  };
}
