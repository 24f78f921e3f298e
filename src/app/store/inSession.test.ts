import { expect, test } from 'vitest';
import { AppActions } from './actions/AppActions';
import { credentials } from './credentials';
import { inSession } from './inSession';
import { createAppStore } from './createAppStore';
import type { StoreOperation } from './types/RootState';
import { newPhone } from '../../../sim/testing/phone';

test('work that is part of work for somebody stops with their session', async () => {
  newPhone();
  const { store } = createAppStore();
  let answer = () => {};
  const part: StoreOperation<Promise<void>> = async (dispatch) => {
    await new Promise<void>((resolve) => (answer = resolve));
    dispatch(AppActions.deviceTypeList(['halvo']));
  };
  const whole = store.dispatch(inSession(async (dispatch) => dispatch(part)));
  await Promise.resolve();
  credentials.clearSession();
  answer();
  await whole;
  expect(store.getState().local.deviceTypeList).not.toEqual(['halvo']);
});
