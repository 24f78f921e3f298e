import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import type {
  BodyTemperatureAlert,
  BodyTemperatureData,
  BodyTemperatureTimer,
} from '../../contract/measuring';
import { deviceModule } from '../../deviceModule';

class IBodyTemperatureProtocolModule {
  displayName(): string {
    return 'IBodyTemperatureProtocolModule';
  }

  native() {
    return deviceModule('BodyTemperatureProtocolModule');
  }

  @queue({ mergeSameName: true })
  @log
  getTimer() {
    return this.native().getTimer();
  }

  @queue({ queueSameName: true })
  @log
  setTimer({ isEnable, interval }: BodyTemperatureTimer) {
    return this.native().setTimer(isEnable, interval);
  }

  @queue({ mergeSameName: true })
  @log
  getAlert() {
    return this.native().getAlert();
  }

  @queue({ queueSameName: true })
  @log
  setAlert({ isEnable, alertRate }: BodyTemperatureAlert) {
    return this.native().setAlert(isEnable, alertRate);
  }

  @log
  @queue({ rejectSameName: true })
  getHistory() {
    return this.native().getHistory();
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const BodyTemperatureProtocol = new IBodyTemperatureProtocolModule();

export const BodyTemperatureEvent = new ProtocolEvent<BodyTemperatureData[]>({
  module: 'BodyTemperatureProtocolModule',
  eventName: 'BodyTemperatureEvent',
  enableEvent: (on) => BodyTemperatureProtocol.enableEvent(on),
});
