import { SmartHomeDeviceType } from '@/app/config/scaleLink';
import { stateStore } from '@/app/store/stateStore';
import type { ScaleRoleInfo } from '@/app/store/types/tarvel';
import { i18n } from '@/i18n/i18n';
import { hasNativeModule } from '@/platform/native';
import { currentMac } from '../state/aboutScale';
import type { FoundScale } from './contract';
import { findScales } from './findScales';
import { SmartHome } from './SmartHome';

const SEARCH_MS = 20_000;

/** What one operation on the paired scale needs. */
export interface ScaleConnectInfo {
  device: FoundScale;
  userIndex: number;
  userKey: string;
  secretKey: string;
  macAddress: string;
}

type Outcome = [failed: true, message: string] | [failed: false, info: ScaleConnectInfo];

/** What a scale knows the person by. */
export const keysOf = ({ userIndex, userKey = '', secretKey = '' }: ScaleRoleInfo) => ({
  userIndex: userIndex || 1,
  userKey,
  secretKey,
});

function outcomeFor(device: FoundScale): Outcome {
  const state = stateStore.getState();
  // The stored keys are those of another scale by now, or of none.
  if (currentMac(state) !== device.mac) return [true, 'Relate params error.'];
  const keys = keysOf(state.iot.tarvel.userInfo.scaleRoleInfo);
  return [false, { device, macAddress: device.mac, ...keys }];
}

/** Finds the paired scale. It runs one search: a new one takes the place of the last, whose caller hears nothing. */
class TarvelConnectTool {
  private endSearch = () => {};

  async init(): Promise<void> {
    await SmartHome.init(SmartHomeDeviceType.Tarvel).catch(() => {});
  }

  connectInfoWithMac(onCompleted: (...outcome: Outcome) => void): void {
    this.endSearch();
    const mac = currentMac(stateStore.getState());
    if (!mac) return onCompleted(true, 'macAddress not found.');
    if (!hasNativeModule('SmartHomeModule')) return onCompleted(true, i18n.t('notInThisBuild'));

    const complete = (...outcome: Outcome) => {
      this.endSearch();
      onCompleted(...outcome);
    };
    const stopSearch = findScales((found) => {
      const device = found.find((each) => each.mac === mac);
      if (device) complete(...outcomeFor(device));
    });
    const limit = setTimeout(() => complete(true, i18n.t('Timeout')), SEARCH_MS);
    this.endSearch = () => {
      stopSearch();
      clearTimeout(limit);
    };
  }

  disconnect = () => SmartHome.disconnect(true);
}

export const ScaleConnectTool = new TarvelConnectTool();
