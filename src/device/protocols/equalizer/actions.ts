/*
 * Sets the phone's equalizer and keeps the stored one in step. Commands go to the native module
 * first, and the store follows only when they succeed. When a new audio session begins, the choice
 * is read back from the store and applied again, as a preset or as a profile of the wearer's own.
 */
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { Equalizer } from '@/app/store/types/local';
import { canActive } from '../../canActive';
import { addBleListeners, BLE_LISTENER } from '../../listeners';
import { quietly } from '../../quietly';
import { EqualizerProtocol, NewAudioSessionEvent } from './EqualizerProtocol';

/** The phone tells levels from -1500 to 1500; the app draws, keeps and sends them from 0 to 1. */
const fractionOf = (level: number) => (level + 1500) / 3000;

const store = (equalizer: Partial<Equalizer>) =>
  stateStore.dispatch(AppActions.updateEqualizer(equalizer));

export const getBaseEqFreqValues = quietly(async () =>
  store({ baseFreqValues: await EqualizerProtocol.getBaseFrequencyValues() }),
);

/** Five levels. */
export const setCustomEqualizerBandLevels = quietly((levels: number[]) =>
  EqualizerProtocol.setCustomEqualizer(levels),
);

export const switchOnAndOffEqualizer = quietly(async (on: boolean) => {
  await EqualizerProtocol.setEqualizerEnabled(on);
  store({ isTurnedOn: on });
});

export const setPresetAndGetBandLevel = canActive(
  quietly(async (preset: number) => {
    const levels = await EqualizerProtocol.setPresetEqualizerAndGetBandLevels(preset);
    // An empty answer leaves the shown levels alone. Otherwise -1500 becomes 0, -750 becomes 0.25
    // and 1500 becomes 1.
    if (levels.length > 0) store({ bandLevel: levels.map(fractionOf) });
  }),
);

/** Whatever begins to play begins without the chosen sound. */
async function chooseAgain(): Promise<void> {
  // Not awaited, so the frequencies don't hold up the sound, and their failure doesn't stop it.
  void getBaseEqFreqValues();
  const { isPreset, storedSelectedItemIndex, customProfiles } =
    stateStore.getState().local.equalizer;
  // The stored index has two meanings: the number of a preset here, a place in customProfiles
  // below.
  if (isPreset) return void (await setPresetAndGetBandLevel(storedSelectedItemIndex));
  // Copied, so the store's bandLevel doesn't share its array with the profile. A missing profile
  // gives an empty list.
  const levels = [...(customProfiles[storedSelectedItemIndex]?.values ?? [])];
  // What was changed and never saved plays no more.
  if (await setCustomEqualizerBandLevels(levels)) store({ bandLevel: levels });
}

export const newAudioSessionMonitor = canActive(() =>
  addBleListeners(BLE_LISTENER.NEW_AUDIO_SESSION, NewAudioSessionEvent.addListener(chooseAgain)),
);
