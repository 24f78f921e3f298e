import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { FileLogger } from '@/app/log/FileLogger';
import type { RootState } from '@/app/store/types/RootState';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { localDevice } from '@/device/localDevice';
import { PairedDeviceRow } from './PairedDeviceRow';
import { useOperations } from './useOperations';

/** A device of the list, as it stands to the current one. */
export function PairedDevice({ device }: { device: WearableDevice }) {
  const current = useSelector((state: RootState) => state.local.device);
  const isDelete = useSelector((state: RootState) => state.control.deleteMode.device);
  const isTipShown = useSelector((state: RootState) => state.control.showFotaUpdateTip);
  const operations = useOperations(device);
  const isUse = current.name === device.name;
  const isStored = localDevice.stored?.name === device.name;
  const reconnect = !!current.reconnect;
  const isProtected = isUse || (reconnect && isStored);
  useEffect(() => {
    if (isStored) FileLogger.log('-deleteInfo-', { reconnect, isUse, isProtected });
  }, [isStored, reconnect, isUse, isProtected]);
  return (
    <PairedDeviceRow
      type={device.type}
      name={device.name}
      isUse={isUse}
      isConnect={!!current.isConnect}
      isProtected={isProtected}
      isUpdate={!!current.fota && isTipShown}
      isDelete={isDelete}
      {...operations}
    />
  );
}
