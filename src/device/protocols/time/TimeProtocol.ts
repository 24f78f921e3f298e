import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { TimeSetting } from '../../contract/clock';
import { protocolModule } from '../protocolModule';

class ITimeProtocolModule extends protocolModule('TimeProtocolModule') {
  @queue({ queueSameName: true })
  @log
  setTime(time: TimeSetting) {
    return this.native().setTime(time);
  }
}

export const TimeProtocol = new ITimeProtocolModule();
