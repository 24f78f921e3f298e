import { Keyboard } from 'react-native';
import { ask, call, listen } from './page';

export const dismissKeyboard = (): void => Keyboard.dismiss();

const isField = (target: unknown): boolean =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

export const isInField = ({ target }: { target: unknown }): boolean => isField(target);

export const keyboardHeight = (): number => ask('Keyboard', 'height');

export const coveredBy = (keyboard: number, _homeBar: number): number => keyboard;

/** A browser has no on-screen keyboard: the page around brings one while a field has the focus. */
export function onKeyboard(listener: (height: number) => void): () => void {
  const stop = listen<number>('Keyboard', 'height', listener);
  let isPressed = false;
  const press = () => (isPressed = true);
  const lift = () => (isPressed = false);
  const say = ({ type, target, relatedTarget }: FocusEvent) => {
    const tell = (focused: unknown) => void call('Keyboard', 'typing', isField(focused));
    // By then the press may have opened a field that took the focus.
    const tellLater = () => setTimeout(() => tell(document.activeElement));
    // A browser gives the focus when the finger comes down, a phone when it is lifted. Were the page to move in between,
    // the press would end beside the field.
    if (isPressed) document.addEventListener('pointerup', tellLater, { once: true });
    else tell(type === 'focusin' ? target : relatedTarget);
  };
  document.addEventListener('pointerdown', press, true);
  document.addEventListener('pointerup', lift, true);
  document.addEventListener('focusin', say);
  document.addEventListener('focusout', say);
  return () => {
    stop();
    document.removeEventListener('pointerdown', press, true);
    document.removeEventListener('pointerup', lift, true);
    document.removeEventListener('focusin', say);
    document.removeEventListener('focusout', say);
  };
}
