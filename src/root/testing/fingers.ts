import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach } from 'vitest';
import { stateStore } from '@/app/store/stateStore';
import { toasts } from '@/ui/overlays/layers';
import { atRest } from '../../../sim/testing/atRest';

// By label and text alone: roles take long to find on whole pages.

/** Longer than a page takes no press while it draws anew. */
const PAUSE_MS = 15;

// A short message stays until the next press and no longer, however slow or quick the machine is.
const { remove } = toasts;
const clearToasts = () => toasts.shown().forEach(({ key }) => remove(key));
beforeEach(() => {
  clearToasts();
  toasts.remove = () => {};
});
afterEach(() => void (toasts.remove = remove));

/** Until the app waits for nothing and nothing blocks the screen any more. */
export async function settled(): Promise<void> {
  do await atRest(PAUSE_MS, act);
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

type Target = string | RegExp | HTMLElement;

/** Presses once the app is at rest, and doesn't wait for what comes of it. */
export async function tap(target: Target): Promise<void> {
  const find = async () => (target instanceof HTMLElement ? target : found(target));
  await find();
  await atRest(1, act);
  const element = await find();
  await act(async () => {
    clearToasts();
    fireEvent.click(element);
  });
}

export async function press(...targets: Target[]): Promise<void> {
  for (const target of targets) {
    await tap(target);
    await settled();
  }
}

/** Fills in the fields of these labels. */
export async function type(fields: Record<string, string>): Promise<void> {
  for (const [label, value] of Object.entries(fields))
    fireEvent.change(await found(label), { target: { value } });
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
