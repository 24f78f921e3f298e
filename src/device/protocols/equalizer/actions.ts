import { notBuilt } from '../../notBuilt';

export const getBaseEqFreqValues = notBuilt<() => Promise<void>>('getBaseEqFreqValues');
export const setCustomEqualizerBandLevels = notBuilt<(levels: number[]) => Promise<void>>(
  'setCustomEqualizerBandLevels',
);
export const switchOnAndOffEqualizer =
  notBuilt<(on: boolean) => Promise<void>>('switchOnAndOffEqualizer');
export const setPresetAndGetBandLevel = notBuilt<(preset: number) => Promise<void>>(
  'setPresetAndGetBandLevel',
);
export const newAudioSessionMonitor = notBuilt<() => Promise<void>>('newAudioSessionMonitor');
