/*
 * Passes the app's equalizer calls on to the sound state that the phone's devices share. The base
 * frequencies are fixed, whatever is set.
 */
import type { EqualizerProtocolModule } from '@/device/contract/commands';
import type { PhoneModule } from '../Phone';

export const module: PhoneModule = {
  name: 'EqualizerProtocolModule',
  create: ({ devices: { sound } }) =>
    ({
      setEqualizerEnabled: (on) => sound.set({ isOn: on }),
      setCustomEqualizer: (levels) => sound.set({ levels }),
      getBaseFrequencyValues: () => ['60', '230', '910', '3600', '14000'],
      setPresetEqualizerAndGetBandLevels: (preset) => sound.choose(preset),
      // This only sets a flag on `sound`; no event is sent from here.
      enableEvent: (on) => {
        sound.isHeard = on;
      },
    }) satisfies EqualizerProtocolModule,
};
