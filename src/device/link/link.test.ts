/*
 * Tests how the link's events, the queue of calls and the remembered values work together when a
 * device comes, goes or is replaced. A fake phone answers from `link` and emits the state changes;
 * `followLink` hears these first and prepares the queue and the cache, and only then do the tests'
 * own listeners run. Since the events are handled asynchronously, a test waits with `settled`
 * before it looks at the outcome.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { cache, CacheType } from '@/app/calls/cache';
import { queue, setupQueue } from '@/app/calls/queue';
import { DeviceType } from '@/app/config/DeviceType';
import { State } from '@/app/config/watchLink';
import { answerFor } from '../../../sim/testing/answerFor';
import { thePhone } from '../../../sim/testing/phone';
import { followLink } from './followLink';
import { Wearable } from './Wearable';
import { WearableEvent } from './WearableEvent';

const { CONNECTED, DISCONNECTED } = State;

/** What the phone's part of the link says; a test changes it as it goes. */
let link: { state: State; name?: string; nameTakes: Promise<unknown> };

/**
 * Changes the answers before the event goes out, as the real module does. Without a name the last
 * one is kept, also through a disconnect.
 */
function becomes(state: State, name = link.name) {
  Object.assign(link, { state, name });
  thePhone().emit('WearableModule', 'ConnectStateEvent', state);
}

/**
 * A small protocol whose answers carry the device's name, so a value from the wrong device shows.
 * `asked` counts the reads that got past the cache.
 */
class Setting {
  asked = 0;
  displayName() {
    return 'ISetting';
  }
  @queue({ queueSameName: true })
  @cache({ type: CacheType.GET, persistent: true })
  async read() {
    this.asked += 1;
    return `value of ${link.name}`;
  }
  @queue({ queueSameName: true })
  never() {
    // Never settles, so only the end of the link can finish this call.
    return new Promise<void>(() => {});
  }
}

/** Everything that was under way is done. */
const settled = () => new Promise((resolve) => setTimeout(resolve, 5));

beforeEach(() => {
  link = { state: DISCONNECTED, nameTakes: Promise.resolve() };
  answerFor('WearableModule', {
    init: (type: DeviceType) => type !== DeviceType.Fake,
    getState: () => link.state,
    getCurrentDevice: async () => {
      const { name } = link;
      await link.nameTakes;
      return name ? { name } : null;
    },
  });
  setupQueue(true, true, 0);
  // Comes after the fake answers and the queue are in place; it also drops the subscriptions of
  // the test before.
  followLink();
});

describe('a change of the connection', () => {
  it('is heard in order, and only once the queue and the memory are ready for it', async () => {
    const setting = new Setting();
    const heard: unknown[] = [];
    const listener = WearableEvent.addListener('ConnectStateEvent', async (state) => {
      // Reads from within the listener, which shows that the queue already runs on CONNECTED and
      // is already stopped on DISCONNECTED.
      heard.push([state, await setting.read().catch((error: Error) => error.name)]);
    });
    await Wearable.init(DeviceType.Halvo);
    becomes(CONNECTED, 'Halvo 1');
    await settled();
    becomes(DISCONNECTED);
    await settled();
    expect(heard).toEqual([
      [CONNECTED, 'value of Halvo 1'],
      [DISCONNECTED, 'CallGivenUp'],
    ]);
    listener.remove();
    becomes(CONNECTED);
    await settled();
    expect(heard).toHaveLength(2);
  });

  it('waits for the one before, however long that takes', async () => {
    const heard: State[] = [];
    WearableEvent.addListener('ConnectStateEvent', (state) => heard.push(state));
    await Wearable.init(DeviceType.Halvo);
    let answer = () => {};
    // Holds up `getCurrentDevice`, and with it the first listener, so that the disconnect arrives
    // while the connect is still being handled.
    link.nameTakes = new Promise<void>((resolve) => (answer = resolve));
    becomes(CONNECTED, 'Halvo 1');
    becomes(DISCONNECTED);
    await settled();
    expect(heard).toEqual([]);
    answer();
    await settled();
    expect(heard).toEqual([CONNECTED, DISCONNECTED]);
    await expect(new Setting().read()).rejects.toThrow('without a device');
  });

  it('reaches every listener, though one fails or leaves while it is told', async () => {
    const heard: string[] = [];
    const early = WearableEvent.addListener(
      'ConnectStateEvent',
      () => {
        // Leaving and failing at once, as a listener of high priority, must neither skip nor stop
        // the listeners after it.
        early.remove();
        throw new Error('broken');
      },
      true,
      true,
    );
    const listeners = ['first', 'second'].map((name) =>
      WearableEvent.addListener('ConnectStateEvent', () => {
        heard.push(name);
        // The first to hear removes both, yet 'second' must still be told of this change.
        for (const listener of listeners) listener.remove();
      }),
    );
    becomes(CONNECTED, 'Halvo 1');
    await settled();
    expect(heard).toEqual(['first', 'second']);
  });
});

