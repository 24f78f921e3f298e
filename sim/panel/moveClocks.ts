import type { Phone } from '../phone/Phone';

/** Lets time pass for the phone and for the service behind it. */
export async function moveClocks(phone: Phone, ahead: number): Promise<void> {
  phone.set({ clockAhead: ahead });
  await fetch('/control/clock', { method: 'PUT', body: JSON.stringify({ ahead }) });
}
