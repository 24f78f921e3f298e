import { requireModule } from '@/app/calls/missingModules';
import { newBluetoothPermissions } from '@/app/permissions/androidPrompts';
import { stateStore } from '@/app/store/stateStore';
import { i18n } from '@/i18n/i18n';
import { ScaleManager, type ScaleResult } from '@/scale/services/link/ScaleManager';
import { currentMac } from '@/scale/services/state/aboutScale';

/** After a no the person has been told why. */
export const mayUseBluetooth = async (): Promise<boolean> =>
  requireModule('SmartHomeModule') && (await newBluetoothPermissions()) === true;

const underWay = new Map<string, Promise<ScaleResult>>();

/**
 * Does something to the current scale over Bluetooth. A closed card stops nothing, so another operation waits for those
 * before it, and the same one asked for again is the one that runs.
 */
export function onScale(operation: keyof typeof ScaleManager): Promise<ScaleResult> {
  const mac = currentMac(stateStore.getState());
  const key = `${operation} ${mac}`;
  const running = underWay.get(key);
  if (running) return running;
  const failed = { success: false, message: i18n.t('Failed') };
  const result = Promise.all(underWay.values())
    // It was meant for this scale, not for one that was chosen while it waited.
    .then(() => (currentMac(stateStore.getState()) === mac ? ScaleManager[operation]() : failed))
    .catch(() => failed)
    .finally(() => underWay.delete(key));
  underWay.set(key, result);
  return result;
}
