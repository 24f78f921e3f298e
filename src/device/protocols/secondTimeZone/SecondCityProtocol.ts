import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type { SecondCity } from '../../contract/clock';
import { deviceModule } from '../../deviceModule';

class ISecondCityProtocolModule {
  displayName(): string {
    return 'ISecondCityProtocolModule';
  }

  native() {
    return deviceModule('SecondCityProtocolModule');
  }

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
