/**
 * From the choice of a device to a paired one, and what can be done with it afterwards. The set-up screens replace the
 * word Corvik3 by the name of the watch at hand.
 */
export const pairing = {
  pairing: 'PAIRING',
  pair: 'PAIRING',
  successful: 'SUCCESSFUL',
  failed: 'FAILED',
  good: 'GOOD',
  successfulPairing: 'SUCCESSFUL PAIRING',
  setup: 'SETUP',

  connectTipLabels: ['Get your ', ' ready and keep it close to your phone.'],
  halvoTipLabels: ['Open the menu of your Halvo', 'and select Pairing.'],
  dashel2TipLabels: ['Open the menu of your Dashel2', 'and select Pairing.'],
  corvik3TipLabels1: 'Show the pairing code on your Corvik3:',
  step1: 'Step 1',
  corvik3TipLabels2: 'Press the button on the side of the watch to open its menu.',
  step2: 'Step 2',
  corvik3TipLabels3: 'Select Pairing and keep the QR code on the screen.',
  alertnative: 'Pair without a QR code',
  scanPageTop: {
    halvo: ['Scan the QR code on your watch'],
    dashel2: ['Scan the QR code on your watch'],
    corvik3: ['Scan the QR code on your watch'],
    corvik3Lite: ['Scan the QR code on your watch'],
    tamsa: ['Scan the QR code on your watch'],
  },
  scanPageBottom: {
    halvo: ['Hold your phone so that the code fills the frame'],
    dashel2: ['Hold your phone so that the code fills the frame'],
    corvik3: ['Hold your phone so that the code fills the frame'],
    corvik3Lite: ['Hold your phone so that the code fills the frame'],
    tamsa: ['Hold your phone so that the code fills the frame'],
  },
  errorDevice: 'This is not the QR code of your watch',
  enableBluetooth: 'Enable Bluetooth® on your smartphone',
  enableBluetoothUppercase: 'ENABLE BLUETOOTH',
  openBluetooth: ['Bluetooth is off. Please enable', 'Bluetooth on your phone.'],
  step1Tip: 'Select your device from the list',
  linkConfirmLabels1: ['Your watch asks to confirm the pairing. ', 'Press its button to accept.'],
  linkConfirmLabels2: ['Your watch asks to confirm the pairing. ', 'Tap its screen to accept.'],
  connectFailed: 'Connection failed',
  noConnected: 'Please pair your smart watch first!',

  contentLabels: 'On which hand do you wear your watch?',
  left: 'LEFT',
  right: 'RIGHT',
  handModeSuccessToast: 'Your watch is set for the right hand.',
  rightHandAlert: 'Do you wear your watch on the right hand?',
  setupDeviceHint:
    'To take calls on your Corvik³, connect it in the Bluetooth settings of your phone as well.',
  step2Label1: [
    'Open the Bluetooth settings of your phone.',
    'Your watch appears in the list of devices.',
  ],
  step2Label2: [
    'Select your Corvik3 from the list.',
    'Accept the request to pair.',
    'Your watch now rings when your phone does.',
  ],

  buttonTitle: {
    use: 'USE',
    inUse: 'IN USE',
    unPair: 'UNPAIR',
    reset: 'RESET',
    search: 'SEARCH',
    update: 'UPDATE',
    delete: 'DELETE',
  },
  unpairAlert: ['Do you want to unpair', 'your device?'],
  changeDeviceAlert: [
    'You can use one device at a time.',
    'Do you want to disconnect',
    'the current device',
    'and pair another one?',
  ],
  toggleUseAlert: ['Do you want to disconnect the current device', 'and use this one?'],
  resetAlert: ['Do you want to reset your watch?', 'All data on it will be deleted.'],
  unpairError: 'Delete failed',
  BLEPublicDesc: { bleDiconnect: 'Your device is not connected.' },
} as const;
