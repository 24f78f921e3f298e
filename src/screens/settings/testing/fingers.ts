import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { stateStore } from '@/app/store/stateStore';

// By label and text alone: roles take long to find on whole pages.

const pause = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 15)));

/** Until nothing blocks the screen any more. */
export async function settled(): Promise<void> {
  do await pause();
  while (stateStore.getState().control.loading > 0);
}

/** Of several things of that name, the one that lies on top. */
export const named = (name: string | RegExp): HTMLElement | undefined =>
  screen.queryAllByLabelText(name).at(-1) ?? screen.queryAllByText(name).at(-1);

export const found = (name: string | RegExp): Promise<HTMLElement> =>
  waitFor(
    () => {
      const element = named(name);
      if (!element) throw new Error(`The screen shows no ${name}`);
      return element;
    },
    { onTimeout: (error) => error },
  );

export async function press(...names: (string | RegExp)[]): Promise<void> {
  for (const name of names) {
    fireEvent.click(await found(name));
    await settled();
  }
}

export const isOn = (name: string): boolean => named(name)?.getAttribute('aria-checked') === 'true';

/** Turns a wheel by so many rows, or as far as it goes, and answers what it then stands on. */
export function turn(name: string, rows: number): string | null {
  const wheel = screen.getAllByLabelText(name).findLast(({ role }) => role === 'slider');
  if (!wheel) throw new Error(`The screen shows no wheel ${name}`);
  const stands = () => wheel.getAttribute('aria-valuetext');
  for (let left = Math.abs(rows), before; left > 0 && before !== stands(); left--) {
    before = stands();
    fireEvent.keyDown(wheel, { key: rows > 0 ? 'ArrowDown' : 'ArrowUp' });
  }
  return stands();
}
