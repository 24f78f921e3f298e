import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { CurrentDevice } from '@/app/store/types/WearableDevice';
import { ble } from '@/device/ble';
import { deleteDeviceAction } from '../pairing/deleteDeviceAction';
import { resetDeleteMode } from '../pairing/deleteModes';
import { registeredId } from '../pairing/registeredId';
import { recordVersion } from './recordVersion';

/** Earbuds that Android's own page has updated are paired anew. The service takes no version for deleted ones. */
export const finishNativeUpdate = (earbuds: CurrentDevice): StoreOperation<Promise<void>> =>
  inSession(async (dispatch) => {
    const id = registeredId(earbuds, {});
    if (id && earbuds.version) await recordVersion([id], earbuds.version);
    if (!(await dispatch(() => ble.unPair('手动断开连接')))) return;
    dispatch(resetDeleteMode());
    await dispatch(deleteDeviceAction(id));
  });
