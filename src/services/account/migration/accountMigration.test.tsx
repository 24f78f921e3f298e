import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import type { ProductId } from '@/app/config/productIds';
import { appEvents } from '@/app/events/appEvents';
import { AppActions } from '@/app/store/actions/AppActions';
import { OverlayHost } from '@/ui/overlays/OverlayHost';
import { lea } from '../../../../sim/scenes/parts/people';
import { newPhone, thePhone } from '../../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../../sim/testing/service';
import { facebookAuthAction } from '../signIn/facebookAuthAction';
import { googleAuthAction } from '../signIn/googleAuthAction';
import { loginType } from '../signIn/loginType';
import { unauthorizedAction } from '../signOut';
import { appWithoutScreens } from '../testing/appWithoutScreens';
import {
  accountMigrationCheckIsShowAlertView,
  accountMigrationIsShowOnHelperPage,
} from './accountMigration';
import { accountMigrationGetMigrationInfo } from './migrationInfo';

const service = await serviceOfTheFile();
let app: ReturnType<typeof appWithoutScreens>;

beforeEach(() => {
  service.reset();
  newPhone({}, service.address);
  app = appWithoutScreens();
  render(
    <OverlayHost>
      <Text>Home</Text>
    </OverlayHost>,
  );
  return () => {
    app.end();
    act(() => appEvents.emit('signedOut'));
  };
});

async function signIn(service = facebookAuthAction, type: ProductId = 'halvo') {
  const done = app.dispatch(service(loginType.login));
  (await vi.waitFor(() => thePhone().dialogs.open[0] ?? Promise.reject(new Error('none')))).press(
    'Lea Favre',
  );
  await done;
  app.dispatch(AppActions.device.update({ type }));
}

const press = (name: string) =>
  act(async () => void fireEvent.click(screen.getAllByRole('button', { name }).at(-1)!));
const offer = (force?: boolean) => act(() => accountMigrationCheckIsShowAlertView(force));
const sees = (text: RegExp | string) => screen.findByText(text);
const isAsked = () => screen.queryByText('MOVE YOUR DATA') !== null;

test('the older app moves the data with a code, and is then no longer asked for', async () => {
  await signIn();
  await offer();
  expect(isAsked()).toBe(true);
  await press('OK');
  await sees('You need version 1.7.7+ of the Halvo app. Please install or update it first.');
  await sees(/^\d{6}$/);
  await press('OK');
  await sees('Your data is being moved. This can take a few minutes.');
  await press('OK');
  await offer(true);
  expect([isAsked(), await accountMigrationIsShowOnHelperPage()]).toEqual([false, false]);
});

test('without the older app there is something to install first', async () => {
  await signIn(facebookAuthAction, 'pemra4hr');
  thePhone()
    .module<{ install: (app: string, on: boolean) => void }>('Links')
    .install('pemra4', false);
  await offer();
  await press('OK');
  await sees(/^You need version 1.4.5\+ of the Pemra4 app/);
  await press('OK');
  await sees('Please install the app firstly!');
});

test('a code is no longer shown once its account has signed out', async () => {
  await signIn();
  await offer();
  await press('OK');
  await sees(/^\d{6}$/);
  await act(() => app.dispatch(unauthorizedAction()));
  expect(screen.queryByText(/^\d{6}$/)).toBeNull();
});

test('later means later, unless someone asks for it', async () => {
  await signIn();
  await offer();
  await press('Close');
  await sees('You can still move your data later:');
  await press('OK');
  await offer();
  expect(isAsked()).toBe(false);
  expect(await accountMigrationIsShowOnHelperPage()).toBe(true);
  await offer(true);
  expect(isAsked()).toBe(true);
});

test.each<[string, typeof googleAuthAction, ProductId]>([
  ['a sign-in with Google', googleAuthAction, 'halvo'],
  ['a watch that had no older app', facebookAuthAction, 'corvik3'],
])('%s is not asked', async (_, by, type) => {
  await signIn(by, type);
  await offer(true);
  expect(isAsked()).toBe(false);
  expect(await accountMigrationGetMigrationInfo()).toEqual({
    isFacebook: by === facebookAuthAction,
    isHadMigrated: false,
    isUserRejected: false,
  });
  expect(app.getState().account.account_id).toBe(lea.id);
});
