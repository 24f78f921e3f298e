/*
 * Carries the traffic with the phone around the app as JSON text: `ask` answers at once, `call`
 * later, and `listen` hears events. Each looks the phone up anew, so it must be there before the
 * first use.
 */
import type { PhonePort } from './phonePort';

declare global {
  var phone: PhonePort | undefined;
}

/** The simulated phone around the app's frame; only the browser halves of the ports use it. */
export function page(): PhonePort {
  if (!globalThis.phone) throw new Error('This page has no phone around it: open the simulator.');
  return globalThis.phone;
}

const toText = (value: unknown) => JSON.stringify(value) ?? 'null';

export function ask<T>(capability: string, operation: string, ...args: unknown[]): T {
  // The arguments travel as one array, in which undefined becomes null: "a" and undefined arrive
  // as ["a",null].
  return JSON.parse(page().ask(capability, operation, toText(args))) as T;
}

/**
 * Being async, it turns even a missing phone into a rejection, which callers can catch like any
 * other failure.
 */
export async function call<T>(module: string, operation: string, ...args: unknown[]): Promise<T> {
  return JSON.parse(await page().call(module, operation, toText(args))) as T;
}

export function listen<T>(module: string, event: string, listener: (payload: T) => void) {
  return page().listen((from, name, payload) => {
    // The phone's events all pass here, so the names are compared first; each listener parses a
    // payload of its own.
    if (from === module && name === event) listener(JSON.parse(payload) as T);
  });
}
