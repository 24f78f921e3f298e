/*
 * Connects the earbuds' home pages with the native update page and with the prompts for the user.
 * Native calls become app events; the first ends the old pairing, the second offers to pair again.
 * Both share the finishing promise, which makes the new pairing wait for the end of the old. Apart
 * from that, the user is prompted on mount and whenever the app becomes active.
 */
import { useEffect, useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { ORYNE } from '@/app/config/productIds';
import { appEvents } from '@/app/events/appEvents';
import { useAppEvent } from '@/app/events/useAppEvent';
import { FileLogger } from '@/app/log/FileLogger';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import type { CurrentDevice } from '@/app/store/types/WearableDevice';
import { whileLoading } from '@/app/store/whileLoading';
import { noop } from '@/app/utils/wrappers/noop';
import { i18n } from '@/i18n/i18n';
import { registerCallable } from '@/platform/callable';
import { hostOS } from '@/platform/host';
import { onAppState } from '@/platform/lifecycle/appState';
import { promptUserAction } from '@/screens/account/promptUserAction';
import { finishNativeUpdate } from '@/services/earbuds/finishNativeUpdate';
import { useAlert } from '@/ui';

// Registered when the module loads, outside any component, so the hook has just the events to
// listen to.
registerCallable('NativeOtaCallbacks', {
  disconnectOryne: () => appEvents.emit('disconnectOryneEvent'),
  launchDeviceSearch: () => appEvents.emit('launchDeviceSearchEvent'),
});

/**
 * Because failures end here, the finishing promise doesn't reject, and a failed finish doesn't
 * stop pairing again.
 */
const logFailure = (failure: unknown) => FileLogger.log('earbuds update', failure);

/** Hears what became of the earbuds on Android's own page for their firmware. */
function useNativeUpdate(): void {
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();
  const { alert } = useAlert();
  const finishing = useRef<Promise<unknown>>(undefined);

  // Earbuds start again when they are updated, and the offered version goes with their link.
  const offered = useRef<CurrentDevice>(undefined);
  useEffect(() => {
    // Overwrites the kept device only with earbuds that have a version; a later state without one
    // leaves the earlier device in place.
    const keep = () => {
      const { device } = store.getState().local;
      if (device.type === ORYNE && device.version) offered.current = device;
    };
    // A subscription tells of later changes only, so the present state is read first.
    keep();
    return store.subscribe(keep);
  }, [store]);

  useAppEvent('disconnectOryneEvent', () => {
    if (hostOS() !== 'android') return;
    // The store's device serves if no earbuds with a version were seen since mounting.
    const earbuds = offered.current ?? store.getState().local.device;
    finishing.current = dispatch(finishNativeUpdate(earbuds)).catch(logFailure);
  });

  // The end of the old pairing must not overtake the new one.
  const pairAgain = async () => {
    // Without an earlier disconnect event there is no promise, and nothing to wait for.
    await whileLoading(() => finishing.current);
    dispatch(navigateAction('DeviceConfirm', { params: { type: ORYNE, isSetting: false } }));
  };
  useAppEvent('launchDeviceSearchEvent', () =>
    alert({
      labels: i18n.t('oryneOtaCompletedAlert'),
      confirm: true,
      cancel: true,
      onConfirm: () => void pairAgain(),
    }),
  );
}

/** What both homes of the earbuds do while they stand. */
export function useEarbudsHome(): void {
  const dispatch = useDispatch<AppDispatch>();
  useNativeUpdate();
  useEffect(() => {
    // A failed prompt is dropped silently; the next return to the app tries again.
    const prompt = () => void dispatch(promptUserAction()).catch(noop);
    prompt();
    return onAppState((state) => {
      if (state === 'active') prompt();
    });
  }, [dispatch]);
}
