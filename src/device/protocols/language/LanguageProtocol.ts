import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { deviceModule } from '../../deviceModule';

class ILanguageProtocolModule {
  displayName(): string {
    return 'ILanguageProtocolModule';
  }

  native() {
    return deviceModule('LanguageProtocolModule');
  }

  @queue({ queueSameName: true })
  @log
  setLanguage(code: string) {
    return this.native().setLanguage(code);
  }
}

export const LanguageProtocol = new ILanguageProtocolModule();
