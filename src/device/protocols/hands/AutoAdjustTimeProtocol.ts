import { log } from '@/app/calls/log';
import { deviceModule } from '../../deviceModule';

class IAutoAdjustTimeProtocolModule {
  displayName(): string {
    return 'IAutoAdjustTimeProtocolModule';
  }

  native() {
    return deviceModule('AutoAdjustTimeProtocolModule');
  }

  @log
  startAutoAdjustTime() {
    return this.native().startAutoAdjustTime();
  }
}

export const AutoAdjustTimeProtocol = new IAutoAdjustTimeProtocolModule();
