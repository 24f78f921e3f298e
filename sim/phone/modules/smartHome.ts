/*
 * Presents the simulated link to scales as the separate modules that the app expects. One module
 * starts the link, scans and reports on the visit to a scale. Those for the person, the server and
 * Wi-Fi put what they are given into link.handed, and their reading methods answer from there. The
 * state lives in the phone's shared scales, not in the modules, so a change through one is seen by
 * the others.
 */
import {
  BLUETOOTH_NOT_ALLOWED,
  SmartHomeConnectState,
  SmartHomeDeviceType,
} from '@/app/config/scaleLink';
import type {
  FotaModule,
  LogModule,
  PersonalModule,
  ServerConfigModule,
  SmartHomeModule,
  WiFiConfigModule,
} from '@/scale/services/link/contract';
import { configuration } from '../../devices/scale/configuration';
import type { PhoneModule } from '../Phone';

const powerStates = { off: 4, on: 5 };

function check(isSound: boolean, what: string): void {
  if (!isSound) throw new Error(`A scale can't use this ${what}`);
}

/**
 * Takes the places that the contracts require but the simulation doesn't serve, so a call to one
 * fails loudly.
 */
const unused = () => {
  throw new Error('The simulated scales are reached by their configuration only');
};

/** The link to scales, and the modules through which they are set up. */
export const module: PhoneModule[] = [
  {
    name: 'SmartHomeModule',
    create: ({ devices, scales: { link } }) =>
      ({
        // Sets the readiness and answers with it: another device type makes the link unready as
        // well as giving false.
        init: (type) => (link.isReady = type === SmartHomeDeviceType.Tarvel && link.mayBegin),
        initProtocol: () => Boolean(link.visit),
        enableBleNotify: () => Boolean(link.visit),
        // On an iPhone, Bluetooth that the app may not use counts as off; on Android the switch
        // alone decides.
        isBluetoothOpen: () =>
          devices.link.isBluetoothOn && (devices.os !== 'ios' || link.isAllowed),
        // This alone can tell Bluetooth that is off from Bluetooth that the app may not use.
        getBluetoothPowerState: () => {
          // Tested before the switch, so a missing permission is reported even while Bluetooth is
          // off.
          if (!link.isAllowed) return BLUETOOTH_NOT_ALLOWED;
          return devices.link.isBluetoothOn ? powerStates.on : powerStates.off;
        },
        setScanTimeout: (seconds) => void (link.scanSeconds = seconds),
        scan: (on) => link.scan(on),
        isScanning: () => link.isScanning,
        devices: () => link.found,
        connect: unused,
        reconnect: unused,
        // Does nothing when no visit is under way.
        disconnect: () => link.visit?.end(),
        getCurrentDevice: () => link.visit?.scale.record ?? null,
        // A visit is what counts as a connection here, so there is no state between the two.
        getState: () => SmartHomeConnectState[link.visit ? 'CONNECTED' : 'DISCONNECTED'],
        isSupportedProtocol: () => false,
        listSupportProtocol: () => [],
      }) satisfies SmartHomeModule,
  },
  {
    name: 'SmartHomeScaleConfigProtocolModule',
    create: ({ scales }) => ({ ...configuration(scales.link) }),
  },
  {
    name: 'SmartHomePersonalProtocolModule',
    create: ({ scales: { link } }) =>
      ({
        setPersonalInfo(accountId, isMale, height, weight, birthday, pseudonym) {
          // The checks throw before anything is stored, so a bad value leaves the person handed
          // over earlier in place. A height of 180 passes; 0 and 180.5 don't.
          check(
            [height, weight].every((value) => Number.isInteger(value) && value > 0),
            'body',
          );
          // Wants two digits for month and day: 1990-05-17 passes, 1990-5-17 throws.
          check(/^\d{4}-\d\d-\d\d$/.test(birthday), 'birthday');
          // Two to five capital letters from A to Z: 'ABC' passes, 'Abc' and 'A' throw.
          check(/^[A-Z]{2,5}$/.test(pseudonym), 'alias');
          link.handed.person = { accountId, isMale, height, weight, birthday, pseudonym };
        },
        getPersonalInfo: () => link.handed.person,
        getAccount: () => link.handed.person?.accountId ?? '',
        setAccount: unused,
      }) satisfies PersonalModule,
  },
  {
    name: 'SmartHomeServerConfigProtocolModule',
    create: ({ scales: { link } }) =>
      ({
        getServerURL: () => link.handed.serverUrl ?? '',
        setServerURL: (url) => void (link.handed.serverUrl = url),
        setOtaURL: (url) => void (link.handed.otaUrl = url),
      }) satisfies ServerConfigModule,
  },
  {
    name: 'SmartHomeWiFiConfigProtocolModule',
    create: ({ scales: { link } }) =>
      ({
        setWifi: (ssid, password) => void (link.handed.wifi = { ssid, password }),
        // Gives the network's name alone; the password is stored but isn't handed back here.
        getWifiInfo: () => ({ ssid: link.handed.wifi?.ssid ?? '' }),
      }) satisfies WiFiConfigModule,
  },
  {
    name: 'SmartHomeFotaProtocolModule',
    create: ({ scales }) =>
      ({
        // Asks the scale in hand, not the visit, so it answers without a connection too.
        getFirmwareVersion: () => String(scales.inHand.memory.firmware),
        fota: unused,
      }) satisfies FotaModule,
  },
  {
    name: 'LOGProtocol',
    create: ({ scales: { link } }) =>
      ({ enableLogger: (on) => void (link.isLogging = on) }) satisfies LogModule,
  },
];
