/*
 * Mounted bars share one list, and the page is told to draw the last one's style, or dark content
 * when none is left.
 */
import { useLayoutEffect } from 'react';
import { call } from '../page';
import type { StatusBarProps } from '../phonePort';

const shown: StatusBarProps[] = [];

const draw = () => {
  const { barStyle } = shown.at(-1) ?? { barStyle: 'dark-content' };
  call('StatusBar', 'draw', barStyle).catch(() => {});
};

export function StatusBar({ barStyle }: StatusBarProps) {
  useLayoutEffect(() => {
    const bar = { barStyle };
    shown.push(bar);
    draw();
    return () => {
      // Found by identity, as a bar below the newest may go first.
      shown.splice(shown.indexOf(bar), 1);
      draw();
    };
  }, [barStyle]);
  return null;
}
