/*
 * Puts the phone's native module for the custom watch buttons behind one shared object. The
 * support check, the read and the write pass through the queue on their way to that module, while
 * the choice of functions a button offers comes from the linked device's specification instead.
 */
import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import type { CustomWatchButton, CustomWatchButtonWhichOne } from '@/app/config/watchButtons';
import { deviceModule } from '../../deviceModule';
import { Wearable } from '../../link/Wearable';

class ICustomWatchButtonsModule {
  displayName(): string {
    return 'ICustomWatchButtons';
  }

  native() {
    return deviceModule('CustomWatchButtonsModule');
  }

  @queue({ queueSameName: true })
  @log
  isCurrentVersionSupport() {
    return this.native().isCurrentVersionSupport();
  }

  @queue({ queueSameName: true })
  @log
  getCustomWatchButtonsCallback() {
    return this.native().getCustomWatchButtonsCallback();
  }

  @queue({ queueSameName: true })
  @log
  setCustomWatchButton(
    button: CustomWatchButtonWhichOne,
    buttonFunction: CustomWatchButton['value'],
  ) {
    return this.native().setCustomWatchButton(button, buttonFunction);
  }

  /**
   * Neither queued nor logged, and answered directly, so a caller has to catch a throw here
   * instead of a rejected promise.
   */
  getCustomWatchButtonsType(isOtsLong?: boolean) {
    return Wearable.deviceSpecify().getCustomWatchButtonsType(isOtsLong);
  }

  @log
  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

export const CustomWatchButtonsProtocol = new ICustomWatchButtonsModule();

// An agreed name without a caller here.
export const CustomWatchButtonsEvent = new ProtocolEvent<unknown>({
  module: 'CustomWatchButtonsModule',
  eventName: 'CustomWatchButtonsEvent',
  enableEvent: (on) => CustomWatchButtonsProtocol.enableEvent(on),
});
