import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppStorage } from '@/app/store/AppStorage';
import { stateStore } from '@/app/store/stateStore';
import { emailAuthAction } from '@/services/account/signIn/emailAuthAction';
import { unauthorizedAction } from '@/services/account/signOut';
import { appWithoutScreens } from '@/services/account/testing/appWithoutScreens';
import { OverlayHost } from '@/ui';
import { noel, robin, type Person } from '../../../../sim/scenes/parts/people';
import { atRest } from '../../../../sim/testing/atRest';
import { newPhone, thePhone } from '../../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../../sim/testing/service';
import { promptUserAction } from '../promptUserAction';
import { AppRating } from './AppRating';

const service = await serviceOfTheFile();
let app: ReturnType<typeof appWithoutScreens>;

beforeEach(() => {
  service.reset();
  newPhone({}, service.address);
  app = appWithoutScreens();
  stateStore.register(app);
  app.dispatch(AppActions.deviceCategory('WATCH'));
  return () => app.end();
});

const comeToFront = () => app.dispatch(promptUserAction());

async function signIn({ email, password }: Person) {
  await app.dispatch(emailAuthAction(email, password));
  await comeToFront();
}

const dialogs = () => thePhone().dialogs.open;
const dialog = () => vi.waitFor(() => dialogs()[0] ?? Promise.reject(new Error('no dialog')));

/** Presses a button of each dialog that comes; answers what the dialogs said. */
async function answer(...buttons: string[]): Promise<string[]> {
  const said = [];
  for (const button of buttons) {
    const open = await dialog();
    said.push(open.message);
    await act(async () => open.press(button));
  }
  return said;
}

const nothingIsAsked = async () => {
  await atRest();
  expect(dialogs()).toEqual([]);
};

test('who got no mail to confirm the address can have it sent again', async () => {
  await signIn(noel);
  expect(await answer('No', 'No', 'Send the email', 'OK')).toEqual([
    'Your address is not confirmed yet. Shall we send a confirmation email to noel@example.com?',
    'Do you want to change your email address?',
    'Please confirm your email address. How do you want to continue?',
    'We just sent an email to noel@example.com . Please confirm your account from the email.',
  ]);
});

test('the service is asked once a day whether the address is confirmed', async () => {
  const checks = () => service.journal.filter(({ path }) => path.endsWith('/confirmed')).length;
  await signIn(robin);
  await vi.waitFor(async () =>
    expect((await AppStorage.getStorage())?.lastCheckEmailTime).toBeDefined(),
  );
  await comeToFront();
  await nothingIsAsked();
  expect(checks()).toBe(1);
  await AppStorage.setStorage({ lastCheckEmailTime: Date.now() - 86_400_000 });
  await comeToFront();
  await vi.waitFor(() => expect(checks()).toBe(2));
});

test('another address is asked for until one is free, and is then the account’s', async () => {
  render(<OverlayHost>{null}</OverlayHost>);
  const enter = async (email: string) => {
    const field = await screen.findByLabelText('Enter your new email address');
    fireEvent.change(field, { target: { value: email } });
    await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'OK' })));
  };
  await signIn(noel);
  await answer('No', 'Yes');
  await enter('noel@example');
  expect(app.said).toEqual(['Please enter a valid email address']);
  await enter(robin.email);
  expect(await answer('OK')).toEqual(['This email address is already used by another account']);
  await enter('noel@example.org');
  expect(await answer('OK')).toEqual([
    'We just sent an email to noel@example.org . Please confirm your account from the email.',
  ]);
  expect(app.getState().account.email).toBe('noel@example.org');
  expect((await AppStorage.getStorage())?.email).toBe('noel@example.org');
});

test('questions to one person end with their session', async () => {
  await signIn(noel);
  const open = await dialog();
  await app.dispatch(unauthorizedAction());
  open.press('Yes');
  await nothingIsAsked();
  expect(service.journal.some(({ path }) => path.includes('confirmation-request'))).toBe(false);
  await AppStorage.setStorage({ lastCheckEmailTime: 0 });
  await signIn(noel);
  await answer('Yes', 'OK');
});

test('an address that was being entered at a sign-out keeps nobody else from being asked', async () => {
  render(<OverlayHost>{null}</OverlayHost>);
  await signIn(noel);
  await answer('No', 'Yes');
  await screen.findByLabelText('Enter your new email address');
  await act(() => app.dispatch(unauthorizedAction()));
  expect(screen.queryByRole('alertdialog')).toBeNull();
  service.production.people.set(robin.id, { ...robin, isConfirmed: false });
  await signIn(robin);
  await answer('Yes', 'OK');
});

test.each([
  ['/confirmed', []],
  ['confirmation-request', ['Yes']],
])('a late answer of %s is not shown to the next person', async (path, buttons) => {
  const late = service.hold(path);
  await signIn(noel);
  await answer(...buttons);
  await late.reached;
  await app.dispatch(unauthorizedAction());
  await app.dispatch(emailAuthAction(robin.email, robin.password));
  late.release();
  await nothingIsAsked();
  expect((await AppStorage.getStorage())?.lastCheckEmailTime).toBeUndefined();
});

test('a rating is asked for once, two days after the first check', async () => {
  const check = async (daysLater: number) => {
    vi.setSystemTime(Date.now() + daysLater * 86_400_000);
    await Promise.all([AppRating(), AppRating()]);
  };
  const browse = vi.fn();
  thePhone().module<{ browseWith: (open: typeof browse) => void }>('Links').browseWith(browse);
  vi.useFakeTimers({ toFake: ['Date'] });
  try {
    await check(0);
    await check(1.9);
    expect(dialogs()).toEqual([]);
    const asked = check(0.2);
    expect(await answer('NO', 'YES')).toEqual([
      'Do you enjoy Quillmor app?',
      'Would you like to give us feedback?',
    ]);
    await asked;
    expect(browse).toHaveBeenCalledWith(expect.stringMatching(/\/hc\/en-us\/requests\/new$/));
    await check(30);
    expect(dialogs()).toEqual([]);
  } finally {
    vi.useRealTimers();
  }
});
