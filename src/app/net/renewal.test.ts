/*
 * Checks how requests with a token get on while the token set is renewed, refused, lost or
 * replaced by another session. `play` signs in, runs a list of events against the simulated
 * service and sums up what is left as an `Outcome`, which the table compares. The session is
 * recognised by its refresh token, so the order of sign-ins and renewals within a case matters.
 * The last test stands apart because it needs a clock that it can move.
 */
import { afterAll, beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { needs } from '@/app/needs';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { credentials } from '@/app/store/credentials';
import { secrets } from '@/platform/storage/secrets';
import { generateAuthToken } from '@/services/account/generateAuthToken';
import { robin } from '../../../sim/scenes/parts/people';
import type { Fault } from '../../../sim/service/faults';
import { atRest } from '../../../sim/testing/atRest';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { startService } from '../../../sim/testing/service';
import { request } from './request';

/**
 * The answers of a fault are queued for the token endpoint and must stand before the question that
 * they are to meet. 'late' is the exception: it holds the renewal until the end of the play.
 */
type Event =
  | 'ask'
  | 'wait'
  | 'sign out'
  | 'sign in'
  | 'lose the refresh token'
  | 'fill the disk'
  | 'close the keychain'
  | { endsInMinutes: number }
  | 'end at the service'
  | Fault['answer'];

/**
 * `signOuts` counts those that a renewal caused, not the event 'sign out', which dispatches the
 * logout itself.
 */
interface Outcome {
  answers: number[];
  renewals: number;
  signOuts: number;
  session: 'as before' | 'renewed' | 'another' | 'none';
  status: 'authorized' | 'Unauthorized';
}

let service: Awaited<ReturnType<typeof startService>>;
let store: ReturnType<typeof createAppStore>['store'];
let signOuts: number;

beforeAll(async () => {
  service = await startService();
  // `renew` reaches the service only through `needs`, so this must be set before the first
  // request.
  needs.generateAuthToken = generateAuthToken;
});
afterAll(() => service.close());

/** A session whose access token still works and whose end isn't known. */
function signIn() {
  const tokens = service.production.signIn(robin.id);
  credentials.set('accessToken', tokens.access_token);
  credentials.set('refreshToken', tokens.refresh_token);
  store.dispatch(AppActions.account({ status: 'authorized', account_id: robin.id }));
  // `play` tells by this token whose session is left at the end.
  return tokens.refresh_token;
}

beforeEach(() => {
  service.reset();
  // Copies held in memory would otherwise carry the tokens of the last test over to the new phone.
  credentials.forgetCopies();
  newPhone({}, service.address);
  ({ store } = createAppStore());
  signOuts = 0;
  request.register({
    ...store,
    unauthorizedAction: () => (dispatch) => {
      signOuts += 1;
      dispatch(AppActions.logout());
    },
  });
});

/** For the read that a request begins with. */
function closeKeychain(): void {
  // With the copies gone the next read must go to the keychain, where it fails once; the reads
  // after it succeed, so the access token is still found.
  credentials.forgetCopies();
  vi.spyOn(secrets, 'read').mockImplementationOnce(() => {
    throw new Error('Could not decrypt');
  });
}

async function play(events: Event[]): Promise<Outcome> {
  const first = signIn();
  // Matches no refresh token until a second sign-in replaces it.
  let second = 'none yet';
  const asked: ReturnType<typeof request.get>[] = [];
  let late: { release: () => void } | undefined;
  for (const event of events) {
    // Not awaited, so that the events after it happen while the request is under way; 'wait' is
    // there for cases that need its end.
    if (event === 'ask') asked.push(request.get('/v2/accounts/whoami', { needToken: true }));
    else if (typeof event === 'object')
      store.dispatch(
        AppActions.account({ expiresTime: Date.now() + event.endsInMinutes * 60_000 }),
      );
    else if (event === 'close the keychain') closeKeychain();
    else if (event === 'wait') await Promise.all(asked);
    else if (event === 'lose the refresh token') credentials.set('refreshToken', '');
    else if (event === 'fill the disk') thePhone().disk.isFull = true;
    else if (event === 'end at the service') service.production.renew(first);
    else if (event === 'sign out' || event === 'sign in') {
      // What was asked before settles first, so the session changes while the renewal is waiting
      // at the service and not before it was sent.
      await atRest();
      if (event === 'sign out') store.dispatch(AppActions.logout());
      else second = signIn();
    } else if (event === 'late') late = service.hold('/accounts/token');
    else service.faults.push({ path: '/accounts/token', answer: event });
  }
  await atRest();
  // Must come before the answers are awaited: they may depend on the held renewal.
  late?.release();
  const answers = (await Promise.all(asked)).map(({ code }) => code);
  // A refresh token that is none of these three can only have come from a renewal.
  const sessions = { [first]: 'as before', [second]: 'another', '': 'none' } as const;
  return {
    answers,
    renewals: service.journal.filter(({ path }) => path.includes('/accounts/token')).length,
    signOuts,
    session: sessions[credentials.get('refreshToken')] ?? 'renewed',
    status: store.getState().account.status,
  };
}

const authorized = { signOuts: 0, status: 'authorized' } as const;
const signedOut = { session: 'none', status: 'Unauthorized' } as const;

/**
 * When a second session asks while the first one's renewal is held, its refresh token differs from
 * `running.sent`, so a renewal of its own starts: two in all. The first request gets 401, since
 * its session is gone. The limit of three hours is 10,800,000 ms: 179 minutes are 10,740,000 and
 * renew, 181 are 10,860,000 and don't. After a failed renewal the old access token still works,
 * hence 200.
 */
const cases: [what: string, events: Event[], outcome: Outcome][] = [
  [
    'requests that overlap share one renewal',
    ['ask', 'ask', 'ask'],
    { ...authorized, answers: [200, 200, 200], renewals: 1, session: 'renewed' },
  ],
  [
    'a refused renewal signs out once, whoever waited for it',
    ['end at the service', 'ask', 'ask'],
    { ...signedOut, answers: [401, 401], renewals: 1, signOuts: 1 },
  ],
  [
    'without a refresh token there is nothing to renew, and the session is over',
    ['lose the refresh token', 'ask'],
    { ...signedOut, answers: [401], renewals: 0, signOuts: 1 },
  ],
  [
    'a token set that comes after the sign-out is dropped',
    ['late', 'ask', 'sign out'],
    { ...signedOut, answers: [401], renewals: 1, signOuts: 0 },
  ],
  [
    'the refusal of one session does not end the next, whose token does not go with its request',
    ['end at the service', 'late', 'ask', 'sign out', 'sign in'],
    { ...authorized, answers: [401], renewals: 1, session: 'another' },
  ],
  [
    'the next session renews its own tokens while the one before it still waits',
    ['late', 'ask', 'sign out', 'sign in', 'ask'],
    { ...authorized, answers: [401, 200], renewals: 2, session: 'renewed' },
  ],
  [
    'tokens that the keychain has no room for serve all the same',
    ['fill the disk', 'ask', 'wait', 'ask'],
    { ...authorized, answers: [200, 200], renewals: 1, session: 'renewed' },
  ],
  [
    "a refresh token that can't be read is not a lost one",
    ['close the keychain', 'ask'],
    { ...authorized, answers: [200], renewals: 0, session: 'as before' },
  ],
  [
    'a token is renewed in its last three hours',
    [{ endsInMinutes: 179 }, 'ask'],
    { ...authorized, answers: [200], renewals: 1, session: 'renewed' },
  ],
  [
    'and not before',
    [{ endsInMinutes: 181 }, 'ask'],
    { ...authorized, answers: [200], renewals: 0, session: 'as before' },
  ],
  ...([500, 'none', 'text', 'page'] as const).map((answer): [string, Event[], Outcome] => [
    `a renewal answered with "${answer}" leaves the session as it was`,
    [answer, 'ask'],
    { ...authorized, answers: [200], renewals: 1, session: 'as before' },
  ]),
];

test.each(cases)('%s', async (_, events, outcome) => {
  expect(await play(events)).toEqual(outcome);
});

test('requests go on without a renewal that takes over 30 s, and its tokens still count', async () => {
  const first = signIn();
  const ask = () => request.get('/v2/accounts/whoami', { needToken: true });
  // `Date` stays real, and the faked timers also advance with real time, so that the exchange with
  // the service doesn't stall.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const renew = vi.spyOn(service.production, 'renew');
  const late = service.hold('/accounts/token');
  const waiting = ask();
  // The time limit of the renewal must be running before the clock is moved.
  await late.reached;
  await vi.advanceTimersByTimeAsync(30_000);
  // The first request goes on with the old access token after 30 s. The second joins the same
  // renewal, whose `done` has already resolved, and so doesn't wait.
  expect([(await waiting).code, (await ask()).code]).toEqual([200, 200]);

  // Makes 100 s in all: past the patience of the requests, but within the 600 s for which the
  // answer counts.
  await vi.advanceTimersByTimeAsync(70_000);
  late.release();
  // The new end of the token is dispatched after both tokens are set, so they are in place once
  // this holds.
  await vi.waitFor(() => expect(request.refreshIsNeeded()).toBe(false));
  expect([first, '']).not.toContain(credentials.get('refreshToken'));
  expect([renew.mock.calls.length, signOuts]).toEqual([1, 0]);
});
