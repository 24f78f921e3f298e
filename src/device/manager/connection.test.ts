import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { setupQueue } from '@/app/calls/queue';
import { DeviceType } from '@/app/config/DeviceType';
import { State } from '@/app/config/watchLink';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppStorage } from '@/app/store/AppStorage';
import { createAppStore } from '@/app/store/createAppStore';
import { cacheStart } from '@/app/store/slices/cache';
import { knownOfDevice } from '@/app/store/slices/currentDevice';
import { localStart } from '@/app/store/slices/localStart';
import type { Device } from '../../../sim/devices/Device';
import { answerFor } from '../../../sim/testing/answerFor';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { ble } from '../ble';
import type { FoundDevice, WantedDevice } from '../contract/link';

const { store } = createAppStore();
const { dispatch } = store;

let halvo: Device;
let corvik: Device;
const link = () => thePhone().devices.link;
const connect = (device: Device, more = {}) =>
  ble.connect({ device: device.paired, log: 'test', ...more });

/** The link is lost when all but the list of what the device can do was asked for. */
function leavesAtLast() {
  let asked = 0;
  answerFor('WearableModule', {
    listSupportProtocol: () => {
      asked += 1;
      if (asked === 2) link().end();
      return asked === 2 ? pass(1).then(() => []) : link().capabilities;
    },
  });
}

const pass = (ms = 200) => vi.advanceTimersByTimeAsync(ms);
const after = async <Answer>(answer: Promise<Answer>, ms?: number): Promise<Answer> => {
  await pass(ms);
  return answer;
};

/** What the app believes, in the three places where it does. */
const believed = async () => {
  const { name, isConnect } = store.getState().local.device;
  const stored = (await AppStorage.getStorage())?.device;
  return [isConnect && name, ble.isConnected(), stored ? stored.name : stored];
};

function start(os: 'android' | 'ios' = 'android') {
  const { devices } = newPhone({ os });
  halvo = devices.get(DeviceType.Halvo);
  corvik = devices.get(DeviceType.Corvik4);
  setupQueue(true, true, 0);
  ble.register(store);
}

beforeEach(() => {
  vi.useFakeTimers();
  start();
});
afterEach(async () => {
  await after(ble.unPair('the test is over'), 20_000);
  vi.useRealTimers();
});

it('connects to one device at a time, which becomes the first of the paired ones', async () => {
  dispatch(AppActions.deviceStorage.rep([halvo.paired, corvik.paired]));
  expect(await after(connect(halvo))).toMatchObject(halvo.paired);
  expect(await believed()).toEqual([halvo.name, true, halvo.name]);
  expect(await after(connect(corvik))).toMatchObject({ type: 'corvik4' });
  expect(await believed()).toEqual([corvik.name, true, corvik.name]);
  expect(halvo.isLinked).toBe(false);
  const { deviceStorage, isWatchConnected } = store.getState().local;
  expect(deviceStorage.map(({ name }) => name)).toEqual([corvik.name, halvo.name]);
  expect(isWatchConnected).toBe(true);
});

it.each<[string, () => void, () => void]>([
  ['range', () => halvo.behave({ inRange: false }), () => halvo.behave({ inRange: true })],
  ['Bluetooth', () => link().setBluetooth(false), () => link().setBluetooth(true)],
])('brings a device back that was lost with the %s', async (_, lose, find) => {
  await after(connect(halvo));
  for (let time = 0; time < 3; time += 1) {
    lose();
    await pass(60_000);
    expect(await believed()).toEqual([false, false, halvo.name]);
    expect(store.getState().local.device.name).toBe(halvo.name);
    find();
    await pass(6000);
    expect(await believed()).toEqual([halvo.name, true, halvo.name]);
  }
  await after(ble.unPair('enough', false));
  await pass(60_000);
  expect(await believed()).toEqual([false, false, halvo.name]);
});

