import { deviceModule } from './deviceModule';

export const DatePatternUtils = deviceModule('DatePatternUtilsModule');
export const BluetoothUtils = deviceModule('BluetoothUtilsModule');

/** Opens the phone's Bluetooth settings. */
export const openBluetooth = () => BluetoothUtils.openBluetoothSetting();

/** The phone's date order. */
export const getDateFormat = () => DatePatternUtils.getPattern();
