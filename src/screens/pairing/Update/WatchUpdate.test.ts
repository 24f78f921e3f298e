import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { FotaEventType } from '@/app/config/watchAnswers';
import { AppActions } from '@/app/store/actions/AppActions';
import { ble } from '@/device/ble';
import { needs } from '@/device/needs';
import { connected } from '@/device/testing/connected';
import type { HostOS } from '@/platform/phonePort';
import { forDevice } from '@/services/firmware/forDevice';
import { asLink, checksum, compressed } from '@/services/firmware/testing/smallPackage';
import { UPDATE_STATE } from '@/services/firmware/updateState';
import type { Device } from '../../../../sim/devices/Device';
import { atRest } from '../../../../sim/testing/atRest';
import { newPhone, thePhone } from '../../../../sim/testing/phone';
import { WatchUpdate } from './WatchUpdate';

const { IDLE, DOWNLOADING, UPDATING, SUCCESS, FAILED } = UPDATE_STATE;
const offer = {
  globalUrl: asLink(compressed),
  firmwares: [
    {
      item: 'MTK',
      product: 'Corvik3',
      version: '2.4.17',
      url: 'https://files.example/MTK.bin',
      md5: checksum,
      versionTxt: '2.4.17',
    },
  ],
};

beforeEach(() => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  Object.assign(needs, forDevice);
});
afterEach(async () => {
  vi.useRealTimers();
  await ble.unPair('the test is over');
});

/** A watch that is offered the firmware, and an update of it that is about to begin. */
async function prepared({
  name = 'Corvik3 D2F5',
  type = 'corvik3',
  battery = 80,
  os = 'android' as HostOS,
  fota = offer as typeof offer | null,
} = {}) {
  newPhone({ os });
  const watch = thePhone().devices.get(name);
  watch.memory.battery = battery;
  const store = await connected(watch);
  store.dispatch(AppActions.device.update({ fota: fota ?? undefined }));
  const afterUpdate = vi.fn();
  const update = new WatchUpdate(type, afterUpdate, () => {});
  const states: UPDATE_STATE[] = [];
  update.watch(() => {
    const { updateState } = update.shown();
    if (states.at(-1) !== updateState) states.push(updateState);
  });
  return { watch, store, update, afterUpdate, states };
}

const staysLit = () =>
  thePhone().module<{ staysLit: () => boolean }>('ScreenIdleModule').staysLit();
const pass = (seconds: number) => vi.advanceTimersByTimeAsync(1000 * seconds);
/** Lets time pass until then. Files are fetched and unpacked in a time of their own. */
async function until(isSo: () => boolean): Promise<void> {
  while (!isSo()) {
    await atRest();
    await pass(0.1);
  }
}
/** Has the update begin, and go as far as the hand-over. */
async function begun(update: WatchUpdate): Promise<unknown> {
  const answers: unknown[] = [];
  void update.begin().then((answer) => answers.push(answer));
  await until(() => answers.length > 0);
  return answers[0];
}
const reaches = (states: UPDATE_STATE[], state: UPDATE_STATE) =>
  until(() => states.at(-1) === state);

it.each([
  ['corvik3', 'Corvik3 D2F5', 30, undefined],
  ['corvik3', 'Corvik3 D2F5', 29, 'battery low'],
  ['halvo', 'Halvo 3F2A', 50, undefined],
  ['halvo', 'Halvo 3F2A', 49, 'battery low'],
  ['halvo', 'Halvo 3F2A', 0, 'no reading'],
])('a %s begins with enough battery: %s at %i percent', async (type, name, battery, obstacle) => {
  const { update, afterUpdate, states } = await prepared({ type, name, battery });
  expect(await begun(update)).toBe(obstacle);
  expect(states.includes(DOWNLOADING)).toBe(!obstacle);
  if (obstacle) expect(afterUpdate.mock.calls).toEqual([[undefined]]);
});

it('does not wait for ever to hear of the battery', async () => {
  const { watch, update, afterUpdate } = await prepared();
  watch.nextCall('never answers', 'getBattery');
  expect(await begun(update)).toBe('no reading');
  expect(afterUpdate.mock.calls).toEqual([[undefined]]);
});

it('installs the package, tells the watch of it, and withdraws the offer', async () => {
  const { watch, store, update, afterUpdate, states } = await prepared({ os: 'ios' });
  void update.begin();
  await reaches(states, DOWNLOADING);
  expect(staysLit()).toBe(true);
  await reaches(states, SUCCESS);
  expect(states).toEqual([DOWNLOADING, UPDATING, SUCCESS]);
  expect(staysLit()).toBe(false);
  expect(afterUpdate.mock.calls).toEqual([[true]]);
  expect(store.getState().local.device.fota).toBeUndefined();

  const [path, info] = watch.got('fota')[0] ?? [];
  expect(thePhone().disk.files.has(String(path))).toBe(true);
  const told = { name: 'MTK', productName: 'Corvik3', fileName: 'MTK.bin', versionTxt: '2.4' };
  expect(JSON.parse(String(info)).firmwares).toMatchObject([{ ...offer.firmwares[0], ...told }]);

  thePhone().devices.link.setBluetooth(false);
  expect(update.shown().updateState).toBe(SUCCESS);
});

