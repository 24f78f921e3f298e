import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { equalizerAction } from '@/app/store/equalizerAction';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { connected } from '@/device/testing/connected';
import { newPhone, thePhone } from '../../../../sim/testing/phone';
import { EqualizerControl } from './EqualizerControl';

const NORMAL = [0.6, 0.5, 0.5, 0.5, 0.6];
const FLAT = [0.5, 0.5, 0.5, 0.5, 0.5];
const BASS = [1, 0.5, 0.5, 0.5, 0.6];

let control: EqualizerControl;
const sound = () => thePhone().devices.sound;
const stored = () => stateStore.getState().local.equalizer;
const pass = (ms = 600) => vi.advanceTimersByTimeAsync(ms);

async function plays(levels: number[]) {
  await pass();
  expect(sound().levels).toEqual(levels);
  expect(control.shown().levels).toEqual(levels);
}

async function open() {
  control = new EqualizerControl();
  control.followLink(true);
  await pass();
}

beforeEach(async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  newPhone({ os: 'android' });
  await connected(thePhone().devices.get('Oryne_2209'));
  await open();
});
afterEach(async () => {
  vi.useRealTimers();
  await ble.unPair('the test is over');
});

it('is on when it opens with earbuds, and plays the preset at which the carousel rests', async () => {
  expect(sound()).toMatchObject({ isOn: true, levels: NORMAL });
  control.scrollTo(5);
  control.scrollTo(3);
  await plays(FLAT);
  expect(stored()).toMatchObject({ isPreset: true, storedSelectedItemIndex: 3 });
});

it('changes a preset in the first free slot, and keeps it only once it is saved', async () => {
  control.drag(0, 1.4);
  await plays(BASS);
  expect(control.shown()).toMatchObject({ isPreset: false, index: 0 });
  expect(control.keeper()('Eleven long')).toBe(false);
  expect(stored().isPreset).toBe(true);
  expect(control.keeper()('Ten is ok.')).toBe(true);
  expect(stored().customProfiles[0]).toEqual({ name: 'Ten is ok.', values: BASS });

  control.showMode(true);
  await plays(NORMAL);
  control.drag(4, 0);
  expect(control.shown().index).toBe(1);
  control.scrollTo(0);
  await plays(BASS);
});

it('plays what is shown for the next song too, and after it was off', async () => {
  control.showMode(false);
  await plays(NORMAL);
  control.scrollTo(2);
  await plays(FLAT);
  control.drag(0, 1);
  control.drag(4, 0.6);
  control.keeper()('Bass');
  control.showMode(true);
  control.showMode(false);
  control.scrollTo(2);
  await pass();
  sound().newSession();
  await plays(BASS);

  control.toggle();
  control.drag(1, 0);
  await pass();
  expect(sound()).toMatchObject({ isOn: false, levels: BASS });
  expect(control.shown().levels).toEqual(FLAT);
  control.toggle();
  await plays(BASS);
  await open();
  expect(control.shown()).toMatchObject({ isPreset: false, index: 2, levels: BASS });
});

it('leaves a preset as it is when no slot is free', async () => {
  const customProfiles = stored().customProfiles.map(({ name }) => ({ name, values: BASS }));
  stateStore.dispatch(equalizerAction({ customProfiles }));
  expect(control.drag(0, 0)).toBe(false);
  await plays(NORMAL);
});

it('saves the curve that was shown when the earbuds go while its name is typed', () => {
  control.drag(0, 1);
  const keep = control.keeper();
  control.followLink(false);
  keep('Bass');
  expect(stored().customProfiles[0]?.values).toEqual(BASS);
});
