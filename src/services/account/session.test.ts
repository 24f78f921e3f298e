// @vitest-environment jsdom
import { beforeEach, expect, test } from 'vitest';
import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { credentials } from '@/app/store/credentials';
import { ada, robin, type Person } from '../../../sim/scenes/parts/people';
import { atRest } from '../../../sim/testing/atRest';
import { newPhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { emailAuthAction } from './signIn/emailAuthAction';
import { unauthorizedAction } from './signOut';
import { appWithoutScreens } from './testing/appWithoutScreens';

const service = await serviceOfTheFile();
let app: ReturnType<typeof appWithoutScreens>;

beforeEach(() => {
  service.reset();
  newPhone({}, service.address);
  app = appWithoutScreens();
  app.dispatch(AppActions.deviceCategory('WATCH'));
  return () => app.end();
});

type Event =
  | 'Robin signs in'
  | 'Ada signs in'
  | 'sign out'
  | 'three requests with a session that has ended'
  | 'it is asked for'
  | 'everything arrives'
  | `late: ${string}`;

const signsIn = ({ email, password }: Person) => app.dispatch(emailAuthAction(email, password));

async function play(events: Event[]) {
  const running: Promise<unknown>[] = [];
  let late: ReturnType<typeof service.hold> | undefined;
  for (const event of events) {
    if (event === 'Robin signs in') running.push(signsIn(robin));
    else if (event === 'Ada signs in') running.push(signsIn(ada));
    else if (event === 'sign out') running.push(app.dispatch(unauthorizedAction()));
    else if (event === 'it is asked for') await late?.reached;
    else if (event === 'everything arrives') await Promise.all(running);
    else if (event.startsWith('late: ')) late = service.hold(event.slice(6));
    else {
      service.production.renew(credentials.get('refreshToken'));
      app.dispatch(AppActions.account({ expiresTime: -1 }));
      const ask = () => request.get('/v2/accounts/whoami', { needToken: true });
      running.push(ask(), ask(), ask());
    }
  }
  await atRest();
  late?.release();
  await Promise.all(running);
  await atRest();
}

const outcome = () => {
  const { account, local } = app.getState();
  return {
    account: account.account_id,
    email: account.email ?? '',
    name: local.profile.firstName ?? '',
    holdsToken: credentials.get('accessToken') !== '',
    page: app.opened.at(-1),
    signOuts: app.opened.filter((page) => page === 'Login').length,
  };
};
const nobody = { account: '', email: '', name: '', holdsToken: false, page: 'Login', signOuts: 1 };
const isAda = { account: ada.id, email: ada.email, name: 'Ada', holdsToken: true };

const cases: [what: string, events: Event[], outcome: ReturnType<typeof outcome>][] = [
  [
    'a renewal that is refused while three requests wait signs out once',
    ['Robin signs in', 'everything arrives', 'three requests with a session that has ended'],
    nobody,
  ],
  ...['whoami', robin.id, '/profile', '/products'].map((path): (typeof cases)[number] => [
    `a sign-out while a sign-in waits for ${path} ends it`,
    [`late: ${path}`, 'Robin signs in', 'it is asked for', 'sign out'],
    nobody,
  ]),
  ...['whoami', robin.id, '/profile', '/products'].map((path): (typeof cases)[number] => [
    `an answer of ${path} for the account before reaches nobody`,
    [`late: ${path}`, 'Robin signs in', 'it is asked for', 'sign out', 'Ada signs in'],
    { ...isAda, page: 'Main', signOuts: 1 },
  ]),
  [
    'two presses are one sign-in',
    ['late: /accounts/token', 'Ada signs in', 'Ada signs in'],
    { ...isAda, page: 'Main', signOuts: 0 },
  ],
  [
    'signing out twice is once',
    ['Robin signs in', 'everything arrives', 'sign out', 'sign out'],
    nobody,
  ],
];

test.each(cases)('%s', async (_, events, expected) => {
  await play(events);
  expect(outcome()).toEqual(expected);
});
