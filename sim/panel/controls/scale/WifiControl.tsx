/*
 * Sets the band of the phone's Wi-Fi and lists the networks in reach with their bands and keys,
 * taken from the fixed list of access points.
 */
import { accessPoints } from '../../../devices/scale/networks';
import { wifiOf } from '../../../phone/modules/wifi';
import type { PanelControl } from '../../PanelControl';
import { Choice } from '../../parts/Choice';

/**
 * Access points that share an SSID make one entry, and the last one's key counts.
 */
const keys = new Map(accessPoints.map(({ SSID, key }) => [SSID, key]));

const bandsOf = (name: string) => {
  const own = accessPoints.filter(({ SSID }) => SSID === name);
  // Frequencies of 2412, 2437 and 5180 give "2.4 and 5": the Set drops the second 2.4.
  return [...new Set(own.map(({ frequency }) => (frequency < 3000 ? 2.4 : 5)))].join(' and ');
};

/** The networks that a scale can be given. */
export const control: PanelControl = {
  title: 'Wi-Fi',
  group: 'Scale',
  place: 20,
  Control: ({ phone }) => (
    <>
      <Choice
        label="Phone's Wi-Fi"
        value={wifiOf(phone).connection()}
        options={{ '2.4 GHz': '2.4 GHz', '5 GHz': '5 GHz', unreadable: 'Unreadable' }}
        onChange={wifiOf(phone).join}
      />
      {[...keys].map(([name, key]) => (
        <p key={name}>
          {name} ({bandsOf(name)} GHz): <code>{key}</code>
        </p>
      ))}
    </>
  ),
};
