import earbuds from '@/static/devices/oryne/product.svg';
import bar from '@/static/EarPhoneImages/bar.svg';
import charge from '@/static/EarPhoneImages/charge_icon.svg';
import connect from '@/static/EarPhoneImages/connect_icon.svg';
import gestures from '@/static/EarPhoneImages/gestures_icon.svg';
import laptop from '@/static/EarPhoneImages/macLaptop.svg';
import leftTakenOut from '@/static/EarPhoneImages/oryne_3.svg';
import rightTakenOut from '@/static/EarPhoneImages/oryne_4.svg';
import left from '@/static/EarPhoneImages/oryne_5.svg';
import right from '@/static/EarPhoneImages/oryne_6.svg';
import both from '@/static/EarPhoneImages/oryne_7.svg';
import update from '@/static/EarPhoneImages/ota_update_icon.svg';
import buttonOff from '@/static/EarPhoneImages/PresetSettingGray.svg';
import buttonOn from '@/static/EarPhoneImages/PresetSettingRed.svg';
import save from '@/static/EarPhoneImages/saveButton.svg';
import saveUnavailable from '@/static/EarPhoneImages/saveButtonUnavailable.svg';
import slider from '@/static/EarPhoneImages/sliderButton.svg';
import switchBaseOff from '@/static/EarPhoneImages/switchBaseGrey.svg';
import switchBaseOn from '@/static/EarPhoneImages/switchBaseRed.svg';
import tips from '@/static/EarPhoneImages/tips_tricks_icon.svg';
import troubleshooting from '@/static/EarPhoneImages/troubleshooting_icon.svg';
import knobOff from '@/static/EarPhoneImages/turnOffButton.svg';
import knobOn from '@/static/EarPhoneImages/turnOnButton.svg';
import warning from '@/static/pair/oryne/oryne_warning.svg';

export const earbudsUpdatePictures = {
  earbuds,
  leftTakenOut,
  rightTakenOut,
  left,
  right,
  both,
  laptop,
  warning,
};

export const equalizerPictures = {
  switchBaseOn,
  switchBaseOff,
  knobOn,
  knobOff,
  bar,
  slider,
  buttonOn,
  buttonOff,
  save,
  saveUnavailable,
};

/** In the order of the topics. */
export const guideTopicPictures = { update, charge, connect, gestures, tips, troubleshooting };
