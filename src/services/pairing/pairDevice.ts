import { State } from '@/app/config/watchLink';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { DeviceProduct, WearableDevice } from '@/app/store/types/WearableDevice';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { linkBecomes } from '@/device/manager/linkChanges';
import { pairDeviceAction } from '@/device/pairing/pairDeviceAction';
import { forgetCalendar } from '@/device/protocols/calendar/actions';
import { forgetClock } from '@/device/protocols/timeFormat/keptClock';
import { keyValue } from '@/platform/storage/keyValue';
import { tellOfFullDisk } from '@/sync/uploads/deliveries';
import { completeAccount } from '../account/completeAccount';
import { dropUnfinished } from './dropUnfinished';
import { registeredId } from './registeredId';
import { categoryOf, switchCategory } from './selectCategory';

export interface WantedPairing {
  device: Partial<WearableDevice>;
  type: DeviceProduct;
  /** Whether the watch asks its wearer. */
  linkConfirm: boolean;
}

const RESTART = 30_000;

/** A watch that was just updated starts again, and the link comes back by itself. */
const isThere = async (): Promise<boolean> =>
  ble.isConnected() || (await linkBecomes([State.CONNECTED], RESTART)) !== undefined;

/** Binds the watch, sets a new one up, and answers the id under which it is known from now on. */
async function setUp(device: WearableDevice): Promise<string | undefined> {
  const steps = await Promise.all([ble.bindQR(), ble.openBox(device.type)]);
  if (steps.includes(false) || !(await isThere())) return undefined;
  const information = await ble.getDeviceInfo();
  await ble.getCurrentDeviceFirmwareVersion();
  return registeredId(device, information ?? {});
}

const register = (paired: WearableDevice) =>
  inSession(async (dispatch) => {
    await dispatch(pairDeviceAction(paired));
    await dispatch(completeAccount());
  });

/**
 * Connects the device and makes it one of the account's. Answers false when that failed or was given up; then nothing is
 * left of it. The device doesn't sync until it is told to.
 */
export const pairDevice =
  (
    { device, type, linkConfirm }: WantedPairing,
    givenUp: AbortSignal,
  ): StoreOperation<Promise<boolean>> =>
  async (dispatch) => {
    ble.setDelaySync(true);
    let connected: WearableDevice | false = false;
    try {
      connected = await ble.connect({
        device: { ...device, type },
        confirm: linkConfirm,
        noNeedScan: linkConfirm,
        log: device.uuid ? '选择配对连接' : '扫码配对连接',
      });
      const id = connected && !givenUp.aborted && (await setUp(connected));
      if (connected && id && !givenUp.aborted) {
        const paired = { ...connected, id: connected.id || id };
        forgetClock(paired.name);
        void forgetCalendar(paired.id);
        dispatch(AppActions.deviceStorage.add([paired]));
        dispatch(switchCategory(categoryOf(type)));
        dispatch(register(paired)).catch(noop);
        // Whoever was told to start the app anew would lose the pairing.
        if (keyValue.isFull()) tellOfFullDisk('storageFullAtSync', true);
        return true;
      }
    } catch {
      // It ends as any other pairing that failed.
    } finally {
      ble.forceCloseScan();
    }
    if (connected && !givenUp.aborted) await dispatch(dropUnfinished('The pairing failed'));
    return false;
  };
