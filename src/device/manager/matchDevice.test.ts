import { expect, it } from 'vitest';
import { matchDevice } from './matchDevice';

const mac = 'AA:BB:CC:DD:3F:2A';
const scanned = { name: 'Halvo 3F2A', mac, bluetoothDevice: {} };

it.each([
  ['its name in any case', { name: 'halvo 3f2a' }, scanned, true],
  ['its address in any case', { name: '', mac: mac.toLowerCase() }, scanned, true],
  ['the last digits of its address', { mac }, { name: 'Watch 3F2A' }, true],
  ['those digits in small letters', { mac }, { name: 'Watch 3f2a' }, false],
  ['no more than a piece of an address', { mac: 'A' }, { name: 'Watch A' }, false],
  ['nothing', {}, {}, false],
  ['a name that the service told', { name: scanned.name, mac: '11:22' }, scanned, true],
  ['a name, at another address than the scan found', scanned, { ...scanned, mac: '11:22' }, false],
  ['a name, where the phone tells no address', scanned, { ...scanned, mac: '00:00' }, true],
])('a device is known by %s', (_, wanted, found, same) => {
  expect(matchDevice(wanted, found)).toBe(same);
});
