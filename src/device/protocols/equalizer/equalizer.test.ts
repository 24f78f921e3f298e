/*
 * Checks the equalizer against the simulated phone's sound and then against answers made up for
 * the native module. The first test follows a choice from the store to the sound at each new
 * session; the second covers the conversion of levels and what stays after a refusal.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { AppActions } from '@/app/store/actions/AppActions';
import { answerFor } from '../../../../sim/testing/answerFor';
import { thePhone } from '../../../../sim/testing/phone';
import { ble } from '../../ble';
import { connected } from '../../testing/connected';
import {
  getBaseEqFreqValues,
  setCustomEqualizerBandLevels,
  setPresetAndGetBandLevel,
  switchOnAndOffEqualizer,
} from './actions';

afterEach(() => ble.unPair('the test is over'));

it('gives each new session the sound that was chosen', async () => {
  const store = await connected(thePhone().devices.get(DeviceType.Oryne));
  const { sound } = thePhone().devices;
  const shown = () => store.getState().local.equalizer;
  await switchOnAndOffEqualizer(true);
  await setPresetAndGetBandLevel(9);
  expect(shown()).toMatchObject({ isTurnedOn: true, bandLevel: sound.levels });
  const rock = sound.levels;
  // Choosing a preset stores its levels but not its number, so the test stores that itself; the
  // new session reads it from there.
  store.dispatch(AppActions.updateEqualizer({ storedSelectedItemIndex: 9 }));
  sound.newSession();
  await vi.waitFor(() => expect(sound.levels).toEqual(rock));

  // Only the profile at index 2 gets these values, so they can reach the sound only if the stored
  // index is used.
  const values = [0.1, 0.2, 0.3, 0.4, 0.5];
  const customProfiles = shown().customProfiles.map((each, i) =>
    i === 2 ? { ...each, values } : each,
  );
  const own = { isPreset: false, storedSelectedItemIndex: 2, customProfiles };
  store.dispatch(AppActions.updateEqualizer(own));
  sound.newSession();
  await vi.waitFor(() => expect(sound.levels).toEqual(values));
  // Needs its own wait, because the store is written after the sound was set.
  await vi.waitFor(() => expect(shown().bandLevel).toEqual(values));
});

it('shows levels as fractions, and keeps what it showed when the phone tells none or refuses', async () => {
  const store = await connected(thePhone().devices.get(DeviceType.Oryne));
  let levels: number[] | undefined = [-1500, -750, 0, 750, 1500];
  // Reads levels at the time of the call, so the same answer function serves each pass of the
  // loop; undefined makes it refuse.
  const answer = () => levels ?? Promise.reject(new Error('refused'));
  answerFor('EqualizerProtocolModule', {
    setPresetEqualizerAndGetBandLevels: answer,
    setEqualizerEnabled: answer,
    setCustomEqualizer: answer,
    getBaseFrequencyValues: answer,
  });
  // The loop assigns the outer variable. Its list is built beforehand, so the first pass still has
  // the five levels: -750 gives (−750 + 1500) / 3000 = 0.25. The empty and the refused answer must
  // leave those fractions in place.
  for (levels of [levels, [], undefined]) {
    await setPresetAndGetBandLevel(1);
    expect(store.getState().local.equalizer.bandLevel).toEqual([0, 0.25, 0.5, 0.75, 1]);
  }
  const before = store.getState().local.equalizer;
  // After the loop levels is undefined, so all three commands are refused, and none of them
  // rejects.
  await Promise.all([
    switchOnAndOffEqualizer(true),
    setCustomEqualizerBandLevels([1]),
    getBaseEqFreqValues(),
  ]);
  // Compares identity, not content: even an update with equal values would fail here if it made a
  // new object.
  expect(store.getState().local.equalizer).toBe(before);
});
