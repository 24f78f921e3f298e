import { afterEach, expect, it, vi } from 'vitest';
import { setupQueue } from '@/app/calls/queue';
import { createAppStore } from '@/app/store/createAppStore';
import type { Device } from '../../../sim/devices/Device';
import type { Phone } from '../../../sim/phone/Phone';
import { seededRandom } from '../../../sim/service/seededRandom';
import { newPhone } from '../../../sim/testing/phone';
import { ble } from '../ble';

const { store } = createAppStore();
const names = ['Halvo 3F2A', 'Virell+ 07DE', 'Virell+ 5150'];

/** Somebody who wants one thing after another of the link, while things happen to it. */
class Life {
  /** The device that is to be there once nothing is in its way. */
  wanted: Device | undefined;
  private wishes = 0;

  constructor(private readonly phone: Phone) {}

  readonly happenings: Record<string, (device: Device) => unknown> = {
    // The app offers no connect to the one that it has or reaches for.
    'connect to': (device) => device !== this.wanted && this.connect(device, false),
    'reach for': (device) => this.connect(device, true),
    'part from': () => {
      this.wishes += 1;
      this.wanted = undefined;
      return ble.unPair('test');
    },
    'carry away': (device) => device.behave({ inRange: false }),
    'bring back': (device) => device.behave({ inRange: true }),
    'lose the link to': (device) => device.loseLink(),
    'wait long for': (device) => device.behave({ connects: 'late' }),
    'never get': (device) => device.behave({ connects: 'never' }),
    'lose in a call': (device) => device.nextCall('loses the link'),
    'switch Bluetooth off for': () => this.phone.devices.link.setBluetooth(false),
    'switch Bluetooth on for': () => this.phone.devices.link.setBluetooth(true),
    'look at': () => this.phone.set({ appState: 'active' }),
    'look away from': () => this.phone.set({ appState: 'background' }),
  };

  /** One that is merely connected to is wanted once it is there. */
  private async connect(device: Device, reconnect: boolean): Promise<void> {
    const wish = (this.wishes += 1);
    this.wanted = reconnect ? device : undefined;
    const connected = await ble.connect({ device: device.paired, reconnect, log: 'test' });
    if (connected && wish === this.wishes) this.wanted = device;
  }
}

afterEach(() => vi.useRealTimers());

/** To play other orders, put SEED=… in front of the command. */
const first = Number(process.env.SEED ?? 1);
const seeds = Array.from({ length: 40 }, (_, i) => first + i);

it('whatever happens in whatever order, the device that was wanted last is there in the end', async () => {
  for (const seed of seeds) {
    const random = seededRandom(seed);
    const any = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)]!;
    vi.useFakeTimers();
    const phone = newPhone({ os: any(['android', 'ios']) });
    const { devices } = phone;
    devices.pace = any([0.001, 1]);
    setupQueue(true, true, 0);
    ble.register(store);
    ble.setDelaySync(true);

    const life = new Life(phone);
    const all = names.map((name) => devices.get(name));
    const story = [`SEED=${seed}`];
    for (let step = 0; step < 10; step += 1) {
      const [name, happens] = any(Object.entries(life.happenings));
      const [device, ms] = [any(all), any([0, 0, 1, 50, 400, 2000, 9000, 40_000])];
      story.push(`${name} ${device.name}, then ${ms} ms`);
      void happens(device);
      await vi.advanceTimersByTimeAsync(ms);
    }

    devices.link.setBluetooth(true);
    phone.set({ appState: 'active' });
    for (const device of all) device.behave({ inRange: true, connects: 'at once' });
    await vi.advanceTimersByTimeAsync(180_000);
    const { name, isConnect, reconnect = false } = store.getState().local.device;
    const wanted = life.wanted?.name;
    expect(
      [devices.linked?.name, ble.isConnected(), isConnect && name, reconnect],
      story.join('\n'),
    ).toEqual([wanted, Boolean(wanted), wanted ?? false, false]);

    const left = ble.unPair('the story is over');
    await vi.advanceTimersByTimeAsync(20_000);
    expect([await left, devices.linked], story.join('\n')).toEqual([true, undefined]);
    vi.useRealTimers();
  }
});
