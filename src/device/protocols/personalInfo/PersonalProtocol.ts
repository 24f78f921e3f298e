/*
 * Hands the wearer's data and account to the native module and logs each call. Personal info is
 * also queued and cached; the write names the reader 'getPersonalInfo' as its cache key, so
 * renaming that method means changing the string too. The account calls bypass queue and cache.
 */
import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { PersonalInfo } from '../../contract/clock';
import { onHalvoAndPemra } from '../../rememberedOn';
import { protocolModule } from '../protocolModule';

class IPersonalProtocolModule extends protocolModule('PersonalProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...onHalvoAndPemra })
  getPersonalInfo() {
    return this.native().getPersonalInfo();
  }

  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.PUT, key: 'getPersonalInfo', ignoreSamePut: true, ...onHalvoAndPemra })
  setPersonalInfo({ isMale, age, height, weight }: PersonalInfo) {
    // The native side takes positional arguments, three of them numbers, so a swapped order would
    // go unnoticed by the types.
    return this.native().setPersonalInfo(isMale, age, height, weight);
  }

  @log
  getAccount() {
    return this.native().getAccount();
  }

  @log
  setAccount(account: unknown) {
    return this.native().setAccount(account);
  }
}

export const PersonalProtocol = new IPersonalProtocolModule();
