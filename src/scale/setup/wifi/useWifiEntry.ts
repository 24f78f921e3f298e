import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { getOtaUrlAction } from '@/scale/services/state/setup';
import { storeTarvelWifiInfo } from '@/scale/services/state/writers';
import { useGoOn, useWhenInFront } from '@/screens/shared/useGoOn';
import { useParams } from '@/screens/shared/useParams';
import { Toast } from '@/ui';
import { showCard } from '../showCard';

/** In MHz. A scale joins only networks below; one of just this frequency is neither offered nor refused. */
export const BAND_LIMIT = 4999;

/** What the first page of the Wi-Fi does when it opens. A change of the network ends when that page goes, however. */
export function useWifiStart(): void {
  const dispatch = useDispatch<AppDispatch>();
  const { isFromSetting } = useParams<'WifiSetupHome' | 'IOSWifiSetUp'>();
  const [isModify] = useState(isFromSetting === true);
  useEffect(() => {
    dispatch(storeTarvelWifiInfo({ isModify }));
    dispatch(getOtaUrlAction()).catch(() => {});
    return () => {
      if (isModify) dispatch(storeTarvelWifiInfo({ isModify: false }));
    };
  }, [dispatch, isModify]);
}

export type WifiKey = ReturnType<typeof useWifiKey>;

/** The key as it is entered: shown when typed, hidden when it comes from the keychain. */
export function useWifiKey() {
  const [{ text, isShown }, set] = useState({ text: '', isShown: true });
  const fill = useCallback(
    (stored: string) =>
      set((now) => (now.text || !stored ? now : { text: stored, isShown: false })),
    [],
  );
  return {
    text,
    isShown,
    fill,
    type: (typed: string) => set((now) => ({ ...now, text: typed })),
    flip: () => set((now) => ({ ...now, isShown: !now.isShown })),
  };
}

/** Answers whether both are entered, and tells the person what is missing. */
export function checkEntry(ssid: string, password: string): boolean {
  if (!ssid) Toast.show(i18n.t('noNetworkAndPassword'));
  else if (!password) Toast.show(i18n.t('noPasswordAlert'));
  return Boolean(ssid && password);
}

/** The two ends of a page on which a network is entered. Neither happens once the page was left. */
export function useWifiEnd() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const goOn = useGoOn();
  const whenInFront = useWhenInFront();
  return {
    take: (ssid: string, password: string) =>
      whenInFront(() => {
        dispatch(storeTarvelWifiInfo({ ssid, password }));
        goOn('ScalePairingHint');
      }),
    refuse: (why: readonly string[]) => whenInFront(() => showCard(why, () => navigation.goBack())),
  };
}
