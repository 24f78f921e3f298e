export { devicePictures, type DevicePictures } from './pictures/devices';
export { earbudsUpdatePictures, equalizerPictures, guideTopicPictures } from './pictures/earbuds';
export { guidePictures } from './pictures/guides';
export { earbudsBatteryPictures, reloadPicture } from './pictures/home';
export {
  categoryPictures,
  deviceStepPictures,
  goalBackgrounds,
  loginPictures,
  profileBackgrounds,
} from './pictures/login';
export { invitationPictures } from './pictures/invitation';
export { sideSilderImages } from './pictures/menu';
export {
  bluetoothConfirmPictures,
  choicePictures,
  earbudsPictures,
  setupTipPictures,
} from './pictures/pairing';
export type { Picture } from './pictures/picture';
export { scalePictures } from './pictures/scale';
export { scaleViewPictures } from './pictures/scaleViews';
export { nightModePictures } from './pictures/settings';
