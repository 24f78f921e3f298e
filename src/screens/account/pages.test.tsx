import { createStackNavigator } from '@react-navigation/stack';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { AppConstants } from '@/app/config/AppConstants';
import { AppActions } from '@/app/store/actions/AppActions';
import { prepareTexts } from '@/i18n/i18n';
import { emailAuthAction } from '@/services/account/signIn/emailAuthAction';
import { cacheProfileAction } from '@/services/account/profile/profileActions';
import { unauthorizedAction } from '@/services/account/signOut';
import { appWithoutScreens } from '@/services/account/testing/appWithoutScreens';
import { AlertProvider } from '@/ui/alerts/AlertProvider';
import { OverlayHost } from '@/ui/overlays/OverlayHost';
import { noel, robin } from '../../../sim/scenes/parts/people';
import { newPhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { ChangePasswordSuccess } from './prompts/ChangePasswordSuccess/ChangePasswordSuccess';
import { CommonAlertPage } from './prompts/CommonAlertPage/CommonAlertPage';
import { Distance } from './goals/Distance/Distance';
import { Forgot } from './signIn/Forgot/Forgot';
import { Login } from './signIn/Login/Login';
import { RegProgressBar } from './RegProgressBar';
import { Birth } from './profile/Birth/Birth';
import { TermsAgreement } from './signIn/Register/TermsAgreement';
import { Weight } from './profile/Weight/Weight';

const service = await serviceOfTheFile();
let app: ReturnType<typeof appWithoutScreens>;

beforeEach(() => {
  service.reset();
  newPhone({}, service.address);
  app = appWithoutScreens();
  return () => app.end();
});

const Stack = createStackNavigator();
const Before = () => 'The page before';

/** Shows a page as the second one of a stack. */
function show(Page: ComponentType, params?: object) {
  const routes = [{ name: 'Before' }, { name: 'Page', params }];
  render(
    <Provider store={app as never}>
      <NavigationContainer initialState={{ routes, index: 1 }}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="Before" component={Before} />
          <Stack.Screen name="Page" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

const press = (name: string) =>
  act(async () => void fireEvent.click(screen.getByRole('button', { name })));
const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
const says = (text: string) => vi.waitFor(() => expect(app.said).toEqual([text]));
const isClosed = () => vi.waitFor(() => expect(screen.queryByRole('button')).toBeNull());

test.each<[string, number | 'none' | undefined, string]>([
  ['  robin@example.com ', undefined, 'We have sent you an email to reset your password'],
  ['nobody@example.com', undefined, 'Unknown user nobody@example.com'],
  ['robin@example.com', 'none', 'Network is unavailable, please try again later'],
  ['robin@example.com', 503, 'Network is unavailable, please try again later'],
  ['robin@example', undefined, 'Please enter a valid email address'],
  [' ', undefined, 'Please enter your email address'],
])('a forgotten password of "%s", with the answer %s: %s', async (email, answer, text) => {
  if (answer) service.faults.push({ path: 'password-reset', answer });
  show(Forgot);
  type('Email', email);
  await press('OK');
  await says(text);
});

test.each([
  ['en-GB', 'terms of service', 'privacy policy', 'eu/en'],
  ['fr-FR', 'conditions d’utilisation', 'politique de confidentialité', 'fr/fr'],
  ['ja-JP', '利用規約', 'プライバシーポリシー', 'eu/en'],
])(
  'in %s the terms are two links, and the words beside them agree',
  async (locale, ...expected) => {
    const [terms, policy, site] = expected;
    const browse = vi.fn<(address: string) => void>();
    newPhone({ locales: [locale] })
      .module<{ browseWith: (browser: typeof browse) => void }>('Links')
      .browseWith(browse);
    await prepareTexts();
    onTestFinished(() => {
      newPhone();
      return prepareTexts();
    });
    const onCheck = vi.fn();
    render(<TermsAgreement checked={false} onCheck={onCheck} />);

    const links = screen.getAllByRole('link');
    expect(links.map((link) => link.textContent)).toEqual([terms, policy]);
    links.forEach((link) => fireEvent.click(link));
    const pages = browse.mock.calls.map(([address]) => address.split('/').slice(-3).join('/'));
    expect(pages).toEqual([`${site}/general-terms`, `${site}/privacy-policy`]);
    expect(onCheck).not.toHaveBeenCalled();
    fireEvent.click(links[0]!.parentElement!);
    expect(onCheck).toHaveBeenCalledOnce();
  },
);

test('nine quick taps on the sign of the sign-in page change the servers, and nine more change back', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  show(Login);
  const tap = (times: number) => {
    for (let tapped = 0; tapped < times; tapped += 1) fireEvent.click(screen.getByTestId('sign'));
  };
  tap(5);
  vi.setSystemTime(Date.now() + 5001);
  tap(8);
  expect(app.getState().local.env).toBe(true);
  tap(1);
  expect(app.getState().local.env).toBe(false);
  tap(9);
  expect(app.getState().local.env).toBe(true);
  vi.useRealTimers();
  expect(app.said.map((text) => text.split(' ')[3])).toEqual(['development', 'production']);
});

/** Turns a wheel by a row. */
const turn = (name: string | RegExp) =>
  act(async () => void fireEvent.keyDown(screen.getByLabelText(name), { key: 'ArrowDown' }));

test('the unit of the distance goal is that of height and weight too', async () => {
  show(Distance, { goalsFlag: true });
  await turn('Units');
  await press('OK');
  expect(app.getState().local.goals.distance).toBe('5');
  const { profile, unit } = app.getState().cache;
  expect(profile).toMatchObject({
    height: 67,
    heightUnit: 'IMPERIAL',
    weight: 143,
    weightUnit: unit,
  });
  await isClosed();
});

test('a weight beyond the wheel of the other unit stays what it is', async () => {
  app.dispatch(AppActions.cacheProfile({ weight: 200 }));
  show(Weight, { goalsFlag: true });
  await turn('Units');
  await press('OK');
  expect(app.getState().cache.profile.weight).toBe(441);
});

test('a sign-up by a sign-in service that ends before its goals keeps what was entered', async () => {
  await app.dispatch(emailAuthAction(noel.email, noel.password));
  const imperial = {
    height: 67,
    heightUnit: 'IMPERIAL',
    weight: 143,
    weightUnit: 'IMPERIAL',
  } as const;
  app.dispatch(cacheProfileAction({ firstName: 'Noel', ...imperial }));
  app.dispatch(AppActions.cacheUnit('IMPERIAL'));
  show(Birth);
  await press('OK');
  await app.dispatch(unauthorizedAction());
  await app.dispatch(emailAuthAction(noel.email, noel.password));
  const { profile, unit } = app.getState().local;
  expect([profile, unit]).toEqual([expect.objectContaining(imperial), 'IMPERIAL']);
  expect(service.production.people.get(noel.id)?.profile).toMatchObject({ firstname: 'Noel' });
});

test('what was confirmed and fails says why, and the page is gone', async () => {
  const onDelete = vi.fn(async () => 'Delete account failed');
  const icons = { alertImage: 'warning', leftIcon: 'confirm', rightIcon: 'close' };
  show(CommonAlertPage, { alertTitle: 'All your data will be lost', onDelete, ...icons });
  await press('OK');
  await says('Delete account failed');
  await isClosed();
});

test.each([
  [
    'the back key closes its card',
    () => act(async () => void fireEvent.keyDown(document, { key: 'Escape' })),
    0,
  ],
  // The service ended the session with the old password: the card says why.
  ['the service did so before', () => act(() => app.dispatch(unauthorizedAction())), 1],
])('a changed password signs out, also when %s', async (_, end, cards) => {
  await app.dispatch(emailAuthAction(robin.email, robin.password));
  Object.assign(AppConstants.control, app);
  show(() => (
    <OverlayHost>
      <AlertProvider>
        <ChangePasswordSuccess />
      </AlertProvider>
    </OverlayHost>
  ));
  await screen.findByRole('alertdialog');
  await end();
  expect(app.getState().account.status).toBe('Unauthorized');
  await waitFor(() => expect(screen.queryAllByRole('alertdialog')).toHaveLength(cards));
});

test.each([
  [9, ['full', 6.5, 0, 0, 0]],
  [20, ['full', 'full', 'full', 'full', 0]],
  [-3, [0, 0, 0, 0, 0]],
])('progress %i fills the stages one after the other', (current, rings) => {
  render(<RegProgressBar current={current} />);
  const drawn = screen.getAllByTestId('stage').map((stage) => {
    const { borderTopWidth, backgroundColor } = getComputedStyle(stage);
    const width = parseFloat(borderTopWidth);
    return /rgba\(0, 0, 0, 0\)|^$/.test(backgroundColor) ? (width > 1 ? width : 0) : 'full';
  });
  expect(drawn).toEqual(rings);
});
