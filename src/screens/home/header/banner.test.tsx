/*
 * Checks which firmware offers the banner shows and where agreeing to one leads. Each test fills a
 * real store with a connected device and its offer, renders the banner with the hosts for alerts
 * and overlays, and presses through the questions. Navigation is replaced by a recorder, so the
 * pages that would open can be read from a list.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, expect, test, vi } from 'vitest';
import type { ProductId } from '@/app/config/productIds';
import { BleState } from '@/app/config/watchLink';
import { NavigationHelper } from '@/app/navigation/NavigationHelper';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { setBleState } from '@/device/linkState';
import type { HostOS } from '@/platform/phonePort';
import { AlertProvider, OverlayHost } from '@/ui';
import { newPhone, thePhone } from '../../../../sim/testing/phone';
import { FirmwareBanner } from './FirmwareBanner';

// The link state is kept outside the store, so a new store alone would not reset it.
afterEach(() => setBleState(BleState.DISCONNECT));

const globalUrl = 'https://files.example/package.zip';

interface Worn {
  type: ProductId;
  name: string;
  /** The product that the firmware is for. */
  product: string;
  versionTxt: string;
  /**
   * The version that is installed now; left out, it is stored as an empty text.
   */
  firmware?: string;
}

/** Shows the banner beside a connected device that is offered firmware; answers the pages that open. */
function show({ type, name, product, versionTxt, firmware }: Worn, os: HostOS = 'android') {
  // On Android an update begins only with the location permission, so it is granted beforehand.
  newPhone({ os }).permissions.set('Location', 'granted');
  setBleState(BleState.CONNECTED);
  const { store } = createAppStore();
  // Of this entry the banner reads just the product, which it compares with the device's name.
  const entry = { item: '', product, version: '', url: '', md5: '', versionTxt: '' };
  const fota = { globalUrl, firmwares: [entry] };
  store.dispatch(AppActions.device.fill({ type, name, isConnect: true, fota, versionTxt }));
  store.dispatch(AppActions.firmwareInformation(firmware ?? ''));
  // Filled by the navigator below with the last route of each reset, which is the page on top. The
  // tests hold this same array, so later entries show up in it.
  const opened: string[] = [];
  NavigationHelper.registerStackNavigator(
    'App',
    { Update: 1, OryneOTAPutOutDevice: 1 },
    {
      getRootState: () => undefined,
      resetRoot: ({ routes }) => void opened.push(routes.at(-1)?.name ?? ''),
    },
  );
  render(
    <Provider store={store}>
      <OverlayHost>
        <AlertProvider>
          <FirmwareBanner isForEarBuds={type === 'oryne'} />
        </AlertProvider>
      </OverlayHost>
    </Provider>,
  );
  return opened;
}

/**
 * The asynchronous act lets updates that follow a press settle before the test goes on.
 */
const press = (text: string) => act(async () => void fireEvent.click(screen.getByText(text)));
const confirm = () => act(async () => void fireEvent.click(screen.getByLabelText('OK')));

const halvo: Worn = {
  type: 'halvo',
  name: 'Halvo 3F2A',
  product: 'Halvo',
  versionTxt: 'version 1.9(12)',
};
const earbuds: Worn = { type: 'oryne', name: 'Oryne_2209', product: 'Oryne', versionTxt: '1' };

// The product need not stand in the name letter by letter: "CK3Lite 1E9A" is matched with
// Corvik3Lite. A name that shows another product than the offer gets no banner, hence undefined in
// the last case.
test.each<[string, Partial<Worn>, string | undefined]>([
  ['Halvo 3F2A', {}, 'Halvo version 1.9(12)'],
  ['CK3Lite 1E9A', { type: 'corvik3Lite', product: 'Corvik3Lite' }, 'Corvik3 Lite version 1.9(12)'],
  ['Virell+ 5150', { type: 'virellPlus', product: 'VirellPlus4100' }, 'Virell+ version 1.9(12)'],
  ['Corvik4 9B1C', { type: 'tamsaPlus', product: 'TamsaPlus' }, undefined],
])('%s with %o is offered %s', (name, worn, text) => {
  show({ ...halvo, name, ...worn });
  expect(screen.queryByText('Update available')?.nextSibling?.textContent).toBe(text);
});

test('a watch is updated when its owner agrees', async () => {
  const opened = show(halvo);
  await press('Update available');
  // Pressing the banner only asks; no page opens before the answer.
  expect(opened).toEqual([]);
  await confirm();
  // The page opens after the permission was looked up, which takes a moment.
  await vi.waitFor(() => expect(opened).toEqual(['Update']));
});

// The installed version is read out of the firmware's text: A1.7 and B4.4 become version 1.7,
// build 44. The advice on what to do before the update appears for 1.7 but not for 2.0.
test.each([
  ['A1.7R2.1B4.4', 'Installed version: 1.7 build 44', true],
  ['A2.0R2.1B5.0', 'Installed version: 2.0 build 50', false],
])('version 2.0 of a Halvo with %s is explained first', async (firmware, installed, atLength) => {
  const opened = show({ ...halvo, firmware, versionTxt: 'version 2.0(57)' });
  await press('Update available');
  expect(screen.getByText(installed)).toBeTruthy();
  expect(screen.getByText('New version: 2.0 build 57')).toBeTruthy();
  expect(screen.queryByText('Before the update:') !== null).toBe(atLength);
  await confirm();
  await vi.waitFor(() => expect(opened).toEqual(['Update']));
  // The notice is an overlay of its own and has to be closed by its confirm button.
  expect(screen.queryByText(installed)).toBeNull();
});

test("earbuds are updated by Android's own page", async () => {
  const opened = show(earbuds);
  await press('Update available');
  await confirm();
  await vi.waitFor(() => expect(thePhone().devices.link.otaPage).toBe(globalUrl));
  // The earbuds' update goes through an event, not through the navigator.
  expect(opened).toEqual([]);
});

test('on an iPhone the earbuds are looked through when their owner wants that', async () => {
  const opened = show(earbuds, 'ios');
  await press('Check for updates');
  await confirm();
  // No permission is asked on this way, so the page is there as soon as the press has settled.
  expect(opened).toEqual(['OryneOTAPutOutDevice']);
});
