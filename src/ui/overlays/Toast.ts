import { showToast } from './showToast';

/** The short message of a phone, the same on both platforms. */
export const Toast = {
  SHORT: 2000,
  LONG: 3500,
  show: (text: string, duration: number = 2000): void => showToast(text, duration),
};
