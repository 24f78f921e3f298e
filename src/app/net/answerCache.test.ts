/*
 * Plays short histories of questions, failures and changes of history against the simulated
 * service, and checks which questions reach it and which are served from the kept answers. Each
 * test starts with a new phone, database and store, so that nothing kept by one case can serve
 * another. The table gives the options, the events in order and one expected entry for each
 * question.
 */
import { beforeEach, expect, test } from 'vitest';
import { DATETYPE } from '@/app/config/activityTypes';
import { AppDatabase } from '@/app/db/AppDatabase';
import { invalidateAnswers } from '@/app/db/invalidateAnswers';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { prepareDatabase } from '@/platform/storage/sqlite';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { RELY_CACHE, request, type RequestOptions } from './request';

/**
 * Noon by the local clock: `coveredBy` takes the local calendar day from it and reads that day as
 * midnight UTC, which is `midnight`.
 */
const day = new Date(2024, 2, 5, 12);
const midnight = Date.UTC(2024, 2, 5);

const service = await serviceOfTheFile();

beforeEach(async () => {
  service.reset();
  newPhone({}, service.address);
  await prepareDatabase();
  AppDatabase.open();
  const { store } = createAppStore();
  store.dispatch(AppActions.account({ account_id: 'A1' }));
  request.register({ ...store, unauthorizedAction: () => () => undefined });
});

/**
 * The account must be the one that `beforeEach` puts in the store.
 */
const changeHistory = (time: number) => invalidateAnswers('homeAct', [time], 'A1');

type Event = 'ask' | 'ask offline' | 'ask a failing service' | 'ask while history changes' | number;

/** What each question got: a new answer, a kept one, or the code of a failure. */
async function play(events: Event[], options: RequestOptions) {
  const address = `${service.address}/outside/google/maps/api/geocode/json`;
  const period = { type: 'homeAct', period: day, dateType: DATETYPE.DAY } as const;
  const got: (string | number)[] = [];
  for (const event of events) {
    if (typeof event === 'number') {
      changeHistory(event);
      continue;
    }
    thePhone().network.set(event === 'ask offline' ? 'off' : 'on');
    if (event === 'ask a failing service') service.faults.push({ path: '/', answer: 500 });
    // The held request has already looked up the kept answer, so the change falls between that
    // look and `keep`, which then finds another `resHash` and drops the new answer.
    const late = event === 'ask while history changes' && service.hold('/');
    const before = service.journal.length;
    const asked = request.get(address, { ...options, extraCacheField: period });
    if (late) {
      await late.reached;
      changeHistory(midnight);
      late.release();
    }
    const { code } = await asked;
    // A kept answer has the code 200 too; only a 200 that the service journalled during this
    // question makes it a new one.
    const isNew = service.journal.slice(before).some(({ status }) => status === 200);
    got.push(code === 200 ? (isNew ? 'new' : 'kept') : code);
  }
  return got;
}

/**
 * Changes of history add no entry to the last list. In the second case a day covers `midnight` to
 * `midnight`, so a change at `midnight - 1` leaves the answer valid and one at `midnight` doesn't.
 * A `cache` of 1 serves for a single millisecond.
 */
const cases: [what: string, RequestOptions, Event[], (string | number)[]][] = [
  ['by default nothing is kept', {}, ['ask', 'ask'], ['new', 'new']],
  [
    'a kept answer serves until history of its day changes',
    { cache: RELY_CACHE },
    ['ask', 'ask', midnight - 1, 'ask', midnight, 'ask', 'ask'],
    ['new', 'kept', 'kept', 'new', 'kept'],
  ],
  [
    'an answer from before a change of history is not kept',
    { cache: RELY_CACHE },
    ['ask', midnight, 'ask while history changes', 'ask', 'ask'],
    ['new', 'new', 'new', 'kept'],
  ],
  [
    'an old answer serves when nothing better comes, if the caller agrees',
    { cache: 1, expiredOrigin: true },
    ['ask offline', 'ask', 'ask offline', 'ask a failing service'],
    [512, 'new', 'kept', 'kept'],
  ],
  [
    'a failure is told and not kept',
    { cache: RELY_CACHE },
    ['ask a failing service', 'ask', 'ask', midnight, 'ask offline'],
    [500, 'new', 'kept', 512],
  ],
];

test.each(cases)('%s', async (_, options, events, answers) => {
  expect(await play(events, options)).toEqual(answers);
});

// Without `extraCacheField`, `coveredBy` throws inside `keep`, which logs it and lets the result
// through.
test('an answer that cannot be kept still arrives', async () => {
  const address = `${service.address}/outside/google/maps/api/geocode/json`;
  expect(await request.get(address, { cache: RELY_CACHE })).toMatchObject({ code: 200 });
});
