import sampleAvatar from '@/static/login/avatar-sample.svg';
import launch from '@/static/login/launch.svg';

export { devicePictures, type DevicePictures } from './pictures/devices';
export { sideSliderPictures } from './pictures/menu';
export { bluetoothConfirmPictures, choicePictures, earbudsPictures } from './pictures/pairing';
export type { Picture } from './pictures/picture';
export { scalePictures } from './pictures/scale';
export { nightModePictures } from './pictures/settings';

export const loginPictures = { launch, avatarSample: sampleAvatar };
