import { Phone, type PhoneState } from '../phone/Phone';

let current: Phone | undefined;
const send = globalThis.fetch;

/** Puts the app on this phone, which may be that of somebody whose app has ended meanwhile. */
export function takePhone(phone: Phone): Phone {
  current = phone;
  globalThis.phone = phone.port;
  globalThis.fetch = phone.network.over(send);
  return phone;
}

/** A new phone under the app; each test begins with one. */
export function newPhone(
  state: Partial<PhoneState> = {},
  serviceAddress = 'http://127.0.0.1:9',
): Phone {
  const phone = new Phone(serviceAddress);
  phone.set(state);
  return takePhone(phone);
}

/** The phone that the running test's app sits on. */
export function thePhone(): Phone {
  return current ?? newPhone();
}
