/*
 * Passes equalizer commands to the native module, without a queue, and offers the event for a new
 * audio session. Choosing a preset also answers with the levels it brings, which saves a second
 * question.
 */
import { log } from '@/app/calls/log';
import { switchedModule } from '../protocolModule';

class IEqualizerProtocolModule extends switchedModule('EqualizerProtocolModule') {
  @log
  setEqualizerEnabled(on: boolean) {
    return this.native().setEqualizerEnabled(on);
  }

  @log
  setCustomEqualizer(levels: number[]) {
    return this.native().setCustomEqualizer(levels);
  }

  @log
  getBaseFrequencyValues() {
    return this.native().getBaseFrequencyValues();
  }

  @log
  setPresetEqualizerAndGetBandLevels(preset: number) {
    return this.native().setPresetEqualizerAndGetBandLevels(preset);
  }
}

export const EqualizerProtocol = new IEqualizerProtocolModule();

export const NewAudioSessionEvent = EqualizerProtocol.event('NewAudioSessionEvent');
