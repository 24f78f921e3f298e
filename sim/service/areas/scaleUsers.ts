/*
 * Serves who belongs to a scale: slots, the master's role, removals and invitations. Members live
 * in the scale area's register and aliases in the scale profile area, both reached through
 * `site.of`, so changes made there show here at once. Only the open invitations are kept in this
 * area. Most routes get the scale and the caller's membership from `register.visit`, and an
 * accepted invitation ends in `register.admit`.
 */
import type { Context } from 'hono';
import { family, secretKeyOf } from '../../scenes/parts/households';
import { number, readBody, text } from '../readBody';
import { memberOf, type KnownScale } from '../scales/Register';
import { refusal, type Site } from '../Site';
import { area as scales } from './scale';
import { area as scaleProfile } from './scaleProfile';

const SCALE = '/v2/tarvel/:account/devices/:mac';

const slot = (value: unknown): value is number => number(value) && value >= 1 && value <= 8;

/** Who uses a scale, and the invitations to it. */
export const area = (site: Site) => {
  const register = site.of(scales);
  const { profiles } = site.of(scaleProfile);
  /** The scale of each token that wasn't used yet. */
  const invitations = new Map([['A1B2', family.scale.macAddress]]);
  let issued = 0;

  const { paths } = site;
  const aliasOf = (account: string) => profiles.get(account)?.pseudonym;
  const done = (context: Context) => context.body(null, 204);

  function inSlot({ members }: KnownScale, context: Context) {
    const wanted = Number(context.req.param('slot'));
    // The slot is checked as well as compared, so a path with 0, 9 or a word finds nobody. A
    // member whose index is still 0 can't be reached this way.
    const member = members.find(({ userIndex }) => slot(wanted) && userIndex === wanted);
    if (!member) throw refusal(404, 'Nobody has this slot');
    return member;
  }

  paths.get(`${SCALE}/users/me`, (context) => {
    const account = site.account(context);
    // Looks the scale up directly, because an account that isn't a member has an answer of its own
    // here: 204, against 404 for an unknown scale.
    const scale = register.scales.get(context.req.param('mac'));
    if (!scale) throw refusal(404, 'No such scale');
    const me = memberOf(scale, account);
    if (!me) return done(context);
    const { userIndex, userKey } = me;
    const secretKey = secretKeyOf(scale.info.macAddress);
    return context.json({ userIndex, userKey, secretKey, pseudonym: aliasOf(account) });
  });

  // The registration that gave the slot has dropped those who left.
  paths.put(`${SCALE}/users/me/userIndex`, async (context) => {
    const { scale, me } = register.visit(context);
    me.userIndex = (await readBody(context, { userIndex: slot })).userIndex;
    scale.toDelete = [];
    return done(context);
  });

  paths.get(`${SCALE}/users/to-delete`, (context) =>
    context.json({ users: register.visit(context).scale.toDelete }),
  );

  paths.get(`${SCALE}/users`, (context) => {
    // Members without a slot are left out. The filter also makes a new array, so sorting doesn't
    // reorder the scale's own members.
    const users = register
      .visit(context)
      .scale.members.filter(({ userIndex }) => userIndex > 0)
      .sort((one, other) => one.userIndex - other.userIndex)
      .map(({ account, master, userIndex }) => ({
        pseudonym: aliasOf(account),
        master,
        userIndex,
      }));
    return context.json({ users });
  });

  paths.get(`${SCALE}/master`, (context) =>
    context.json({ master: register.visit(context).me.master }),
  );

  // Must be registered before the route with `:slot`, as Hono tries handlers in that order.
  // Otherwise "reset" would be taken for a slot, become NaN and end in a 404.
  paths.delete(`${SCALE}/users/reset`, (context) => {
    register.scales.delete(register.visit(context, 'master').scale.info.macAddress);
    return done(context);
  });

  paths.delete(`${SCALE}/users/:slot`, (context) => {
    const { scale, me } = register.visit(context);
    const leaver = inSlot(scale, context);
    // Members are compared as objects, not by account. Anyone may remove themselves, and the
    // master may remove others.
    if (leaver !== me && !me.master) throw refusal(403, 'A member removes nobody else');
    const others = scale.members.filter((member) => member !== leaver);
    // A master can leave only when nobody else has a slot. Members still at index 0 don't hold the
    // master back, as they couldn't be made master by slot.
    if (leaver.master && others.some(({ userIndex }) => userIndex > 0))
      throw refusal(409, 'The scale needs another master first');
    scale.members = others;
    // The slot number is kept for the scale to fetch, until a later registration of a slot empties
    // the list.
    scale.toDelete.push(leaver.userIndex);
    return done(context);
  });

  paths.put(`${SCALE}/users/:slot/master`, (context) => {
    const { scale, me } = register.visit(context, 'master');
    const heir = inSlot(scale, context);
    // The old role is dropped before the new one is given. In this order a master who names their
    // own slot stays master, and the scale isn't left without one.
    me.master = false;
    heir.master = true;
    return done(context);
  });

  paths.post('/v2/tarvel/:account/invitations', async (context) => {
    const { macAddress } = await readBody(context, { macAddress: text });
    register.visit(context, 'master', macAddress);
    issued += 1;
    // The counter is part of the text so that two invitations to the same scale aren't derived
    // from the same input.
    const token = secretKeyOf(`${macAddress} ${issued}`).slice(0, 12).toUpperCase();
    invitations.set(token, macAddress);
    return context.json({ token });
  });

  paths.put('/v2/tarvel/:account/invitations/:token', (context) => {
    const account = site.account(context);
    const token = context.req.param('token');
    // An invitation to a scale that was reset since is refused too, because the register no longer
    // has its address.
    const scale = register.scales.get(invitations.get(token) ?? '');
    if (!scale) throw refusal(404, 'No such invitation');
    // Removed as soon as it is found valid, so a token admits one account only.
    invitations.delete(token);
    register.admit(scale, account);
    return done(context);
  });

  return { invitations };
};
