import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { AppActions } from '@/app/store/actions/AppActions';
import { signedInId } from '@/app/store/signedIn';
import { stateStore } from '@/app/store/stateStore';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { iWearableDevice } from '../accessors';
import {
  isNeedFirstMeasureBodyTemperaure,
  isNeedSetDefaultBodyTemperaureDeviceAutoTrack,
} from '../manager/temperature';
import { needs } from '../needs';
import { isVirell } from '../products';
import { BodyTemperatureProtocol } from '../protocols/bodyTemperature/BodyTemperatureProtocol';
import { HandUpProtocol } from '../protocols/wristFlick/HandUpProtocol';

const BODY_TEMPERATURE = 'BODY_TEMPERATURE_AUTOTRACKVALUE_';
const WRIST_FLICK = 'WRIST_FLICK_VALUE_';
const SIX_HOURS = 360;

/** Sets up a watch that its wearer hasn't had before. Once it took that, it's never done again. */
async function once(
  mark: typeof BODY_TEMPERATURE | typeof WRIST_FLICK,
  apply: () => Promise<void>,
): Promise<void> {
  const key = `${mark}${iWearableDevice.deviceName}` as const;
  const appId = signedInId();
  if (GlobalStatusCacheORM.GSCFindMore(appId, [key]).first) return;
  await apply();
  GlobalStatusCacheORM.GSCUpdate({ appId, key, valueInt: 1 });
}

/** New watches measure every six hours. */
export async function setDefaultBodyTemperatureAutoTrackValue(): Promise<void> {
  if (!isNeedSetDefaultBodyTemperaureDeviceAutoTrack()) return;
  await once(BODY_TEMPERATURE, async () => {
    await BodyTemperatureProtocol.setTimer({ isEnable: true, interval: SIX_HOURS });
    stateStore.dispatch(AppActions.bodyTemperature({ autoTrack: true, every: SIX_HOURS }));
  });
}

/** After a reset, by the app or by its own buttons, the watch is a new one: what was done for it and put on it is gone. */
export async function forgetWatch({ name = '', type }: Partial<WearableDevice>): Promise<void> {
  const appId = signedInId();
  GlobalStatusCacheORM.GSCDeleteAll(appId, `${BODY_TEMPERATURE}${name}`);
  if (isVirell(type)) needs.countHoursAnew(appId, name);
  await needs.forgetFaces(name);
}

/** On new watches, a flick of the wrist doesn't light the screen. */
export async function setDefaultWristFlick(): Promise<void> {
  if (!isNeedFirstMeasureBodyTemperaure()) return;
  await once(WRIST_FLICK, async () => {
    await HandUpProtocol.enableHandup(false);
    const value = { isEnable: false };
    stateStore.dispatch(AppActions.cacheWatchSetting({ type: 'wristFlick', value }));
  });
}