describe('an update fails', () => {
  const broken = { ...offer, globalUrl: asLink(btoa('not found')) };
  it.each<[string, typeof offer | null, (watch: Device, states: UPDATE_STATE[]) => unknown]>([
    ['without an offer', null, () => {}],
    ['with a package that is not whole', broken, () => {}],
    [
      'when Bluetooth goes off during the download',
      offer,
      () => thePhone().devices.link.setBluetooth(false),
    ],
    [
      'when the watch is gone at the hand-over',
      offer,
      async (watch, states) => {
        await reaches(states, UPDATING);
        watch.behave({ inRange: false });
      },
    ],
  ])('%s, and the watch is given nothing', async (_, fota, mishap) => {
    const { watch, update, afterUpdate, states } = await prepared({ fota, os: 'ios' });
    const end = begun(update);
    await until(() => states.length > 0);
    await mishap(watch, states);
    await end;
    expect(states.at(-1)).toBe(FAILED);
    expect(afterUpdate.mock.calls).toEqual([[undefined]]);
    expect(watch.got('fota')).toEqual([]);
    expect(staysLit()).toBe(false);
  });

  it('with a page that says there is no package, though it holds one', async () => {
    const { watch, update, states } = await prepared();
    const whole = await (await fetch(offer.globalUrl)).arrayBuffer();
    vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(whole, { status: 404 }));
    await begun(update);
    expect(states.at(-1)).toBe(FAILED);
    expect(watch.got('fota')).toEqual([]);
  });

  it('by the word of the watch, and can be begun again', async () => {
    const { watch, store, update, afterUpdate, states } = await prepared();
    watch.behave({ transferCode: 7 });
    await begun(update);
    await reaches(states, FAILED);
    expect(afterUpdate.mock.calls).toEqual([[false]]);
    expect(store.getState().local.device.fota).toEqual(offer);
  });

  it('when the watch refuses the package', async () => {
    const { watch, update, afterUpdate, states } = await prepared();
    watch.nextCall('fails', 'fota');
    await begun(update);
    await reaches(states, FAILED);
    expect(afterUpdate.mock.calls).toEqual([[false]]);
  });

  /** The watch has the package, and takes hours. */
  async function beginSlowly(update: WatchUpdate, states: UPDATE_STATE[]): Promise<void> {
    void update.begin();
    await reaches(states, UPDATING);
    thePhone().devices.pace = 1000;
    await pass(3);
  }

  it.each([
    ['is there', 100, 0, UPDATING, false],
    ['is there for long', 300, 0, UPDATING, true],
    ['just left', 3, 100, UPDATING, false],
    ['left two minutes ago', 3, 130, FAILED, false],
    ['leaves after a long silence', 300, 10, FAILED, true],
  ])('not by silence, unless the watch is gone: it %s', async (_, there, away, state, isSilent) => {
    const { watch, update, states } = await prepared();
    await beginSlowly(update, states);
    await pass(there);
    thePhone().devices.pace = 0.001;
    if (away > 0) watch.behave({ inRange: false });
    await pass(away);
    expect(states.at(-1)).toBe(state);
    // The page can then be left.
    expect(update.shown().isSilent).toBe(isSilent);
  });

  it('until the watch says otherwise', async () => {
    const { update, afterUpdate, states } = await prepared();
    await beginSlowly(update, states);
    thePhone().devices.pace = 0.001;
    thePhone().devices.link.setBluetooth(false);
    expect(states.at(-1)).toBe(FAILED);
    const event = { code: 0 };
    thePhone().emit('FotaProtocolModule', 'FotaEvent', { type: FotaEventType.RESULT, event });
    expect(states.at(-1)).toBe(SUCCESS);
    expect(afterUpdate.mock.calls).toEqual([[undefined]]);
  });
});

it('a page that is left hands nothing over, and says so', async () => {
  const { watch, update, afterUpdate, states } = await prepared({ os: 'ios' });
  expect(update.shown().updateState).toBe(IDLE);
  const end = begun(update);
  await reaches(states, DOWNLOADING);
  update.leave();
  await end;
  expect(watch.got('fota')).toEqual([]);
  expect(afterUpdate.mock.calls).toEqual([[undefined]]);
  expect(staysLit()).toBe(false);
});
