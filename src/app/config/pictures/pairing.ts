import watch from '@/static/devices/corvik3/product.svg';
import earbuds from '@/static/devices/oryne/product.svg';
import android from '@/static/Phone/bluetooth-android.svg';
import ios from '@/static/Phone/bluetooth-ios.svg';
import button from '@/static/pair/choice-button.svg';
import warning from '@/static/pair/oryne/oryne_warning.svg';
import settings from '@/static/pair/oryne/settings.svg';

export const earbudsPictures = { warning, settings };
export const choicePictures = { earbuds, watch, button };
export const bluetoothConfirmPictures = { android, ios };
