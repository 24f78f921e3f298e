import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { deviceModule } from '../../deviceModule';

class IEqualizerProtocolModule {
  displayName(): string {
    return 'IEqualizerProtocolModule';
  }

  native() {
    return deviceModule('EqualizerProtocolModule');
  }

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

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const EqualizerProtocol = new IEqualizerProtocolModule();

export const NewAudioSessionEvent = new ProtocolEvent<unknown>({
  module: 'EqualizerProtocolModule',
  eventName: 'NewAudioSessionEvent',
  enableEvent: (on) => EqualizerProtocol.enableEvent(on),
});
