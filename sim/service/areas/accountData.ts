/*
 * Reads and changes the site's people. The routes for one's own account go through `self`, which
 * takes the person from the token; the others look someone up by address. A change puts a new
 * object under the same id instead of altering the old one, so the shared people that the scenes
 * start from stay as they were.
 */
import type { Context } from 'hono';
import type { Person } from '../../scenes/parts/people';
import { readBody, text } from '../readBody';
import { refusal, type Site } from '../Site';

/** Addresses, passwords, and the end of an account. */
export const area = (site: Site): void => {
  const { paths, people } = site;
  // Compares exactly, so callers put the address in lower case first.
  const withEmail = (email: string) => [...people.values()].find((one) => one.email === email);

  // `site.account` has by then refused a missing token with 401 and another person's path with
  // 403.
  const self = (context: Context): Person => {
    const person = people.get(site.account(context));
    if (!person) throw refusal(404, 'No such account');
    return person;
  };

  paths.get('/v2/accounts/:account', (context) => {
    const { email, isThirdParty = false } = self(context);
    return context.json({ email, facebook: isThirdParty, google: isThirdParty, twitter: false });
  });

  paths.delete('/v2/accounts/:account', (context) => {
    // This ends the person's tokens too: `site.holder` accepts a token only while its account is
    // among `people`, so their next request gets 401.
    people.delete(self(context).id);
    return context.body(null, 204);
  });

  paths.get('/v2/accounts/:account/email', (context) =>
    context.json({ email: self(context).email }),
  );

  paths.put('/v2/accounts/:account/email', async (context) => {
    const person = self(context);
    const email = (await readBody(context, { email: text })).email.toLowerCase();
    const owner = withEmail(email);
    // One's own present address is allowed, as the owner is then the same person.
    if (owner && owner.id !== person.id)
      throw refusal(409, 'The address belongs to another account');
    // The confirmation belonged to the former address, so it is taken back with each change.
    people.set(person.id, { ...person, email, isConfirmed: false });
    return context.body(null, 204);
  });

  paths.put('/v2/accounts/:account/password', async (context) => {
    const person = self(context);
    const { oldPassword, newPassword } = await readBody(context, {
      oldPassword: text,
      newPassword: text,
    });
    // Answers 403 and not 401, since the token itself is good.
    if (person.password !== oldPassword) throw refusal(403, 'This is not the old password');
    people.set(person.id, { ...person, password: newPassword });
    return context.body(null, 204);
  });

  // Needs no token, so it can be asked before an account exists.
  paths.get('/v2/accounts/:email/available', (context) =>
    context.json({ available: !withEmail(context.req.param('email').toLowerCase()) }),
  );

  paths.get('/v2/accounts/:email/confirmed', (context) => {
    // Called for its refusal alone: the path names no `account`, so a valid token is enough.
    site.account(context);
    const person = withEmail(context.req.param('email').toLowerCase());
    // An unknown address gives false, not 404, and so does a person without the field.
    return context.json({ confirmed: person?.isConfirmed === true });
  });

  // Whoever gets the mail answers it at once.
  paths.post('/v2/accounts/email-confirmation-request', async (context) => {
    site.account(context);
    const person = withEmail((await readBody(context, { email: text })).email.toLowerCase());
    if (!person) throw refusal(404, 'Nobody has this address');
    people.set(person.id, { ...person, isConfirmed: true });
    return context.body(null, 204);
  });

  // Works without a token, as someone who forgot the password may have none. It changes nothing: a
  // known address gets 204, another one 404.
  paths.post('/v2/accounts/password-reset-request', async (context) => {
    const { email } = await readBody(context, { email: text });
    if (!withEmail(email.toLowerCase())) throw refusal(404, 'Nobody has this address');
    return context.body(null, 204);
  });
};
