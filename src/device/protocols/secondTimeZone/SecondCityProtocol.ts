import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { SecondCity } from '../../contract/clock';
import { protocolModule } from '../protocolModule';

class ISecondCityProtocolModule extends protocolModule('SecondCityProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  getSecondCity() {
    return this.native().getSecondCity();
  }

  @queue({ queueSameName: true })
  @log
  setSecondCity(city: SecondCity) {
    return this.native().setSecondCity(city);
  }
}

export const SecondCityProtocol = new ISecondCityProtocolModule();
