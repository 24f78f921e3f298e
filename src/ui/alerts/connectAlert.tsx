import type { ComponentType } from 'react';
import { alertOperations, type AlertOperations } from './alertState';

// An agreed name without a caller here.
/** Hands a screen `alert` and `closeAlert`. What the screen carries for the navigator, the wrapper carries too. */
export function connectAlert<Props extends AlertOperations>(Screen: ComponentType<Props>) {
  const Connected = (props: Omit<Props, keyof AlertOperations>) => (
    <Screen {...(props as Props)} {...alertOperations} />
  );
  return Object.assign(Connected, Screen);
}
