import { Keyboard } from 'react-native';
import { call, listen } from './page';

export const dismissKeyboard = (): void => Keyboard.dismiss();

const isField = (target: EventTarget | null) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

/** A browser has no on-screen keyboard: the page around brings one while a field has the focus. */
export function onKeyboard(listener: (height: number) => void): () => void {
  const stop = listen<number>('Keyboard', 'height', listener);
  const say = ({ type, target, relatedTarget }: FocusEvent) =>
    void call('Keyboard', 'typing', isField(type === 'focusin' ? target : relatedTarget));
  document.addEventListener('focusin', say);
  document.addEventListener('focusout', say);
  return () => {
    stop();
    document.removeEventListener('focusin', say);
    document.removeEventListener('focusout', say);
  };
}
