/*
 * Serves the routes that read and change a person's profile and picture. Writes end in `change`,
 * which merges the checked fields into the person held in `site.people`, so whoever looks the
 * account up there next gets the new values. Picture files stay in a map by account, while the
 * profile holds only their address.
 */
import type { Context } from 'hono';
import type { Person } from '../../scenes/parts/people';
import { number, oneOf, readBody, text } from '../readBody';
import { refusal, type Site } from '../Site';

type Profile = NonNullable<Person['profile']> & Record<string, unknown>;

/**
 * The pattern fixes the form and `Date.parse` turns away impossible months: 2024-13-01 fits the
 * pattern but parses to NaN.
 */
const day = (value: unknown): value is string =>
  text(value) && /^\d{4}-\d\d-\d\d$/.test(value) && !Number.isNaN(Date.parse(value));

const height = { height: number, heightUnit: oneOf('CM', 'IN') };
const weight = { weight: number, weightUnit: oneOf('KG', 'LB') };

/** What can be changed by itself, by the end of its path. */
const parts = {
  firstname: { firstname: text },
  lastname: { lastname: text },
  nickname: { nickname: text },
  country: { country: text },
  gender: { gender: oneOf('MALE', 'FEMALE', 'UNSPECIFIED') },
  'date-of-birth': { dateOfBirth: day },
  timezone: { timezone: text },
  locale: { locale: text },
  height,
  weight,
};

/**
 * Built from the single shapes so that both ways of changing a field check it alike. Time zone and
 * locale are left out and can only be set by their own paths.
 */
const whole = {
  ...{ ...parts.firstname, ...parts.lastname, ...parts.nickname, ...parts.country },
  ...{ ...parts.gender, ...parts['date-of-birth'], ...height, ...weight },
};

/** Who people are: names, measures and pictures. */
export const area = (site: Site) => {
  const { paths, people } = site;
  const pictures = new Map<string, File>();

  const change = (context: Context, fields: Partial<Profile>) => {
    const person = people.get(site.account(context));
    if (!person) throw refusal(404, 'No such account');
    // The person is replaced by a copy, not edited. Fields that weren't sent keep their values,
    // and an object fetched earlier doesn't change under its holder.
    people.set(person.id, { ...person, profile: { ...person.profile, ...fields } });
    return context.body(null, 204);
  };

  paths.get('/v2/accounts/:account/profile', (context) => {
    // An unknown person and a person without a profile both end in 204 here, while `change`
    // refuses an unknown person with 404.
    const profile = people.get(site.account(context))?.profile;
    return profile ? context.json(profile) : context.body(null, 204);
  });

  paths.put('/v2/accounts/:account/profile', async (context) =>
    change(context, await readBody(context, whole)),
  );

  for (const [name, shape] of Object.entries(parts))
    paths.put(`/v2/accounts/:account/profile/${name}`, async (context) =>
      change(context, await readBody(context, shape)),
    );

  paths.put('/v2/accounts/:account/profile/avatar', async (context) => {
    const account = site.account(context);
    const { file } = await context.req.parseBody();
    if (!(file instanceof File) || file.type !== 'image/jpeg') throw refusal(400, 'No picture');
    pictures.set(account, file);
    const { origin } = new URL(context.req.url);
    return change(context, { avatar: `${origin}/${site.name}/pictures/${account}.jpg` });
  });

  paths.get('/pictures/:name', (context) => {
    // Without its ending the name is the account, which is the key that the upload used.
    const picture = pictures.get(context.req.param('name').replace('.jpg', ''));
    if (!picture) throw refusal(404, 'No such picture');
    return context.body(picture.stream(), 200, { 'Content-Type': picture.type });
  });

  return { pictures };
};
