import { log } from '@/app/calls/log';
import { deviceModule } from '../../deviceModule';

class INativeLogProtocolModule {
  displayName(): string {
    return 'INativeLogProtocolModule';
  }

  native() {
    return deviceModule('NativeLogProtocolModule');
  }

  @log
  setNativeLog(flag: unknown) {
    return this.native().setNativeLog(flag);
  }
}

export const NativeLogProtocol = new INativeLogProtocolModule();
