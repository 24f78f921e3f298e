import type { StoredCategory } from '@/app/config/categories';
import type { ProductId } from '@/app/config/productIds';
import type { RootState } from '@/app/store/types/RootState';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import type { Phone } from '../../phone/Phone';
import { tokenSet } from '../../service/tokens';
import type { PairedDevice, Person } from './people';
import { profileOf } from './profileOf';

type KeptState = { [Slice in 'account' | 'local' | 'iot']?: Partial<RootState[Slice]> };

interface SignedIn {
  /** The product with which the app opens. */
  category?: StoredCategory;
  /** When the access token ends, in ms from now. */
  endsIn?: number;
  local?: Partial<RootState['local']>;
  iot?: Partial<RootState['iot']>;
  /** The app was never connected to one of the listed devices. */
  usedNone?: boolean;
}

/** The device as the phone of someone who paired it knows it. */
export function asWearable(phone: Phone, device: PairedDevice, type: ProductId): WearableDevice {
  const { serialNumber: id, deviceName: name, macAddress: mac } = device;
  return { id, type, name, mac, uuid: phone.devices.identifierOf(mac), rssi: -58 };
}

/** Leaves the phone as that of a person who signed in on it before. */
export function signIn(phone: Phone, person: Person, how: SignedIn = {}): void {
  const now = Date.now();
  const tokens = tokenSet('production', person.id, now, `${now}`);
  const expiresTime = now + phone.state.clockAhead + (how.endsIn ?? tokens.expires_in * 1000);
  const { secrets, texts } = phone.disk;
  secrets.set('accountId', person.id);
  secrets.set('accessToken', tokens.access_token);
  secrets.set('refreshToken', tokens.refresh_token);

  const state: KeptState = {
    account: {
      status: 'authorized',
      account_id: person.id,
      email: person.email,
      authentication: 'password',
      expiresTime,
      lacks: [],
    },
    local: { profile: profileOf(person), ...how.local },
    iot: how.iot,
  };
  const slices = Object.entries(state).filter(([, slice]) => slice);
  const written = slices.map(([name, slice]) => [name, JSON.stringify(slice)]);
  texts.set('persist:root', JSON.stringify(Object.fromEntries(written)));

  const device = how.usedNone ? undefined : how.local?.deviceStorage?.[0];
  if (device) phone.devices.pickUp(device.name);
  const record = { id: person.id, inChina: false, email: person.email };
  const last = device && { device, deviceType: device.type };
  texts.set('AppStorage', JSON.stringify({ ...record, ...last }));
  texts.set('apiVersion', '"v2"');
  if (how.category) texts.set('DEVICE_CATEGORY_KEY', how.category);
  phone.disk.changed();
}
