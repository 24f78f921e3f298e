import { useLayoutEffect, useRef } from 'react';

const isField = (element: HTMLElement) => element.matches('input, textarea');

/** A browser takes the focus from what is covered; afterwards the keyboard goes on where it was. */
export function useFocusBack(covered: boolean): void {
  const last = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const now = document.activeElement as HTMLElement | null;
    if (covered) {
      // A field would bring the on-screen keyboard back with it.
      last.current = now && !isField(now) ? now : null;
      return;
    }
    if (!now || now === document.body || now.closest('[inert]'))
      last.current?.focus({ preventScroll: true });
    last.current = null;
  }, [covered]);
}
