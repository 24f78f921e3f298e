/*
 * Shows the name of the phone's own network and asks only for its key. When the person confirms,
 * the band is checked before `take` stores both and moves on.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { currentWifiFrequency, currentWifiName } from '@/platform/wifi';
import { storedWifiPassword } from '@/scale/services/state/writers';
import { mixin, themes } from '@/ui';
import { IToast } from '@/ui/overlays/IToast';
import { showCard } from '../showCard';
import { BAND_LIMIT, useWifiEnd, useWifiKey } from './useWifiEntry';
import { WifiForm } from './WifiForm';

/**
 * A frequency that can't be read counts as 0, and so as not too high: 0 passes, 2437 passes, 5180
 * is refused.
 */
const isOn5GHz = async () =>
  hostOS() === 'android' && (await currentWifiFrequency().catch(() => 0)) > BAND_LIMIT;

/** Gives the scale the network that the phone is in. */
export function QuickWifiSetupPage() {
  const { getState } = useStore<RootState>();
  const { take, refuse } = useWifiEnd();
  const key = useWifiKey();
  const { fill } = key;
  const [name, setName] = useState('');

  useEffect(() => {
    // Guards the card alone: a failure that comes after the page has closed must not put one over
    // another page.
    let isOpen = true;
    currentWifiName().then(
      (own) => {
        setName(own);
        const { ssid } = getState().iot.tarvel.wifiInfo;
        // The stored key is filled in only when the phone is in the network it belongs to.
        if (ssid && ssid.localeCompare(own) === 0) fill(storedWifiPassword());
      },
      () => isOpen && hostOS() === 'ios' && showCard(i18n.t('WifiQuickStepNoWifiAlert')),
    );
    return () => {
      isOpen = false;
    };
  }, [fill, getState]);

  async function confirm() {
    // A missing key is reported before the phone is asked for its frequency.
    if (!key.text) IToast.show(i18n.t('noPasswordAlert'));
    else if (await isOn5GHz()) refuse(i18n.t('detected5GMsg'));
    else take(name, key.text);
  }

  // Without a name there is nothing to give the scale, so `onOK` is false and a placeholder stands
  // in the name's place.
  return (
    <WifiForm
      hint={i18n.t('quickWifiSetupPageHint')}
      name={<Text style={styles.name}>{name || `<${i18n.t('unknown_ssid')}>`}</Text>}
      entry={key}
      onOK={Boolean(name) && (() => void confirm())}
    />
  );
}

const styles = StyleSheet.create({
  name: { ...mixin.regularFont(themes.fontSize.large), lineHeight: mixin.zoom(30) },
});
