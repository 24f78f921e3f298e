import { Phone, type PhoneState } from '../phone/Phone';

let current: Phone | undefined;
const send = globalThis.fetch;

/** A new phone under the app; each test begins with one. */
export function newPhone(
  state: Partial<PhoneState> = {},
  serviceAddress = 'http://127.0.0.1:9',
): Phone {
  current = new Phone(serviceAddress);
  current.set(state);
  globalThis.phone = current.port;
  globalThis.fetch = current.network.over(send);
  return current;
}

/** The phone that the running test's app sits on. */
export function thePhone(): Phone {
  return current ?? newPhone();
}
