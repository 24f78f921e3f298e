import type { WantedDevice } from '../contract/link';

/** Six groups of two digits or letters. */
export const isMac = (text?: string | null): boolean =>
  /^([\da-z]{2}:){5}[\da-z]{2}$/i.test(text ?? '');

const isSame = (one?: string, other?: string): boolean =>
  Boolean(one) && one?.toLowerCase() === other?.toLowerCase();

/** Devices end their names with the last four digits of their address. */
function matchMacWithName(mac?: string, name?: string): boolean {
  const digits = (mac ?? '').toUpperCase().replaceAll(':', '');
  return digits.length >= 4 && Boolean(name?.endsWith(digits.slice(-4)));
}

const tells = (mac?: string): boolean => /[^0:]/.test(mac ?? '');

/** Any device can take on a name: where a scan told the address of the wanted one, that has to be the same too. */
const mayBe = ({ bluetoothDevice, mac }: WantedDevice, found: WantedDevice): boolean =>
  !bluetoothDevice || !tells(mac) || !tells(found.mac) || isSame(mac, found.mac);

/** Whether the device that was found is the wanted one. */
export function matchDevice(wanted: WantedDevice, found: WantedDevice): boolean {
  if (wanted.name) return isSame(wanted.name, found.name) && mayBe(wanted, found);
  return isSame(wanted.mac, found.mac) || matchMacWithName(wanted.mac, found.name);
}

/** Whether the phone is linked to another device than the wanted one. A link that tells no name is believed. */
export const isAnother = (wanted: WantedDevice, linked: WantedDevice | null): boolean =>
  linked !== null &&
  Boolean(linked.name) &&
  !isSame(wanted.uuid ?? '', linked.uuid ?? '') &&
  !matchDevice(wanted, linked);