it('knows of a device only what that one told', async () => {
  const known = () => knownOfDevice(store.getState());
  const { goals } = store.getState().local;
  await after(connect(halvo));
  const reads = [
    ...[ble.syncReminders, ble.getRemindMaxCount, ble.getNotifySetting, ble.getSupportedMode],
    ...[
      ble.getHeartRateConfig,
      ble.getInActivity,
      ble.getSupportedTarget,
      ble.getCustomWatchButtons,
    ],
  ];
  await after(Promise.all(reads.map((read) => read())));
  const { cache, local } = known();
  expect(local.reminders).toHaveLength(5);

  halvo.loseLink();
  await pass(6000);
  expect(await believed()).toEqual([halvo.name, true, halvo.name]);
  const { reminders, notification } = local;
  expect(known()).toMatchObject({ cache, local: { reminders, notification } });

  ble.setDelaySync(true);
  await after(connect(corvik));
  ble.setDelaySync(false);
  expect(known()).toEqual(knownOfDevice({ local: localStart(), cache: cacheStart() }));
  expect(store.getState().local.goals).toEqual(goals);
});

it('asks a watch anew that may have been with another phone', async () => {
  const largeText = async () => {
    await after(connect(halvo));
    await after(ble.getLargeTextConfig());
    return store.getState().cache.settings.largeText.isEnable;
  };
  expect(await largeText()).toBe(false);
  await after(ble.unPair('it is put away'));
  halvo.memory.largeText = true;
  expect(await largeText()).toBe(true);
});

it('finds a stored device once Bluetooth is switched on', async () => {
  link().setBluetooth(false);
  expect(await after(connect(halvo, { reconnect: true }))).toBe(false);
  await pass(60_000);
  link().setBluetooth(true);
  await pass();
  expect(ble.isConnected()).toBe(true);
});

it('reaches no longer for a device that is there and can not be set up', async () => {
  halvo.nextCall('fails', 'getFirmwareVersion');
  const answer = connect(halvo, { reconnect: true });
  expect(await after(answer)).toBe(false);
  expect(store.getState().local.device.reconnect).toBe(false);
  await pass(60_000);
  expect(halvo.isLinked).toBe(false);
});

it.each<[string, (watch: Device) => void, boolean]>([
  ['agrees', (watch) => watch.answerConfirm('accept'), true],
  ['refuses', (watch) => watch.answerConfirm('refuse'), false],
  ['says nothing', (watch) => watch.answerConfirm('ignore'), false],
  ['is never reached', (watch) => watch.behave({ connects: 'never' }), false],
])('a new watch is connected if its wearer agrees: one who %s', async (_, answer, isConnected) => {
  answer(halvo);
  const device = await after(connect(halvo, { confirm: true }), 45_000);
  expect(Boolean(device)).toBe(isConnected);
  expect(halvo.isLinked).toBe(isConnected);
  expect(link().state).toBe(isConnected ? State.CONNECTED : State.DISCONNECTED);
});

it.each(['listSupportProtocol', 'getState'])(
  'a device that is linked and refuses %s once can be found again',
  async (refused) => {
    // Only once it is linked is it asked what it can do, and after that whether it is still there.
    let isTaken = false;
    let isOver = false;
    const refuse = (operation: string) => {
      if (operation !== refused || !isTaken || isOver) return;
      isOver = true;
      throw new Error('Not now');
    };
    answerFor('WearableModule', {
      listSupportProtocol: () => {
        isTaken ||= halvo.isLinked;
        refuse('listSupportProtocol');
        return link().capabilities;
      },
      getState: () => {
        refuse('getState');
        return link().state;
      },
    });
    expect(await after(connect(halvo))).toBe(false);
    expect([isOver, halvo.isLinked]).toEqual([true, false]);
    expect(await after(connect(halvo))).toMatchObject({ name: halvo.name });
  },
);

