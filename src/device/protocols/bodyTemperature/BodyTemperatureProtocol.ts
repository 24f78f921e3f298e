/*
 * Talks to the native body temperature module about its timer, its alert and its history, and
 * offers the event that brings readings. The setters take whole settings objects and pass their
 * fields on as separate arguments.
 */
import { log } from '@/app/calls/log';
import { queue } from '@/app/calls/queue';
import type {
  BodyTemperatureAlert,
  BodyTemperatureData,
  BodyTemperatureTimer,
} from '../../contract/measuring';
import { switchedModule } from '../protocolModule';

class IBodyTemperatureProtocolModule extends switchedModule('BodyTemperatureProtocolModule') {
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

  /**
   * Decorators apply from the bottom up, so here the log is around the queued call; in the other
   * methods the queue is around the log.
   */
  @log
  @queue({ rejectSameName: true })
  getHistory() {
    return this.native().getHistory();
  }
}

export const BodyTemperatureProtocol = new IBodyTemperatureProtocolModule();

export const BodyTemperatureEvent =
  BodyTemperatureProtocol.event<BodyTemperatureData[]>('BodyTemperatureEvent');
