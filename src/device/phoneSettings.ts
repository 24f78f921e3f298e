import { deviceModule } from './deviceModule';

const DatePatternUtils = deviceModule('DatePatternUtilsModule');
const BluetoothUtils = deviceModule('BluetoothUtilsModule');

/** Opens the phone's Bluetooth settings. */
export const openBluetooth = () => BluetoothUtils.openBluetoothSetting();

/** The phone's date order. */
export const getDateFormat = () => DatePatternUtils.getPattern();
