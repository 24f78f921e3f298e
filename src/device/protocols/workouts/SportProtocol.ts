/*
 * Asks the native sport module for workouts and offers the event that delivers them, each typed as
 * a WorkoutRecord.
 */
import { log } from '@/app/calls/log';
import type { WorkoutRecord } from '../../contract/activity';
import { switchedModule } from '../protocolModule';

class ISportProtocolModule extends switchedModule('SportProtocolModule') {
  /** The workouts come as events. */
  @log
  requestData() {
    return this.native().requestData();
  }
}

export const SportProtocol = new ISportProtocolModule();

export const SportEvent = SportProtocol.event<WorkoutRecord>('SportEvent');
