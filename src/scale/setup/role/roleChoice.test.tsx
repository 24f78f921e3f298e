/*
 * Runs the choice of a role in the whole app against a simulated service, and checks when an alias
 * is asked for. A scene sets the starting state, the app starts, and presses lead to the choice.
 * Each test holds one answer of the service back, looks at what the app does meanwhile, and lets
 * the answer through with `release`.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { navigateAction } from '@/app/navigation/navigationActions';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import { i18n } from '@/i18n/i18n';
import { found, named, press, settled, tap } from '@/root/testing/fingers';
import { startApp } from '@/root/testing/startApp';
import { enterScene } from '../../../../sim/testing/scene';
import { serviceOfTheFile } from '../../../../sim/testing/service';

const service = await serviceOfTheFile();

/**
 * With several matches the last in document order is taken.
 */
const type = async (field: RegExp, value: string) =>
  fireEvent.change(screen.getAllByPlaceholderText(field).at(-1)!, { target: { value } });

test('the back key ends the choice of a role, however late the service takes the alias', async () => {
  enterScene(service, 'no scale yet');
  await startApp();
  await press('SETTINGS', 'DEVICE MANAGEMENT', 'Tarvel', 'INSTALL A NEW DEVICE', 'Tarvel');
  await press(i18n.t('setupRoleHint1'));
  fireEvent.change(await found('Pseudonym'), { target: { value: 'MIRA' } });
  const late = service.hold('/pseudonym');
  await tap('Confirm');
  // The back key must fall between the request and its answer. Without this wait it could be
  // pressed before the alias was sent at all.
  await late.reached;
  fireEvent.keyDown(document, { key: 'Escape' });
  late.release();
  await settled();
  // The alias is kept all the same: only the step to the next page is dropped.
  expect(stateStore.getState().iot.tarvel.extraProfile.pseudonym).toBe('MIRA');
  expect(named('Quick setup')).toBeUndefined();
});

test('an alias that the service knows is not asked for, however late it comes', async () => {
  enterScene(service, 'scale');
  await startApp();
  const late = service.hold('/profile');
  // The store loses the alias while the service still has one, so the page can learn of it only
  // from the held `/profile`.
  act(() => {
    stateStore.dispatch(AppActions.tarvelExtraProfile({ pseudonym: '' }));
    stateStore.dispatch(navigateAction('SetupByRole'));
  });
  await tap(i18n.t('setupRoleHint1'));
  await late.reached;
  expect(named('Pseudonym')).toBeUndefined();
  late.release();
  await found('Quick setup');
});

test('whoever has just signed up is asked for nothing again, on a slow network neither', async () => {
  enterScene(service, 'first start');
  await startApp('SIGN UP WITH YOUR EMAIL');
  await press(screen.getByRole('checkbox'));
  await press('SIGN UP WITH YOUR EMAIL', 'Smart devices', 'OK');
  await type(/^First name/, 'Sam');
  await type(/^Last name/, 'Keller');
  await type(/^Alias/, 'SAM');
  await press('OK', 'Next', 'Next', 'OK', 'OK', 'OK');
  await type(/^Email/, 'sam@example.com');
  await type(/^Password/, 'secret1');
  await press('OK');
  // From here on `/profile` gets no answer. 'Quick setup' is found before the release, which shows
  // that the page went on without it.
  const late = service.hold('/profile');
  await press('SKIP', i18n.t('setupRoleHint1'));
  await found('Quick setup');
  late.release();
});
