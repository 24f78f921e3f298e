/*
 * Tells the watch its language; the code must already be in the form watches use, as `codeOf` in
 * actions.ts makes it.
 */
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { protocolModule } from '../protocolModule';

class ILanguageProtocolModule extends protocolModule('LanguageProtocolModule') {
  @queue({ queueSameName: true })
  @log
  setLanguage(code: string) {
    return this.native().setLanguage(code);
  }
}

export const LanguageProtocol = new ILanguageProtocolModule();
