import type { Phone } from '../phone/Phone';
import { pinchWithMouse } from './pinchWithMouse';

type AppWindow = Window & typeof globalThis;

/** Puts the phone under an app that is about to load in the window: its clock, its network and its port. */
export function attach(phone: Phone, app: AppWindow): void {
  phone.appEnded();
  const RealDate = app.Date;
  const now = () => RealDate.now() + phone.state.clockAhead;
  app.Date = new Proxy(RealDate, {
    construct: (target, args: [], newTarget: DateConstructor) =>
      Reflect.construct(target, args.length ? args : [now()], newTarget) as Date,
    apply: () => new RealDate(now()).toString(),
    get: (target, member) => (member === 'now' ? now : (Reflect.get(target, member) as unknown)),
  });
  // By it a browser chooses between Chinese and Japanese forms of the same letter.
  app.document.documentElement.lang = phone.state.locales[0] ?? 'en';
  app.fetch = phone.network.over(app.fetch.bind(app));
  app.phone = phone.port;
  pinchWithMouse(app);
}
