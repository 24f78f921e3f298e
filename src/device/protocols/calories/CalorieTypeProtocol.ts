import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { deviceModule } from '../../deviceModule';
import { onHalvoAndPemra } from '../../rememberedOn';

class ICalorieTypeProtocolModule {
  displayName(): string {
    return 'ICalorieTypeProtocolModule';
  }

  native() {
    return deviceModule('CalorieTypeProtocolModule');
  }

  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onHalvoAndPemra })
  getEnableRestingCalorie() {
    return this.native().getEnableRestingCalorie();
  }

  @queue({ queueSameName: true })
  @log
  @cache({
    type: CacheType.PUT,
    key: 'getEnableRestingCalorie',
    ignoreSamePut: true,
    ...onHalvoAndPemra,
  })
  setEnableRestingCalorie(on: boolean) {
    return this.native().setEnableRestingCalorie(on);
  }
}

export const CalorieTypeProtocol = new ICalorieTypeProtocolModule();
