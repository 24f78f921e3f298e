/*
 * Simulates the phone's Wi-Fi. The joined network is kept by name on the phone's disk, and both
 * the app's questions and the panel's choice go through that one record. Reading the network's
 * name needs location permission, location services and a connection.
 */
import { accessPoints, home, homeOn5GHz } from '../../devices/scale/networks';
import { keptRecord } from '../jsonFile';
import type { Phone, PhoneModule } from '../Phone';

/** A neighbour's network that doesn't tell its name. */
const hidden = { SSID: '(hidden SSID)', frequency: 2422, level: -70 };

/**
 * With `unreadable` the lookup gives undefined: the name can't be read, and the frequency is
 * answered as -1.
 */
const connections = { '2.4 GHz': home, '5 GHz': homeOn5GHz, unreadable: undefined };

export type WifiConnection = keyof typeof connections;

function create(phone: Phone) {
  const kept = keptRecord(phone.disk, 'wifi.json', { connection: '2.4 GHz' as WifiConnection });
  const joined = () => connections[kept.get().connection];

  // Permission is checked first, then the location service, then the connection, so the app gets
  // the error of the first that is missing.
  function readable() {
    const { permissions } = phone;
    if (!permissions.isGranted('location')) throw new Error('Location permission is not granted');
    if (!permissions.locationServices) throw new Error('Location service is turned off');
    const network = joined();
    if (!network) throw new Error('Not connected or connecting.');
    return network;
  }

  // The system is looked up at each call, not when the module is created. Elsewhere the call fails
  // as a missing method would.
  const onAndroid =
    <Answer>(operation: () => Answer) =>
    () => {
      if (phone.state.os !== 'android') throw new TypeError('undefined is not a function');
      return operation();
    };

  return {
    getCurrentWifiSSID: () => readable().SSID,
    loadWifiList: onAndroid(() => {
      readable();
      // `key` is taken out of each access point, so the app never sees it in the list.
      return [hidden, ...accessPoints.map(({ key: _, ...seen }) => seen)];
    }),
    getFrequency: onAndroid(() => joined()?.frequency ?? -1),

    // For the panel and tests.
    connection: () => kept.get().connection,
    join(connection: WifiConnection): void {
      kept.set({ connection });
      phone.changed();
    },
  };
}

export const wifiOf = (phone: Phone) => phone.module<ReturnType<typeof create>>('WifiManager');

export const module: PhoneModule = { name: 'WifiManager', create };
