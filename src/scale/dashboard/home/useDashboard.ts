/*
 * Holds the dashboard's values in component state and decides when they are read again. `load`
 * dispatches the reading with the state setter as its `show`; it runs on mounting, on the
 * `refreshDashboard` event and whenever the caller invokes the returned function. Coming back to
 * the app emits that same event. Separately, a delayed offer proposes the export to a health
 * platform.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { appEvents } from '@/app/events/appEvents';
import { useAppEvent } from '@/app/events/useAppEvent';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, StoreOperation } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { hostOS } from '@/platform/host';
import { onAppState } from '@/platform/lifecycle/appState';
import { APPLE_HEALTH_TOOL } from '@/scale/services/health/appleHealth';
import { offerAppleHealth } from '@/scale/settings/offerAppleHealth';
import { promptUserAction } from '@/screens/account/promptUserAction';
import { loadDashboard, type Dashboard } from './loadDashboard';

const OFFER_AFTER_MS = 1000;

/**
 * On iOS the health tool is handed the offer to make; elsewhere the page opens only while the
 * Google Fit status still says first use.
 */
const offerExport = (): StoreOperation => (dispatch, getState) => {
  if (hostOS() === 'ios') APPLE_HEALTH_TOOL.firstUseAppleHealth(offerAppleHealth).catch(noop);
  else if (getState().iot.tarvel.googleFitStatus.isFirstUse)
    dispatch(navigateAction('SyncToGoogleFit'));
};

/** The offer waits for the dashboard to be in front: over an invitation it would take the press on that page's OK. */
function useExportOffer(): void {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  useEffect(() => {
    let stopWaiting: (() => void) | undefined;
    const offer = () => {
      // Drops the listener that led here, so that at most one waits and a later focus does not
      // repeat the offer.
      stopWaiting?.();
      if (navigation.isFocused()) dispatch(offerExport());
      else stopWaiting = navigation.addListener('focus', offer);
    };
    const timer = setTimeout(offer, OFFER_AFTER_MS);
    return () => {
      clearTimeout(timer);
      stopWaiting?.();
    };
  }, [dispatch, navigation]);
}

/** The dashboard's values, none before the first answer. It loads at its opening and on its event, never on focus. */
export function useDashboard() {
  const dispatch = useDispatch<AppDispatch>();
  const [dashboard, setDashboard] = useState<Dashboard>();
  const load = useCallback(
    () => void dispatch(loadDashboard(setDashboard)).catch(noop),
    [dispatch],
  );
  useAppEvent('refreshDashboard', load);
  useExportOffer();

  useEffect(() => {
    const prompt = () => void dispatch(promptUserAction()).catch(noop);
    load();
    prompt();
    // Starts as false, so a first `active` reloads nothing. The sequence inactive, background,
    // active reloads once, at its end.
    let wasAway = false;
    return onAppState((state) => {
      if (wasAway && state === 'active') {
        prompt();
        appEvents.emit('refreshDashboard');
      }
      wasAway = state !== 'active';
    });
  }, [dispatch, load]);

  return { dashboard, load };
}
