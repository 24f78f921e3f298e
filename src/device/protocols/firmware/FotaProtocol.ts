/*
 * Wraps the native FotaProtocolModule: the methods start a transfer or ask about the device, while
 * the transfer's outcome is heard through the separate event.
 */
import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import type { FotaProgress } from '../../contract/device';
import { protocolModule } from '../protocolModule';

class IFotaProtocolModule extends protocolModule('FotaProtocolModule') {
  @queue({ mergeSameName: true })
  @log
  getFirmwareVersion() {
    return this.native().getFirmwareVersion();
  }

  /** The outcome comes as `FotaEvent`. */
  @log
  fota(filePath: string, infoJson: string) {
    // A rejection means the transfer wasn't accepted; firmware/actions counts it as the end only
    // if no event came first.
    return this.native().fota(filePath, infoJson);
  }

  /** 15 or 51, which a Virell Plus can be. */
  @log
  getDeviceCode() {
    return this.native().getDeviceCode();
  }
}

export const FotaProtocol = new IFotaProtocolModule();

/**
 * Names the same native module as the class, so that calls and events belong together.
 */
export const FotaEvent = new ProtocolEvent<FotaProgress>({
  module: 'FotaProtocolModule',
  eventName: 'FotaEvent',
});
