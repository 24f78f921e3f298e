/*
 * Asks for the right to locate the phone, fills in what is already known of the network, and
 * passes name and key to `take` once both are there.
 */
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { iosPermissions } from '@/app/permissions/iosPermissions';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { currentWifiName } from '@/platform/wifi';
import { storedWifiPassword } from '@/scale/services/state/writers';
import { useWifiEnd, useWifiKey, useWifiStart } from './useWifiEntry';
import { NameField, WifiForm } from './WifiForm';

/** An iPhone tells neither bands nor other networks: one form, begun with the last network or the phone's own. */
export function IOSWifiSetUpPage() {
  useWifiStart();
  const { getState } = useStore<RootState>();
  const { take } = useWifiEnd();
  const key = useWifiKey();
  const { fill } = key;
  const [name, setName] = useState('');

  useEffect(() => {
    async function begin() {
      // A failure here is swallowed, so that a stored network is filled in all the same.
      await iosPermissions.locationIOS().catch(() => {});
      const { ssid } = getState().iot.tarvel.wifiInfo;
      // The stored key belongs to the stored network. When the name comes from the phone instead,
      // the key stays empty.
      if (ssid) fill(storedWifiPassword());
      const known = ssid || (await currentWifiName());
      // What was typed during the waits above wins.
      setName((typed) => typed || known);
    }
    begin().catch(() => {});
  }, [fill, getState]);

  return (
    <WifiForm
      hint={i18n.t('quickWifiSetupPageHint')}
      name={<NameField value={name} onChangeText={setName} />}
      entry={key}
      onOK={Boolean(name && key.text) && (() => take(name, key.text))}
    />
  );
}