describe('what comes in an awkward order', () => {
  const nothing = [false, false, ''];

  it("a device that leaves in the breath in which it came isn't connected", async () => {
    answerFor('WearableModule', {
      connect: () => {
        link().join(halvo);
        link().report(State.DISCONNECTED);
      },
    });
    expect(await after(connect(halvo))).toBe(false);
    expect(await believed()).toEqual([false, false, undefined]);
  });

  it.each<[string, boolean, () => void]>([
    ['while it is set up', false, () => halvo.nextCall('loses the link', 'getFirmwareVersion')],
    ['while it is set up', true, () => halvo.nextCall('loses the link', 'getFirmwareVersion')],
    ['at the last moment', false, leavesAtLast],
    ['at the last moment', true, leavesAtLast],
  ])('a device that leaves %s comes back if it is to be kept: %s', async (_, reconnect, leave) => {
    leave();
    expect(await after(connect(halvo, { reconnect }))).toBe(false);
    await pass(10_000);
    expect(ble.isConnected()).toBe(reconnect);
  });

  it.each([0, 5])('of two connects the second counts, %s ms after the first', async (ms) => {
    const states: State[] = [];
    answerFor('WearableModule', {
      connect: (device: WantedDevice) => {
        states.push(link().state);
        link().connect(device);
      },
    });
    halvo.behave({ connects: 'late' });
    const first = connect(halvo, { reconnect: true });
    if (ms) await pass(ms);
    const second = connect(corvik);
    expect(await after(first)).toBe(false);
    expect(await after(second)).toMatchObject({ name: corvik.name });
    await pass(60_000);
    expect(await believed()).toEqual([corvik.name, true, corvik.name]);
    expect(states.every((state) => state === State.DISCONNECTED)).toBe(true);
  });

  it('a change of mind while another model is being set leaves the link set to the wanted one', async () => {
    await after(connect(halvo));
    await after(ble.unPair('another one'));
    answerFor('WearableModule', {
      init: (model: DeviceType) => {
        const isKnown = link().setModel(model);
        return new Promise((resolve) => setTimeout(resolve, 50, isKnown));
      },
    });
    const first = connect(corvik);
    await pass(5);
    const second = connect(halvo);
    expect([await after(first), await second]).toMatchObject([false, { name: halvo.name }]);
    expect(ble.isSupportProtocol('IAnalogModeProtocol')).toBe(true);
  });

  it.each<[string, () => void]>([
    ['connecting', () => halvo.behave({ connects: 'late' })],
    ['setting up', () => halvo.nextCall('never answers', 'getFirmwareVersion')],
    [
      'scanning',
      () => {
        halvo.behave({ inRange: false });
        setTimeout(() => halvo.behave({ inRange: true }), 10);
      },
    ],
    [
      'choosing the model',
      () => answerFor('WearableModule', { init: () => new Promise(() => {}) }),
    ],
  ])('a sign-out while it is %s ends the connect for good', async (_, prepare) => {
    prepare();
    const device = { ...halvo.paired, uuid: null };
    const answer = ble.connect({ device, reconnect: true, log: 'test' });
    await pass(5);
    const left = ble.signOut();
    expect(await after(answer, 0)).toBe(false);
    expect(await after(left)).toBe(true);
    await pass(60_000);
    expect(await believed()).toEqual([false, false, undefined]);
    expect(thePhone().devices.linked).toBeUndefined();
    expect(link().isScanning).toBe(false);
  });

  it('a sign-in right after the sign-out reaches for the device, and still knows it when it is away', async () => {
    await after(connect(halvo));
    halvo.behave({ inRange: false });
    const left = ble.signOut();
    dispatch(AppActions.account({ status: 'authorized' }));
    const answer = connect(halvo, { reconnect: true });
    expect([await after(left), await after(answer)]).toEqual([true, false]);
    expect(await believed()).toEqual([false, false, halvo.name]);
    halvo.behave({ inRange: true });
    await pass(6000);
    expect(ble.isConnected()).toBe(true);
  });

  it('a link that comes up after its device was given up is ended', async () => {
    await after(connect(halvo));
    await after(ble.unPair('enough'));
    link().join(halvo);
    await pass();
    expect(await believed()).toEqual(nothing);
    expect(halvo.isLinked).toBe(false);
  });

  it('Bluetooth that goes off in the middle fails the connect', async () => {
    halvo.behave({ connects: 'late' });
    const answer = connect(halvo);
    await pass(5);
    link().setBluetooth(false);
    expect(await after(answer)).toBe(false);
    link().setBluetooth(true);
    await pass(60_000);
    expect(ble.isConnected()).toBe(false);
  });

  it('another device that the phone is linked to is not taken for the wanted one', async () => {
    link().setModel(DeviceType.Halvo);
    link().join(corvik);
    expect(await after(connect(halvo))).toMatchObject({ name: halvo.name });
    expect(thePhone().devices.linked).toBe(halvo);
  });

  it('a device that the app reaches for is reached for on, though its owner was too impatient', async () => {
    halvo.behave({ connects: 'never' });
    const first = connect(halvo, { reconnect: true });
    await pass(5);
    const second = connect(halvo);
    expect([await after(first, 60_000), await second]).toEqual([false, false]);
    halvo.behave({ connects: 'at once' });
    await pass(60_000);
    expect(await believed()).toEqual([halvo.name, true, halvo.name]);
  });

  it("a link that can't be ended stays, and the next device isn't connected", async () => {
    await after(connect(halvo));
    answerFor('WearableModule', { disconnect: () => link().report(State.CONNECTED) });
    expect(await after(connect(corvik))).toBe(false);
    expect(await believed()).toEqual([halvo.name, true, halvo.name]);
  });

  it('a device that was waited for is forgotten once another is chosen', async () => {
    halvo.behave({ inRange: false });
    expect(await after(connect(halvo, { reconnect: true }))).toBe(false);
    await after(connect(corvik));
    halvo.behave({ inRange: true });
    corvik.behave({ inRange: false });
    await pass(60_000);
    expect(thePhone().devices.linked).toBeUndefined();
    expect(store.getState().local.device.name).toBe(corvik.name);
  });

  it('of two devices of a model the one that was given up stays away, though the other fails', async () => {
    const [old, chosen] = ['Virell+ 07DE', 'Virell+ 5150'].map((name) =>
      thePhone().devices.get(name),
    );
    if (!old || !chosen) throw new Error('Both are there');
    old.behave({ inRange: false });
    await after(connect(old, { reconnect: true }));
    chosen.behave({ inRange: false });
    expect(await after(connect(chosen))).toBe(false);
    old.behave({ inRange: true });
    await pass(60_000);
    expect(await believed()).toEqual([false, false, '']);
  });

  it.each([
    ['the first try', 5],
    ['a later one', 40_000],
  ])('nor is its late link taken for that of the chosen one, in %s', async (_, ms) => {
    const old = thePhone().devices.get('Virell+ 07DE');
    const chosen = thePhone().devices.get('Virell+ 5150');
    for (const watch of [old, chosen]) {
      watch.behave({ connects: 'never' });
      void connect(watch, { reconnect: true });
      await pass(watch === old ? 5 : ms);
    }
    link().join(old);
    await pass();
    expect([old.isLinked, old.calls, ble.isConnected()]).toEqual([false, [], false]);
    chosen.behave({ connects: 'at once' });
    await pass(60_000);
    expect(thePhone().devices.linked).toBe(chosen);
  });

  it('news of Bluetooth in the middle of a retry ends no reconnection', async () => {
    await after(connect(halvo));
    halvo.behave({ connects: 'never' });
    halvo.loseLink();
    await pass(6000);
    thePhone().emit('WearableModule', 'BluetoothStateEvent', true);
    halvo.behave({ connects: 'at once' });
    await pass(40_000);
    expect(ble.isConnected()).toBe(true);
  });

  it('a link that comes up while it is ended is ended all the same', async () => {
    halvo.behave({ connects: 'late' });
    const answer = connect(halvo);
    await pass(5);
    let asked = 0;
    answerFor('WearableModule', {
      disconnect: () => {
        asked += 1;
        return asked === 1 ? link().join(halvo) : link().end();
      },
    });
    expect(await after(ble.unPair('enough'))).toBe(true);
    expect(await answer).toBe(false);
    expect(halvo.isLinked).toBe(false);
  });

  it('an event that never comes holds nothing up for good', async () => {
    await after(connect(halvo));
    answerFor('WearableModule', { disconnect: () => {} });
    expect(await after(ble.unPair('enough'), 15_000)).toBe(false);
    link().end();
    await pass();
    expect(ble.isConnected()).toBe(false);
  });
});

