/*
 * Tests what the app may do with a device in each state of the link: calls wrapped by `canActive`,
 * the remembered capabilities, the held subscriptions and the device's name. One store serves all
 * the tests, and the link state and the capability list live in their modules, so each test starts
 * from the state that `beforeEach` sets and has to put back any counter it raised.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { BleState } from '@/app/config/watchLink';
import { AppActions } from '@/app/store/actions/AppActions';
import { createAppStore } from '@/app/store/createAppStore';
import { stateStore } from '@/app/store/stateStore';
import { answerFor } from '../../sim/testing/answerFor';
import { iWearableDevice } from './accessors';
import { canActive } from './canActive';
import { initSupportProtocol, isSupportProtocol, setBleState } from './linkState';
import { addBleListeners, BLE_LISTENER, resetBleListeners } from './listeners';

const { store } = createAppStore();
const control = () => store.getState().control;

beforeEach(async () => {
  stateStore.register(store);
  answerFor('WearableModule', { listSupportProtocol: () => ['ITargetProtocol'] });
  setBleState(BleState.UNINITIALIZED);
  // Before a model is set up the answer is empty without the device being asked, although the
  // phone's part would name a protocol here.
  expect(await initSupportProtocol()).toEqual([]);
  setBleState(BleState.CONNECTED);
  // Has to follow the change to CONNECTED, since the capabilities are fetched only from
  // INITIALIZED on.
  await initSupportProtocol();
});

describe('a guarded call', () => {
  it('blocks the screen until it ends, however it ends', async () => {
    const waits = canActive(
      async (fails: boolean) => {
        // Checked inside the call, because the counter is back at 0 by the time the caller has its
        // answer.
        expect(control().loading).toBe(1);
        if (fails) throw new Error('refused');
        return 'done';
      },
      'ITargetProtocol',
      true,
    );
    expect(await waits(false)).toBe('done');
    await expect(waits(true)).rejects.toThrow('refused');
    expect(control().loading).toBe(0);
  });

  it.each([
    ['after a minute', 'loading', () => vi.advanceTimersByTime(1000)],
    ['after a minute', 'reminderLoad', () => vi.advanceTimersByTime(1000)],
    ['at a sign-out', 'loading', () => store.dispatch(AppActions.logout())],
  ] as const)('gives the screen back %s, and once (%s)', async (_, name, giveUp) => {
    vi.useFakeTimers();
    const counter = AppActions[name];
    let answer = () => {};
    const waits = canActive(() => new Promise<void>((end) => (answer = end)), undefined, counter)();
    // With the 1000 ms of `giveUp` this makes the full 60 seconds; one second earlier the screen
    // must still be blocked.
    vi.advanceTimersByTime(59_000);
    expect(control()[name]).toBe(1);
    giveUp();
    expect(control()[name]).toBe(0);
    // Stands for another call that blocks the screen meanwhile. If the late answer lowered the
    // counter a second time, it would end at 0 instead of 1 and free the screen too early.
    store.dispatch(counter(1));
    answer();
    await waits;
    expect(control()[name]).toBe(1);
    store.dispatch(counter(-1));
    vi.useRealTimers();
  });

  // Without a protocol only the link counts. A missing capability leaves `manualSync` as it was,
  // whereas a missing link also ends the manual sync.
  it.each([
    [BleState.CONNECTED, 'ITargetProtocol', 'ran', true],
    [BleState.CONNECTED, undefined, 'ran', true],
    [BleState.CONNECTED, 'IRemindProtocol', 'fallback', true],
    [BleState.CONNECTING, 'ITargetProtocol', 'fallback', false],
  ])('in link state %i, for %s, answers as %s', async (state, protocol, answer, manualSync) => {
    store.dispatch(AppActions.manualSync(true));
    setBleState(state);
    expect(await canActive(() => 'ran', protocol, true, 'fallback')()).toBe(answer);
    expect(control()).toMatchObject({ manualSync, loading: 0 });
  });
});

// The list outlives the link: `setBleState` doesn't touch it, so only the check for a connection
// makes the first answer false.
it('knows what a device that left could do, when asked to ignore that it left', () => {
  setBleState(BleState.DISCONNECT);
  expect(isSupportProtocol('ITargetProtocol')).toBe(false);
  expect(isSupportProtocol('ITargetProtocol', true)).toBe(true);
});

it('holds one subscription of a kind, and drops all but those to keep', () => {
  const removed: string[] = [];
  const hold = (key: BLE_LISTENER, name: string) =>
    addBleListeners(key, { remove: () => removed.push(name) });
  hold(BLE_LISTENER.TARGET, 'old goals');
  hold(BLE_LISTENER.TARGET, 'goals');
  hold(BLE_LISTENER.STATE, 'state');
  expect(removed).toEqual(['old goals']);
  resetBleListeners([BLE_LISTENER.STATE]);
  // The second reset finds nothing more to remove, so 'goals' is listed once and 'state' stays
  // held.
  resetBleListeners([BLE_LISTENER.STATE]);
  expect(removed).toEqual(['old goals', 'goals']);
});

it('names the device only while it is connected', () => {
  store.dispatch(AppActions.device.fill({ name: 'Halvo 1', isConnect: false }));
  expect(iWearableDevice.deviceName).toBeNull();
  store.dispatch(AppActions.device.fill({ name: 'Halvo 1', isConnect: true }));
  expect(iWearableDevice.deviceName).toBe('Halvo 1');
});
