import { Hono, type Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { people, type Person } from '../scenes/parts/people';
import { readToken, tokenSet, type ServerSetName, type TokenSet } from './tokens';

/**
 * A site is one of the service's two server sets, or the outside web services. Its paths come from areas: to add one,
 * write a file in `areas/` (or `outside/`) that exports a function named `area`. It is found by itself.
 *
 *     export const area = (site: Site) => {
 *       const notes = new Map<string, string>([[robin.id, 'Hello']]);   // the area's state, begun anew with each scene
 *       site.paths.put('/v2/notes/:account', async (context) => {
 *         const account = site.account(context);                        // 401 without a token, 403 for another's path
 *         const { note } = await readBody(context, { note: text });     // 400 for anything else
 *         notes.set(account, note);
 *         return context.body(null, 204);
 *       });
 *       return { notes };                                               // for tests, scenes and other areas: site.of(area)
 *     };
 *
 * Data that grows with the days is made of `site.now()` and a `seededRandom` of the area's own: the same at every start.
 */
export class Site {
  readonly paths: Hono;
  readonly people = new Map<string, Person>(people.map((person) => [person.id, person]));

  private readonly states = new Map<Area, unknown>();
  private readonly endedTokens = new Set<string>();
  private signIns = 0;

  constructor(
    readonly name: ServerSetName | 'outside',
    /** In ms. */
    readonly now: () => number,
  ) {
    this.paths = new Hono().basePath(`/${name}`);
  }

  /** What an area answered when it was added; adds it when it wasn't yet. */
  of<State>(area: Area<State>): State {
    if (!this.states.has(area)) this.states.set(area, area(this));
    return this.states.get(area) as State;
  }

  /** The account that the request's token was given to, which the path must name where it names one. */
  account(context: Context): string {
    const token = context.req.header('Authorization')?.replace(/^Bearer /, '') ?? '';
    const account = this.holder(token, 'access');
    if (!account) throw refusal(401, 'A valid access token is needed');
    if ((context.req.param('account') ?? account) !== account)
      throw refusal(403, 'This belongs to another account');
    return account;
  }

  signIn(account: string): TokenSet {
    this.signIns += 1;
    const now = this.now();
    return tokenSet(this.name as ServerSetName, account, now, `${now}-${this.signIns}`);
  }

  /** Replaces a refresh token by a new set. Each can be used once. */
  renew(refreshToken: string): TokenSet | undefined {
    const account = this.holder(refreshToken, 'refresh');
    this.endedTokens.add(refreshToken);
    return account ? this.signIn(account) : undefined;
  }

  /** The account of a token that is still good. */
  holder(token: string, kind: 'access' | 'refresh'): string | undefined {
    const claim = readToken(token);
    const isValid =
      claim?.set === this.name &&
      claim.kind === kind &&
      (kind === 'refresh' || claim.ends > this.now()) &&
      !this.endedTokens.has(token) &&
      this.people.has(claim.account);
    return isValid ? claim.account : undefined;
  }
}

export type Area<State = unknown> = (site: Site) => State;

/** Ends the request with a status and a reason, from wherever it is thrown. */
export const refusal = (status: 400 | 401 | 403 | 404 | 409 | 422, message: string) =>
  new HTTPException(status, { res: Response.json({ message }, { status }) });
