import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { NotifySetting } from '@/app/store/types/local';
import { onHalvoAndPemra } from '../../rememberedOn';
import { protocolModule } from '../protocolModule';

class INotifySettingProtocolModule extends protocolModule('NotifySettingProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onHalvoAndPemra })
  getNotifySetting() {
    return this.native().getNotifySetting();
  }

  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.PUT, key: 'getNotifySetting', ignoreSamePut: true, ...onHalvoAndPemra })
  setNotifySetting(all: NotifySetting[], changed: NotifySetting[]) {
    return this.native().setNotifySetting(all, changed);
  }

  @log
  getSupportedConfigs() {
    return this.native().getSupportedConfigs();
  }
}

export const NotifySettingProtocol = new INotifySettingProtocolModule();