it('scans for one model until it is told to stop, and beside a connected device only when forced', async () => {
  thePhone().devices.pace = 1;
  const [onDevices, onEnd] = [vi.fn<(found: FoundDevice[]) => void>(), vi.fn()];
  expect(await ble.scan('virellPlus', onDevices, onEnd)).toBe(true);
  await pass(2000);
  const names = onDevices.mock.lastCall?.[0].map(({ name }) => name);
  expect([names, onEnd.mock.calls]).toEqual([['Virell+ 07DE', 'Virell+ 5150'], []]);
  ble.forceCloseScan();
  await after(connect(halvo), 2000);
  expect(await ble.scan('halvo', () => {})).toBe(false);
  expect(await ble.scan('halvo', () => {}, undefined, true)).toBe(true);
  await pass(31_000);
  expect([link().isScanning, halvo.isLinked]).toEqual([false, true]);
  expect([onDevices.mock.calls.length, onEnd.mock.calls.length]).toEqual([2, 1]);
});

describe('a factory reset', () => {
  it.each<[string, (watch: Device) => void, boolean]>([
    ['is done', () => {}, true],
    [
      'is done by a watch that goes without a word',
      (watch) => watch.nextCall('loses the link', 'reset'),
      true,
    ],
    ['is refused', (watch) => watch.nextCall('fails', 'reset'), false],
  ])('%s', async (_, prepare, isDone) => {
    await after(connect(halvo));
    await after(ble.getDeviceInfo());
    const remembers = () => thePhone().disk.texts.has(`CacheDecorator.${halvo.name}`);
    expect(remembers()).toBe(true);
    // The call fails before the phone tells that the link has ended.
    thePhone().devices.pace = 1;
    prepare(halvo);
    expect(await after(ble.resetProtocol())).toBe(isDone);
    await pass();
    expect(await believed()).toEqual(isDone ? [false, false, ''] : [halvo.name, true, halvo.name]);
    expect(remembers()).toBe(!isDone);
  });

  it.each(['slow', undefined] as const)(
    'is not done when the watch leaves before its turn, behind a call that is %s',
    async (mishap) => {
      await after(connect(halvo));
      thePhone().devices.pace = 1;
      halvo.nextCall(mishap, 'getBattery');
      void ble.refreshHome();
      await pass(5);
      const answer = ble.resetProtocol();
      halvo.behave({ inRange: false });
      expect(await after(answer, 1000)).toBe(false);
      expect(await believed()).toEqual([false, false, halvo.name]);
    },
  );
});

