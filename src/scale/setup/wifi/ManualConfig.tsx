/*
 * Takes a network typed by hand. `confirm` checks that both fields are filled, looks the name up
 * among the networks in sight, and ends in `refuse` or `take`.
 */
import { useState } from 'react';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { wifiNetworks } from '@/platform/wifi';
import { BAND_LIMIT, checkEntry, useWifiEnd, useWifiKey } from './useWifiEntry';
import { NameField, WifiForm } from './WifiForm';

/** Where the phone can't tell, the scale will. */
async function isSeenOn5GHz(name: string): Promise<boolean> {
  // Off Android, or when the search fails, the list is empty: the answer is then no, and the entry
  // is taken.
  const seen = hostOS() === 'android' ? await wifiNetworks().catch(() => []) : [];
  return seen.some(({ SSID, frequency }) => SSID === name && frequency > BAND_LIMIT);
}

export function ManualConfigPage() {
  const { take, refuse } = useWifiEnd();
  const key = useWifiKey();
  const [name, setName] = useState('');

  async function confirm() {
    if (!checkEntry(name, key.text)) return;
    if (await isSeenOn5GHz(name)) refuse(i18n.t('AlertUserMessage'));
    else take(name, key.text);
  }

  return (
    <WifiForm
      name={<NameField value={name} onChangeText={setName} />}
      entry={key}
      onOK={() => void confirm()}
    />
  );
}
