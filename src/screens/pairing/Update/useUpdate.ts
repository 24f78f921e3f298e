import { useEffect, useState, useSyncExternalStore } from 'react';
import { useDispatch } from 'react-redux';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { AppDispatch } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { iWearableDevice } from '@/device/accessors';
import { i18n } from '@/i18n/i18n';
import { useClose } from '@/screens/shared/useClose';
import { useParams } from '@/screens/shared/useParams';
import { UPDATE_STATE, type UpdateView } from '@/services/firmware/updateState';
import { useAlert } from '@/ui';
import { remindToPairAgain } from './remindToPairAgain';
import { WatchUpdate } from './WatchUpdate';

export interface UpdateParams {
  type: string;
  /** Hears once how the update went; nothing is said of one that didn't get to the watch. */
  afterUpdate: (isUpdated?: boolean) => void;
  /** The pairing of a new watch waits for the update. */
  isFromOpenBox: boolean;
}

interface ShownUpdate extends UpdateView {
  type: string;
  canClose: boolean;
  leave: () => void;
}

/** Updates the current watch while the page stands. */
export function useUpdate(): ShownUpdate {
  const dispatch = useDispatch<AppDispatch>();
  const close = useClose();
  const { alert } = useAlert();
  const { type: given = '', afterUpdate = noop, isFromOpenBox } = useParams<'Update'>();
  const [type] = useState(() => stateStore.getState().local.device.type ?? given);

  const leave = () => {
    if (update.view.updateState === UPDATE_STATE.SUCCESS)
      dispatch(AppActions.showFotaUpdateTip(false));
    close();
  };
  const [update] = useState((): WatchUpdate => {
    const name = iWearableDevice.deviceName ?? '';
    return new WatchUpdate(type, afterUpdate, () => void remindToPairAgain(name, leave));
  });
  // The card that says so may be closed with the back key, which then leaves the page standing.
  const [isTooWeak, setIsTooWeak] = useState(false);
  const view = useSyncExternalStore(update.watch, update.shown);

  useEffect(() => {
    void update.begin().then((obstacle) => {
      if (obstacle === 'no reading') leave();
      if (obstacle !== 'battery low') return;
      setIsTooWeak(true);
      const [first, second, least] = i18n.t('batteryAlert');
      const labels = [first, second, least.replace('30', String(update.leastBattery))];
      alert({ labels, confirm: true, onConfirm: leave });
    });
    return () => update.leave();
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [update]);

  const { updateState, isSilent } = view;
  const canClose =
    updateState === UPDATE_STATE.UPDATING
      ? isSilent
      : updateState <= UPDATE_STATE.DOWNLOADING && (!isFromOpenBox || isTooWeak);
  return { ...view, type, canClose, leave };
}