it('in the background tries three times after 5 s and then after 10, anew after every link', async () => {
  const gaps = async () => {
    await after(connect(halvo), 20_000);
    const tries: number[] = [];
    answerFor('WearableModule', {
      connect: (device: WantedDevice) => {
        tries.push(Date.now());
        link().connect(device);
      },
    });
    halvo.behave({ inRange: false });
    await pass(31_000);
    halvo.behave({ inRange: true });
    return tries.slice(1).map((time, at) => Math.round((time - (tries[at] ?? 0)) / 1000));
  };
  thePhone().set({ appState: 'background' });
  expect(await gaps()).toEqual([5, 5, 10, 10]);
  expect(await gaps()).toEqual([5, 5, 10, 10]);
  thePhone().set({ appState: 'active' });
});

it('reaches for the stored watch from an iPhone that is looked at', async () => {
  await after(ble.unPair('another phone'));
  start('ios');
  await after(connect(halvo));
  let attempts = 0;
  answerFor('WearableModule', {
    isAutoConnect: () => true,
    connect: (device: WantedDevice) => {
      attempts += 1;
      link().connect(device);
    },
  });
  halvo.behave({ inRange: false });
  await pass(31_000);
  expect(attempts).toBe(2);
  thePhone().set({ appState: 'background' });
  await pass(60_000);
  expect(attempts).toBe(2);
  halvo.behave({ inRange: true });
  thePhone().set({ appState: 'active' });
  await pass(16_000);
  expect(await believed()).toEqual([halvo.name, true, halvo.name]);
});

