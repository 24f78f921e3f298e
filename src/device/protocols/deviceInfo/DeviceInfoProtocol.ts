/*
 * Asks the native module what device is connected, by a cached way and a direct one. For the
 * models listed here the cached answer isn't kept beyond the connection.
 */
import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import { DeviceType } from '@/app/config/DeviceType';
import { Wearable } from '../../link/Wearable';
import { protocolModule } from '../protocolModule';

const { Corvik3, Corvik3Lite, Dashel, Tamsa, Oryne } = DeviceType;

/** What these models tell is read anew at each connection. */
const isKept = () =>
  ![Corvik3, Corvik3Lite, Dashel, Tamsa, Oryne].some((type) => type === Wearable.type);

class IDeviceInfoProtocolModule extends protocolModule('DeviceInfoProtocolModule') {
  /**
   * The condition is passed uncalled, so the model is looked up when the cache needs it and not
   * when the class is defined.
   */
  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, persistentCondition: isKept })
  getDeviceInfo() {
    return this.native().getDeviceInfo();
  }

  /**
   * Has no queue, log or cache, so each call reaches the device.
   */
  oryneGetDeviceInfo() {
    return this.native().getDeviceInfo();
  }
}

export const DeviceInfoProtocol = new IDeviceInfoProtocolModule();
