/*
 * Hands the forecast to the native weather module and asks it about switching units. setWeather
 * takes one object but passes two native arguments, the days first and then the city.
 */
import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import type { WeatherData } from '../../contract/commands';
import { protocolModule } from '../protocolModule';

class IWeatherProtocolModule extends protocolModule('WeatherProtocolModule') {
  @log
  @cache({ type: CacheType.PUT, ignoreSamePut: true })
  setWeather({ dataList, city }: { dataList: WeatherData[]; city: string }) {
    return this.native().setWeather(dataList, city);
  }

  @log
  isSupportSwitchUnit() {
    return this.native().isSupportSwitchUnit();
  }
}

export const WeatherProtocol = new IWeatherProtocolModule();
