/*
 * Keeps the devices of each account and the firmware last reported for each device. The device
 * lists start as those of the site's people, and from then on pairing and deleting change only the
 * `registered` map. Reports are kept by serial number alone, apart from the accounts.
 */
import { productIds, products } from '@/app/config/products';
import type { PairedDevice } from '../../scenes/parts/people';
import { listOf, readBody, text } from '../readBody';
import { refusal, type Site } from '../Site';

/** In an order of its own, as the app has one too. */
const offered = productIds.map((id) => products[id].serviceNames[0]).sort();

/** Which watches and earbuds belong to whom, with the firmware that they said they have. */
export const area = (site: Site) => {
  const registered = new Map<string, PairedDevice[]>();
  // This is the same array that the person holds, so it must not be edited in place. The routes
  // below put a new array into the map instead.
  for (const { id, devices } of site.people.values()) registered.set(id, devices);
  const devicesOf = (account: string) => registered.get(account) ?? [];
  const without = (account: string, device: string) =>
    devicesOf(account).filter(({ serialNumber }) => serialNumber !== device);

  /** What each device was last said to have. It stays known when the device is deleted. */
  const installed = new Map<string, { item: string; version: string }[]>();

  const { paths } = site;

  paths.get('/v2/pairing/:account/products', (context) => {
    site.account(context);
    return context.json({ products: offered });
  });

  paths.get('/v2/pairing/:account/devices', (context) => {
    return context.json({ devices: devicesOf(site.account(context)) });
  });

  paths.post('/v2/pairing/:account/devices', async (context) => {
    const account = site.account(context);
    const { serialNumber, product, deviceName, macAddress } = await readBody(context, {
      serialNumber: text,
      product: text,
      deviceName: text,
      macAddress: text,
    });
    if (!serialNumber || !product) throw refusal(400, 'A device has a number and a product');
    const device = { serialNumber, product, deviceName, macAddress };
    // Filtering the number out first means that pairing a device again replaces its record and
    // moves it to the front, without a duplicate. Lists of other accounts aren't touched.
    registered.set(account, [device, ...without(account, serialNumber)]);
    return context.body(null, 204);
  });

  paths.delete('/v2/pairing/:account/devices/:device', (context) => {
    const account = site.account(context);
    const left = without(account, context.req.param('device'));
    // Equal lengths mean that the filter found nothing to drop, so the account doesn't have this
    // device. The comparison has to come before the new list is stored.
    if (left.length === devicesOf(account).length) throw refusal(404, 'No such device');
    registered.set(account, left);
    return context.body(null, 204);
  });

  paths.get('/v2/pairing/:account/devices/:device/firmwares', (context) => {
    site.account(context);
    // A device without a report gives an empty list, not a 404. Writing a report is stricter and
    // needs the device to be in the account's list.
    return context.json({ firmwares: installed.get(context.req.param('device')) ?? [] });
  });

  paths.put('/v2/pairing/:account/devices/:device/firmwares', async (context) => {
    const account = site.account(context);
    const number = context.req.param('device');
    if (!devicesOf(account).some(({ serialNumber }) => serialNumber === number))
      throw refusal(404, 'No such device');
    const body = await readBody(context, { firmwares: listOf({ item: text, version: text }) });
    // The new report takes the place of the whole old one, so items that it doesn't name are
    // forgotten.
    installed.set(number, body.firmwares);
    return context.body(null, 204);
  });

  return { registered, installed };
};
