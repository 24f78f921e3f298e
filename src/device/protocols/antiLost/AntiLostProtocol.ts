import { cache, CacheType } from '@/app/calls/cache';
import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { queue } from '@/app/calls/queue';
import { Wearable } from '../../link/Wearable';
import { protocolModule } from '../protocolModule';

/** What a model can offer of finding and losing. */
export enum AntiLostSupport {
  findDevice = 0,
  enableAntiLost = 1,
  getAntiLostStatus = 2,
  deviceSupportEdit = 3,
}

const support = {
  [AntiLostSupport.findDevice]: () => Wearable.deviceSpecify().isSupportFindDevice(),
  [AntiLostSupport.enableAntiLost]: () => Wearable.deviceSpecify().isSupportEnableAntiLost(),
  [AntiLostSupport.getAntiLostStatus]: () => Wearable.deviceSpecify().isSupportGetAntiLostStatus(),
  [AntiLostSupport.deviceSupportEdit]: () => Wearable.deviceSpecify().isSupportDeviceSupportEdit(),
};

const canTell = support[AntiLostSupport.getAntiLostStatus];

/** Of a watch that can't tell how its alert is switched, the app knows what it last accepted or reported. */
const whereItCannotTell = { condition: () => !canTell(), persistent: true };

class IAntiLostProtocolModule extends protocolModule('AntiLostProtocolModule') {
  @queue({ queueSameName: true })
  @log
  findDevice(on: boolean) {
    return this.native().findDevice(on);
  }

  /** Always sent: the alert may have been switched on the watch while it was away. */
  @queue({ queueSameName: true })
  @log
  @cache({ type: CacheType.PUT, key: 'isEnableAntiLost', ...whereItCannotTell })
  enableAntiLost(on: boolean) {
    return this.native().enableAntiLost(on);
  }

  @queue({ mergeSameName: true })
  @log
  @cache({ type: CacheType.GET, ...whereItCannotTell })
  isEnableAntiLost(): boolean | Promise<boolean> {
    return canTell() ? this.native().getAntiLostStatus() : false;
  }

  @log
  setFindPhoneListener(on: boolean) {
    return this.native().setFindPhoneListener(on);
  }

  @log
  setAntiLostListener(on: boolean) {
    return this.native().setAntiLostListener(on);
  }

  @log
  isSupport(kind: AntiLostSupport): boolean {
    return support[kind]?.() ?? false;
  }
}

export const AntiLostProtocol = new IAntiLostProtocolModule();

/** The alert was switched on the watch. */
export const antiLostSwitchEvent = new ProtocolEvent<boolean>({
  module: 'AntiLostProtocolModule',
  eventName: 'AntiLostEvent',
  enableEvent: (on) => AntiLostProtocol.setAntiLostListener(on),
  renews: 'IAntiLostProtocolModule.isEnableAntiLost',
});

/** True asks the phone to ring, false to stop. */
export const FindPhoneEvent = new ProtocolEvent<boolean>({
  module: 'AntiLostProtocolModule',
  eventName: 'FindPhoneEvent',
  enableEvent: (on) => AntiLostProtocol.setFindPhoneListener(on),
});
