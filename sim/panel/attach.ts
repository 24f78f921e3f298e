import type { Phone } from '../phone/Phone';
import { setClock } from '../phone/setClock';
import { pinchWithMouse } from './pinchWithMouse';

type AppWindow = Window & typeof globalThis;

/** Puts the phone under an app that is about to load in the window: its clock, its network and its port. */
export function attach(phone: Phone, app: AppWindow): void {
  phone.appEnded();
  setClock(app, (time) => time + phone.state.clockAhead);
  // By it a browser chooses between Chinese and Japanese forms of the same letter.
  app.document.documentElement.lang = phone.state.locales[0] ?? 'en';
  app.fetch = phone.network.over(app.fetch.bind(app));
  app.phone = phone.port;
  pinchWithMouse(app);
}
