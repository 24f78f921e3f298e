/*
 * Reads and sets whether resting calories count, through the native module and a cache that both
 * methods share under the same conditions.
 */
import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { onHalvoAndPemra } from '../../rememberedOn';
import { protocolModule } from '../protocolModule';

class ICalorieTypeProtocolModule extends protocolModule('CalorieTypeProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onHalvoAndPemra })
  getEnableRestingCalorie() {
    return this.native().getEnableRestingCalorie();
  }

  /**
   * The key names the getter, so a value that is set here belongs to the entry that the getter
   * reads.
   */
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
