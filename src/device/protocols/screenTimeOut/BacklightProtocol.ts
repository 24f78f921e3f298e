import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { Backlight } from '../../contract/settings';
import { switchedModule } from '../protocolModule';

class IBacklightProtocolModule extends switchedModule('BacklightProtocolModule') {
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
}

export const BacklightProtocol = new IBacklightProtocolModule();

export const BacklightEvent = BacklightProtocol.event<Backlight>('BacklightEvent');
