import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { isHalvo } from '@/device/products';

type Named = Pick<WearableDevice, 'name' | 'mac'>;

/** A Halvo's code holds its name as well, and the address without colons. */
function readHalvo(text: string): Named | undefined {
  const [named = '', digits] = text.split('|');
  const name = named.split('=')[1];
  if (!name || !digits) return undefined;
  return { name, mac: digits.replace(/..(?!$)/g, '$&:') };
}

/** The address stands alone or behind a question mark, where it may have a name of its own. */
function addressIn(text: string): string {
  const start = text.indexOf('?');
  const query = start < 0 ? '' : text.slice(start + 1);
  if (!query) return text;
  const parameter = query.split('&').find((each) => each.includes('mac1'));
  return parameter === undefined ? query : (parameter.split('=')[1] ?? '');
}

/** The watch whose code was read; nothing for any other code. */
export function readCode(text: string, type: string): Named | undefined {
  const { name, mac } = (isHalvo(type) ? readHalvo(text) : { name: '', mac: text }) ?? {};
  const address = addressIn(mac ?? '');
  if (name === undefined || !/^([\da-f]{2}:){5}[\da-f]{2}$/i.test(address)) return undefined;
  return { name, mac: address.toUpperCase() };
}
