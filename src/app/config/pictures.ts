import plain from '@/static/plain.svg';

/** What a picture is to the widgets that show it. */
export type Picture = typeof plain;

/** The pictures made for one watch or for the earbuds. */
export interface DevicePictures {
  product: Picture;
  /** The watch's face with the code to scan. */
  faceWithCode: Picture;
  linkConfirm: Picture;
  pairing: Picture;
  paired: Picture;
  pairingFailed: Picture;
  updating: Picture;
  updated: Picture;
  updateFailed: Picture;
}

const device: DevicePictures = {
  product: plain,
  faceWithCode: plain,
  linkConfirm: plain,
  pairing: plain,
  paired: plain,
  pairingFailed: plain,
  updating: plain,
  updated: plain,
  updateFailed: plain,
};

export const devicePictures = {
  pemra4: device,
  pemra4hr: device,
  halvo: device,
  dashel2: device,
  virell: device,
  virellPlus: device,
  corvik3: device,
  corvik3Lite: device,
  corvik4Lite: device,
  tamsa: device,
  tamsaPlus: device,
  oryne: device,
} as const;

export const earbudsPictures = { warning: plain, settings: plain };

export const scalePictures = {
  product: plain,
  bmi: plain,
  wifi: plain,
  wifiCheck: plain,
  wifiFailed: plain,
  bluetoothFailed: plain,
  setup: plain,
  feet: plain,
};

export const nightModePictures = {
  hasDialBlue: plain,
  hasDialWhite: plain,
  hasDialGreen: plain,
  noDialBlue: plain,
  noDialWhite: plain,
  noDialGreen: plain,
};

export const choicePictures = { earbuds: plain, watch: plain, button: plain };

export const bluetoothConfirmPictures = { android: plain, ios: plain };

export const sideSliderPictures = {
  earphones: plain,
  ebrolt: plain,
  faleno: plain,
  tarvel: plain,
  smartwatches: plain,
};

export const loginPictures = { launch: plain, avatarSample: plain };
