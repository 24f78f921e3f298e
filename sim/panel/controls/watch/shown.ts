import type { Device } from '../../../devices/Device';
import type { Phone } from '../../../phone/Phone';

let chosen = '';

/** The device that the panel's user has in hand. */
export const deviceInHand = ({ devices }: Phone): Device =>
  devices.all.find(({ name }) => name === chosen) ?? devices.linked ?? devices.get('Halvo');

export function takeInHand(phone: Phone, name: string): void {
  chosen = name;
  phone.changed();
}

/** The device that is worn: the linked one, else the one in hand. */
export const deviceWorn = (phone: Phone): Device => phone.devices.linked ?? deviceInHand(phone);
