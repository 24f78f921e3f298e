/*
 * Gathers the pictures for setting up the scale and connecting it. Wi-Fi has a plain, a checked
 * and a failed picture, while Bluetooth has only a failed one here.
 */
import bluetoothFailed from '@/static/iotImages/tarvel/bluetooth-failed.svg';
import bmi from '@/static/iotImages/tarvel/bmi.svg';
import feet from '@/static/iotImages/tarvel/feet.svg';
import setup from '@/static/iotImages/tarvel/setup.svg';
import product from '@/static/iotImages/tarvel/Tarvel-Black-UI-APP-78Kg.svg';
import wifi from '@/static/iotImages/tarvel/wifi.svg';
import wifiCheck from '@/static/iotImages/tarvel/wifi-check.svg';
import wifiFailed from '@/static/iotImages/tarvel/wifi-failed.svg';

export const scalePictures = {
  product,
  bmi,
  wifi,
  wifiCheck,
  wifiFailed,
  bluetoothFailed,
  setup,
  feet,
};
