/*
 * Starts the setting of the hands that the watch does by itself; its failure is left to the
 * caller.
 */
import { log } from '@/app/calls/log';
import { protocolModule } from '../protocolModule';

class IAutoAdjustTimeProtocolModule extends protocolModule('AutoAdjustTimeProtocolModule') {
  @log
  startAutoAdjustTime() {
    return this.native().startAutoAdjustTime();
  }
}

export const AutoAdjustTimeProtocol = new IAutoAdjustTimeProtocolModule();
