/*
 * Handles how scales are set up, joined, read and configured. The routes share one `Register`,
 * which is also what `area` returns, so other areas can work on the same scales. Routes below a
 * scale's own address get it from `register.visit`, some of them naming the role that the caller
 * needs, while new members come in through `register.admit`. Scale records are edited in place, so
 * later reads see each change.
 */
import type { Context } from 'hono';
import { family, firmwareOf, households } from '../../scenes/parts/households';
import { flag, number, oneOf, optional, readBody, text } from '../readBody';
import { unknownWeighIns } from '../scales/pastWeighIns';
import { memberOf, Register, type KnownScale } from '../scales/Register';
import { refusal, type Site } from '../Site';

const SCALE = '/v2/tarvel/:account/devices/:mac';

const filled = (value: unknown): value is string => text(value) && value.trim() !== '';
const weightUnit = oneOf('KG', 'LB');
const location = { city: text, latitude: number, longitude: number };
const screen = optional(flag);
const screens = {
  trend: screen,
  pseudonym: screen,
  bmi: screen,
  sinew: screen,
  bodyfat: screen,
  bone: screen,
  water: screen,
  heartrate: screen,
  weather: screen,
};

/** What can be changed of a scale's record, by the end of its path. */
const changes = {
  weightUnit: { weightUnit },
  deviceName: { deviceName: filled },
  location,
  serialNumber: { serialNumber: filled },
};

/** Scales: how an account comes to one, and their settings. */
export const area = (site: Site) => {
  const register = new Register(site);
  for (const household of households)
    if (household.residents.length > 0) register.settle(household);
  // This has to follow the loop, which settles the family's scale. The `!` relies on the family
  // being among the households with residents.
  register.scales.get(family.scale.macAddress)!.unknown = unknownWeighIns(site.now());

  const { paths } = site;
  // Gives undefined both without a scale and for a scale without a master, so callers need only
  // one test.
  const masterOf = (scale?: KnownScale) => scale?.members.find(({ master }) => master);
  const done = (context: Context) => context.body(null, 204);

  paths.get('/v2/tarvel/firmwares/settings', (context) => {
    site.account(context);
    return context.json({ otaUrl: new URL(`/${site.name}/scales/ota`, context.req.url).href });
  });

  paths.get('/v2/tarvel/:account/devices', (context) =>
    context.json({ devices: register.of(site.account(context)).map(({ info }) => info) }),
  );

  paths.get('/v2/tarvel/:account/devices/current', (context) => {
    // The last scale in the register's list for the account counts as the current one.
    const current = register.of(site.account(context)).at(-1);
    if (!current) throw refusal(404, 'The account has no scale');
    return context.json(current.info);
  });

  paths.post('/v2/tarvel/:account/devices', async (context) => {
    const account = site.account(context);
    const shape = { deviceName: text, macAddress: filled, weightUnit, timezone: filled };
    // The time zone must be sent and is checked, but it is taken out here so that it doesn't end
    // up in the scale's record.
    const { timezone: _, ...told } = await readBody(context, { ...shape, ...location });
    // A scale seen for the first time is opened with its MAC address as serial number. What was
    // told has no serial number, so setting up a known scale again keeps the one it has.
    const scale =
      register.scales.get(told.macAddress) ??
      register.open({ ...told, serialNumber: told.macAddress });
    // A scale without a master can be taken by whoever sets it up, and its master may set it up
    // again. The check must come before admission, which would otherwise leave the scale with two
    // masters.
    if (masterOf(scale) && !memberOf(scale, account)?.master)
      throw refusal(409, 'The scale has another master');
    register.admit(scale, account).master = true;
    return context.json(Object.assign(scale.info, told));
  });

  paths.post('/v2/tarvel/:account/devices/joining', async (context) => {
    const account = site.account(context);
    const scale = register.scales.get((await readBody(context, { macAddress: text })).macAddress);
    if (!scale || !masterOf(scale)) throw refusal(404, 'Nobody has set this scale up');
    register.admit(scale, account);
    return context.json(scale.info);
  });

  for (const [end, shape] of Object.entries(changes))
    paths.put(`${SCALE}/${end}`, async (context) => {
      // The visit comes before the body is read, so a caller without the role is refused whatever
      // was sent. Only the serial number is open to callers other than the master.
      const { scale } = register.visit(context, end === 'serialNumber' ? 'anyone' : 'master');
      const told: Record<string, unknown> = await readBody(context, shape);
      // Copies just the names in the shape, so nothing else from the body can reach the record.
      for (const name of Object.keys(shape)) Object.assign(scale.info, { [name]: told[name] });
      return done(context);
    });

  paths.put(`${SCALE}/settings`, async (context) => {
    const { scale } = register.visit(context, 'master');
    // The whole set is replaced, so a switch that was left out doesn't keep its earlier value.
    scale.screens = await readBody(context, screens);
    return done(context);
  });

  paths.put(`${SCALE}/settings/sound`, async (context) => {
    const { scale } = register.visit(context, 'master');
    scale.sound = (await readBody(context, { sound: flag })).sound;
    return done(context);
  });

  // Each reader gives something falsy while its value isn't known, and the route then answers 204.
  // Sound is compared with undefined because false is a real setting: `{ sound: false }` is an
  // object, hence truthy, and gets sent.
  const reads: Record<string, (scale: KnownScale) => object | false | undefined> = {
    settings: (scale) => scale.screens,
    'settings/sound': ({ sound }) => sound !== undefined && { sound },
    battery: ({ battery }) => battery && { status: battery },
    version: ({ firmware }) => firmware !== undefined && firmwareOf(firmware),
    'version/last': ({ newestFirmware: newest }) => newest !== undefined && firmwareOf(newest),
  };
  for (const [end, read] of Object.entries(reads))
    paths.get(`${SCALE}/${end}`, (context) => {
      const known = read(register.visit(context).scale);
      return known ? context.json(known) : done(context);
    });

  return register;
};