describe('calls to the device', () => {
  it('fail when it leaves, also one that it never answers', async () => {
    await Wearable.init(DeviceType.Halvo);
    becomes(CONNECTED, 'Halvo 1');
    await settled();
    const setting = new Setting();
    const calls = Promise.allSettled([setting.never(), setting.read()]);
    await settled();
    becomes(DISCONNECTED);
    expect((await calls).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
    becomes(CONNECTED, 'Halvo 1');
    await settled();
    // The call that never ended must not block the queue of the next link.
    expect(await setting.read()).toBe('value of Halvo 1');
  });

  it('are answered for this device, never from what another one held', async () => {
    await Wearable.init(DeviceType.Halvo);
    const setting = new Setting();
    const answers = [];
    // The empty name makes the phone answer no device, so the cache is reset rather than set up
    // for a name.
    for (const name of ['Halvo 1', 'Halvo 2', '', 'Halvo 1']) {
      becomes(CONNECTED, name);
      await settled();
      answers.push(await setting.read());
    }
    expect(answers).toEqual(
      ['Halvo 1', 'Halvo 2', '', 'Halvo 1'].map((name) => `value of ${name}`),
    );
    // Four reads but three questions: the second visit of 'Halvo 1' is answered from the value
    // kept under its name.
    expect(setting.asked).toBe(3);
  });

  it('work at once when the model is set while its link is up', async () => {
    // No event is emitted here. `init` itself looks at the state through its listener and waits
    // for that, so the read needs no `settled`.
    Object.assign(link, { state: CONNECTED, name: 'Halvo 1' });
    await Wearable.init(DeviceType.Halvo);
    expect(await new Setting().read()).toBe('value of Halvo 1');
  });
});

describe('a model', () => {
  it('that is refused changes nothing of what the one before can do', async () => {
    expect(await Wearable.init(DeviceType.Halvo)).toBe(true);
    expect(await Wearable.init(DeviceType.Fake)).toBe(false);
    // Still the range of the first model, because `init` returns before it replaces the
    // capabilities.
    expect(Wearable.deviceSpecify().getSnoozeRange()).toEqual({ min: 1, max: 20, step: 1 });
  });

  // In the second row the version is read and applied before the protocols are refused, so the
  // set-up fails but the capability is known. In the third no version arrives, and neither step
  // runs.
  it.each([
    ['X_V1.1.18_Y', true, true],
    ['X_V1.1.18_Y', false, false],
    [null, true, false],
  ])('with firmware %s and protocols set up %s is ready: %s', async (text, accepts, ready) => {
    answerFor('FotaProtocolModule', {
      getFirmwareVersion: () => {
        if (!text) throw new Error('no answer');
        return text;
      },
    });
    answerFor('WearableModule', { initProtocol: (version: string) => version === text && accepts });
    await Wearable.init(DeviceType.Corvik3);
    becomes(CONNECTED, 'Corvik3 1');
    await settled();
    expect(await Wearable.setupProtocol()).toBe(ready);
    expect(Wearable.deviceSpecify().isSupportGetAntiLostStatus()).toBe(Boolean(text));
  });
});
