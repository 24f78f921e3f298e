import { beforeEach, expect, test } from 'vitest';
import { appEvents } from '@/app/events/appEvents';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { whileLoading } from '@/app/store/whileLoading';
import { newPhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { request } from '../net/request';

const service = await serviceOfTheFile();
let store: ReturnType<typeof createAppStore>['store'];

beforeEach(() => {
  newPhone({}, service.address);
  ({ store } = createAppStore());
  request.register({ ...store, unauthorizedAction: () => async () => {} });
});

const covers = () => store.getState().control.loading;

test('a request covers the screen until it is answered or the watch is lost', async () => {
  const ask = () => request.get('/v2/accounts/whoami', { loading: AppActions.loading });
  const late = service.hold('/whoami');
  const asked = ask();
  await late.reached;
  expect(covers()).toBe(1);
  appEvents.emit('deviceLost');
  expect(covers()).toBe(0);
  const next = ask();
  late.release();
  await asked;
  expect(covers()).toBe(1);
  await next;
  expect(covers()).toBe(0);
});

test("a request of the person before doesn't uncover the next one's screen", async () => {
  const late = service.hold('/available');
  const old = request.get('/v2/accounts/robin@example.com/available', {
    loading: AppActions.loading,
  });
  await late.reached;
  store.dispatch(AppActions.logout());
  void whileLoading(() => new Promise(() => {}));
  expect(covers()).toBe(1);
  late.release();
  await old;
  expect(covers()).toBe(1);
});
