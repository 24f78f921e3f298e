import { log } from '@/app/calls/log';
import { protocolModule } from '../protocolModule';

class INativeLogProtocolModule extends protocolModule('NativeLogProtocolModule') {
  @log
  setNativeLog(flag: unknown) {
    return this.native().setNativeLog(flag);
  }
}

export const NativeLogProtocol = new INativeLogProtocolModule();
