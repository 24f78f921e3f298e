/*
 * Plays the earbuds' update through the started app against a simulated phone, its devices and a
 * service. The tests press their way through the pages, hold single answers back to force a
 * certain order of events, and then check the screen, the store and the devices. swipeBack and
 * restart stand for ways of leaving that no button offers.
 */
import { Blob } from 'node:buffer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { NavigationHelper, type RouteEntry } from '@/app/navigation/NavigationHelper';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { found, named, press, settled, tap } from '@/root/testing/fingers';
import { endApp } from '@/root/testing/phones';
import { startApp } from '@/root/testing/startApp';
import { holdAnswer } from '../../../../sim/testing/atRest';
import { thePhone } from '../../../../sim/testing/phone';
import { enterScene } from '../../../../sim/testing/scene';
import { serviceOfTheFile } from '../../../../sim/testing/service';

// The page's own one can't be read as bytes here.
vi.stubGlobal('Blob', Blob);
/**
 * One service serves the whole file, whereas the scene is entered anew in each test.
 */
const service = await serviceOfTheFile();
// The link lives outside the rendered app, so it is ended here before the next test.
afterEach(async () => void (await ble.unPair('the test is over')));

const LEFT = 'Oryne_1BLEL_5C12';
const linked = { name: LEFT, isConnect: true };

test('an earbud that was chosen, and left while it was being linked, can be chosen again', async () => {
  enterScene(service, 'earbuds', { os: 'ios' });
  await startApp('Check for updates');
  await press('Check for updates', 'OK', 'Next', LEFT);
  // Pages lower in the stack may still be in the document with the same labels, so the last match
  // is taken.
  const now = (name: string) =>
    act(async () => void fireEvent.click(screen.getAllByLabelText(name).at(-1) as HTMLElement));
  // The search that begins as the list shows again finds the earbud linked.
  const [link, search] = [holdAnswer(), holdAnswer()];
  // Lets the first search through and holds only one that starts after the return to the list.
  let isBack = false;
  const { port } = thePhone();
  const answer = port.call;
  // Wraps the phone's port: held calls wait for their release, then get the usual answer.
  port.call = async (module, operation, args) => {
    if (operation === 'connect') await link.until();
    if (operation === 'scan' && args === '[true]' && isBack) await search.until();
    return answer(module, operation, args);
  };
  await now('OK');
  await act(() => link.reached);
  // Set before Close is pressed, since the list begins its search as soon as it is in front again.
  isBack = true;
  await now('Close');
  link.release();
  // The link must be complete before the search may answer; released the other way round, the
  // search could end with the earbud not yet linked.
  await waitFor(() => expect(stateStore.getState().local.device).toMatchObject(linked));
  search.release();
  await settled();
  expect(named(LEFT)).toBeTruthy();
});

test('a check that ends under an invitation goes on once that is closed', async () => {
  enterScene(service, 'earbuds', { os: 'ios' });
  await startApp('Check for updates');
  await press('Check for updates', 'OK', 'Next', LEFT);
  // Keeps the firmware check open until the invitation covers the page. The answer then arrives
  // while the page is out of focus, and the page may go on only after the swipe.
  const offer = service.hold('/firmware');
  await tap('OK');
  await offer.reached;
  act(() => thePhone().emit('App', 'link', 'rudiredadirerizevo://invitation?code=A1'));
  await found('You are invited to join Tarvel');
  offer.release();
  await settled();
  await swipeBack();
  await found('Connect the right earbud to your phone');
});

test('after the left earbud only right ones of its product are found, though others are nearer', async () => {
  const { devices } = enterScene(service, 'earbuds', { os: 'ios' });
  await startApp('Check for updates');
  await press('Check for updates', 'OK', 'Next', 'Oryne_2BLEL_7E21', 'OK');
  await found('Connect the right earbud to your phone');
  // No name is pressed for the right earbud, so this takes the first one found, which has to be of
  // the left one's product.
  await press('Next', 'OK');
  await found("You're all set!");
  // Judged by what the devices received, not by what the screen says.
  const taking = devices.all.filter((device) => device.got('fota').length > 0);
  expect(taking.map(({ name }) => name)).toEqual(['Oryne_2BLEL_7E21', 'Oryne_2BLER_7E22']);
});

/** An iPhone's swipe from the edge, which takes the page off that is in front. */
async function swipeBack(): Promise<void> {
  // Rebuilds the stack without its last route: from three routes the first two stay, with index 1.
  const { navigator } = NavigationHelper.find('OryneOTAMain') ?? {};
  const routes = (navigator?.getRootState()?.routes ?? []).slice(0, -1) as RouteEntry[];
  await act(async () => navigator?.resetRoot({ index: routes.length - 1, routes }));
  await settled();
}

const restart = async () => {
  await endApp();
  await startApp('Check for updates');
};

// A row holds the end of the test's name, the presses that follow Next, and the steps that leave
// the update.
test.each<[string, string[], (() => Promise<void>)[]]>([
  ['earbuds were looked for', [], [swipeBack, swipeBack]],
  ['one was linked', [LEFT, 'OK'], [swipeBack, swipeBack, swipeBack, swipeBack]],
  ['one was too weak for its update', [LEFT, 'OK'], [() => press('OK')]],
  ['one was linked, and the app ended', [LEFT, 'OK'], [restart]],
])('the watch in use is linked again when %s', async (_, presses, leave) => {
  const { devices } = enterScene(service, 'several devices', { os: 'ios' });
  // Set for all rows, though it is the third that needs the weak battery.
  devices.get(LEFT).change({ battery: 10 });
  await startApp();
  await press('Connected devices');
  // The hidden option also finds rows that are kept out of the accessibility tree.
  const rows = screen.getAllByRole('radio', { hidden: true });
  await press(rows.find(({ textContent }) => textContent === 'Earphones') as HTMLElement);
  await press('Check for updates', 'OK', 'Next', ...presses);
  for (const step of leave) await step();
  // Linking again goes on after the last step has returned, hence the wait; then the phone's side
  // and the store must agree on the device.
  await waitFor(() => expect(ble.isConnected()).toBe(true));
  expect(devices.linked?.name).toBe('Halvo 1264');
  expect(stateStore.getState().local.device).toMatchObject({ name: 'Halvo 1264', isConnect: true });
});