it('an iPhone tries a watch again that could not be set up, and leaves the link to earbuds that are looked for', async () => {
  await after(ble.unPair('another phone'));
  start('ios');
  await AppStorage.setStorage({ device: halvo.paired });
  dispatch(AppActions.device.fill(halvo.paired));
  halvo.nextCall('fails', 'getFirmwareVersion');
  expect(await after(connect(halvo, { reconnect: true }))).toBe(false);
  halvo.behave({ inRange: false });
  await pass(16_000);
  // From the next try on it is waited for like any other that is away.
  thePhone().set({ appState: 'background' });
  halvo.behave({ inRange: true });
  await pass(16_000);
  expect(await believed()).toEqual([halvo.name, true, halvo.name]);
  thePhone().set({ appState: 'active' });
  halvo.behave({ inRange: false });
  await pass();
  await after(ble.scan('oryne', () => {}, undefined, true));
  await pass(16_000);
  expect(link().model).toBe(DeviceType.Oryne);
});

it('an iPhone tries a watch again that a refused call kept away after a search for earbuds', async () => {
  await after(ble.unPair('another phone'));
  start('ios');
  await AppStorage.setStorage({ device: halvo.paired });
  dispatch(AppActions.device.fill(halvo.paired));
  await after(ble.scan('oryne', () => {}, undefined, true));
  let isRefused = true;
  answerFor('WearableModule', {
    init: (type: DeviceType) => {
      if (isRefused) throw new Error('refused');
      return link().setModel(type);
    },
  });
  expect(await after(connect(halvo, { reconnect: true }))).toBe(false);
  isRefused = false;
  await pass(16_000);
  expect(await believed()).toEqual([halvo.name, true, halvo.name]);
});

it("looks for a watch that it knows from another iPhone's data while it is looked at, until it has linked that", async () => {
  await after(ble.unPair('another phone'));
  start('ios');
  const scans: boolean[] = [];
  answerFor('WearableModule', {
    scan: (on: boolean) => {
      if (on) scans.push(on);
      link().scan(on);
    },
  });
  const known = { ...halvo.paired, uuid: 'that of the other iPhone' };
  const show = (appState: 'active' | 'background') => thePhone().set({ appState });
  show('background');
  expect(await after(ble.connect({ device: known, reconnect: true, log: 'test' }))).toBe(false);
  await pass(60_000);
  expect([scans.length, ble.isConnected()]).toEqual([0, false]);
  halvo.behave({ inRange: false });
  show('active');
  await pass(55_000);
  expect(scans).toHaveLength(1);
  halvo.behave({ inRange: true });
  await pass(60_000);
  expect([scans.length, ble.isConnected()]).toEqual([2, true]);
  const { uuid } = halvo.record;
  expect(store.getState().local.device.uuid).toBe(uuid);
  expect((await AppStorage.getStorage())?.device).toMatchObject({ uuid });
  halvo.behave({ inRange: false });
  await pass(60_000);
  expect(scans).toHaveLength(2);
});

it('finds such a watch as soon as Bluetooth is on', async () => {
  await after(ble.unPair('another phone'));
  start('ios');
  link().setBluetooth(false);
  const known = { ...halvo.paired, uuid: 'that of the other iPhone' };
  expect(await after(ble.connect({ device: known, reconnect: true, log: 'test' }))).toBe(false);
  link().setBluetooth(true);
  await pass(10_000);
  expect(ble.isConnected()).toBe(true);
});

it('nothing is written while a watch stays away', async () => {
  await after(connect(halvo));
  thePhone().set({ appState: 'background' });
  halvo.behave({ inRange: false });
  await pass(60_000);
  const written = vi.spyOn(thePhone().module<Record<'setItem', () => void>>('KeyValue'), 'setItem');
  await pass(600_000);
  expect(written.mock.calls).toEqual([]);
});

it('an iPhone links a watch of which its code tells the address alone', async () => {
  await after(ble.unPair('another phone'));
  start('ios');
  const device = { name: '', mac: halvo.mac, type: halvo.productId };
  await after(ble.connect({ device, noNeedScan: true, log: 'test' }));
  expect(await believed()).toEqual([halvo.name, true, halvo.name]);
});
