import type { Phone } from './Phone';

/** Android's own page for the earbuds' firmware closes. Earbuds that took it start again, and then the app is told. */
export async function endOtaPage(phone: Phone, isInstalled: boolean): Promise<void> {
  const { link } = phone.devices;
  link.showOtaPage('');
  if (!isInstalled) return;
  link.end();
  await phone.devices.later(300);
  phone.emit('NativeOtaCallbacks', 'disconnectOryne');
  phone.emit('NativeOtaCallbacks', 'launchDeviceSearch');
}
