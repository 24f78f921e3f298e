/*
 * Builds the routes that show a scale's state and raise the firmware on offer for it. The site is
 * asked for anew on each request, so a site that has been replaced isn't held on to. Users are
 * joined from two areas by account, and one without a profile has no pseudonym.
 */
import { Hono } from 'hono';
import { area as scales } from '../areas/scale';
import { area as scaleProfile } from '../areas/scaleProfile';
import { refusal, type Site } from '../Site';
import type { KnownScale } from './Register';

export interface ToldScale extends Pick<
  KnownScale,
  'info' | 'screens' | 'sound' | 'firmware' | 'newestFirmware'
> {
  users: { userIndex: number; master: boolean; pseudonym?: string }[];
}

/** How the panel looks at what the service knows of a scale, and offers it newer firmware. */
export function scalesControl(site: () => Site): Hono {
  const paths = new Hono();

  paths.get('/:mac', (context) => {
    const scale = site().of(scales).scales.get(context.req.param('mac'));
    // Unlike the route below, an unknown scale is no error here.
    if (!scale) return context.json(null);
    const { info, screens, sound, firmware, newestFirmware, members } = scale;
    const { profiles } = site().of(scaleProfile);
    const users = members.map(({ account, userIndex, master }) => ({
      userIndex,
      master,
      pseudonym: profiles.get(account)?.pseudonym,
    }));
    return context.json({
      info,
      screens,
      sound,
      firmware,
      newestFirmware,
      users,
    } satisfies ToldScale);
  });

  paths.post('/:mac/firmware', (context) => {
    const scale = site().of(scales).scales.get(context.req.param('mac'));
    if (!scale) throw refusal(404, 'No such scale');
    // Counts from the last offer, so repeated calls go on rising: 19 installed gives 20, then 21.
    scale.newestFirmware = (scale.newestFirmware ?? scale.firmware ?? 0) + 1;
    return context.body(null, 204);
  });

  return paths;
}
