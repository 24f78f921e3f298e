import { expect, test } from 'vitest';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { whileLoading } from '@/app/store/whileLoading';
import { newPhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { request } from '../net/request';

const service = await serviceOfTheFile();

test("a request of the person before doesn't uncover the next one's screen", async () => {
  newPhone({}, service.address);
  const { store } = createAppStore();
  const { dispatch, getState } = store;
  request.register({ dispatch, getState, unauthorizedAction: () => async () => {} });
  const late = service.hold('/available');
  const old = request.get('/v2/accounts/robin@example.com/available', {
    loading: AppActions.loading,
  });
  await late.reached;
  dispatch(AppActions.logout());
  void whileLoading(() => new Promise(() => {}));
  expect(getState().control.loading).toBe(1);
  late.release();
  await old;
  expect(getState().control.loading).toBe(1);
});
