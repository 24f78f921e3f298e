import type { Context } from 'hono';
import type { ScaleExtraProfile } from '@/scale/services/extraProfile';
import { number, oneOf, readBody, text } from '../readBody';
import type { Site } from '../Site';

const alias = (value: unknown): value is string => text(value) && /^[A-Z]{2,5}$/.test(value);

const pseudonym = { pseudonym: alias };
const goalWeight = { goalWeight: number, goalWeightUnit: oneOf('KG', 'LB') };
const goalWeightType = { goalWeightType: text };

/** What can be changed together and by itself, by the end of its path. */
const parts = {
  '': { ...pseudonym, ...goalWeight, ...goalWeightType },
  '/pseudonym': pseudonym,
  '/goalWeight': goalWeight,
  '/goalWeightType': goalWeightType,
};

/** What a scale shows of people, and the weight that they want to reach. */
export const area = (site: Site) => {
  const profiles = new Map<string, Partial<ScaleExtraProfile>>();

  const change = (context: Context, fields: Partial<ScaleExtraProfile>) => {
    const account = site.account(context);
    profiles.set(account, { ...profiles.get(account), ...fields });
    return context.body(null, 204);
  };

  for (const [end, shape] of Object.entries(parts))
    site.paths.put(`/v2/tarvel/:account/profile${end}`, async (context) =>
      change(context, await readBody(context, shape)),
    );

  return { profiles };
};
