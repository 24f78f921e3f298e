import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import type { Backlight } from '../../contract/settings';
import { deviceModule } from '../../deviceModule';

class IBacklightProtocolModule {
  displayName(): string {
    return 'IBacklightProtocolModule';
  }

  native() {
    return deviceModule('BacklightProtocolModule');
  }

  @queue({ mergeSameName: true })
  @log
  getBacklight() {
    return this.native().getBacklight();
  }

  @log
  getLevelOptions() {
    return this.native().getLevelOptions();
  }

  @log
  getDurationOptions() {
    return this.native().getDurationOptions();
  }

  @queue({ queueSameName: true })
  @log
  setBacklight(level: number, duration: number) {
    return this.native().setBacklight(level, duration);
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const BacklightProtocol = new IBacklightProtocolModule();

export const BacklightEvent = new ProtocolEvent<Backlight>({
  module: 'BacklightProtocolModule',
  eventName: 'BacklightEvent',
  enableEvent: (on) => BacklightProtocol.enableEvent(on),
});
