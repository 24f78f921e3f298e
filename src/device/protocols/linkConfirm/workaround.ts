import { around } from '@/app/calls/around';
import type { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { DeviceType } from '@/app/config/DeviceType';
import { hostOS } from '@/platform/host';
import { onDisconnected } from '../../link/onDisconnected';
import { Wearable } from '../../link/Wearable';

const PATIENCE = 10_000;
const silentModels = [DeviceType.Halvo, DeviceType.Pemra4, DeviceType.Pemra4Hr];

const maySayNothing = () =>
  hostOS() === 'android' && silentModels.some((model) => model === Wearable.type);

/** Counts as refused what the watch hasn't answered in time, for as long as this link lasts. */
function refuseLater(answered: ProtocolEvent<boolean>): void {
  const end = () => {
    clearTimeout(timer);
    answer.remove();
    lost.remove();
  };
  const timer = setTimeout(() => answered.emit(false), PATIENCE);
  const answer = answered.addListener(end);
  const lost = onDisconnected(end);
}

/** On Android, some watches say nothing when their wearer doesn't react. */
export const workaround = (answered: () => ProtocolEvent<boolean>) =>
  around(() => (run) => {
    if (maySayNothing()) refuseLater(answered());
    return run();
  });
