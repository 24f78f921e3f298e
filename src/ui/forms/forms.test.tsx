/*
 * Checks the form widgets through the roles, labels and checked states that a screen reader gets,
 * by firing clicks and keys at them. The share test answers a dialog of the simulated phone
 * instead. Callbacks are recorded, so what is reported can be compared with what is expected.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { createRef } from 'react';
import { expect, test, vi } from 'vitest';
import { RemindMode } from '@/app/config/reminders';
import { thePhone } from '../../../sim/testing/phone';
import { AlertMenu } from './AlertMenu';
import { CodeInput, type CodeInputHandle } from './CodeInput';
import { Share } from './Share';
import { Switch } from './Switch';

test('a switch asks for the other position and keeps to its value', () => {
  const onConfirm = vi.fn();
  render(<Switch value={false} onConfirm={onConfirm} accessibilityLabel="Weather" />);
  const weather = screen.getByRole('switch', { name: 'Weather' });
  fireEvent.click(weather);
  expect(onConfirm).toHaveBeenCalledWith(true);
  // The test passes no new `value`, so the switch has to stay off.
  expect(weather.ariaChecked).toBe('false');
});

test.each([
  [undefined, 5],
  [[RemindMode.RING, RemindMode.DOUBLE_RING], 2],
  [[], 0],
])('of the ways to alert %j, %i are shown', (supportModes, count) => {
  // `MUTE` is not among the menu's ways, so none is marked. An omitted list shows all five, an
  // empty one none.
  render(<AlertMenu value={RemindMode.MUTE} supportModes={supportModes} />);
  expect(screen.queryAllByRole('radio')).toHaveLength(count);
});

test('the chosen way to alert can be told from the others without seeing it', () => {
  render(<AlertMenu value={RemindMode.VIBRATION} />);
  const checked = screen.getAllByRole('radio').filter(({ ariaChecked }) => ariaChecked === 'true');
  expect(checked.map(({ ariaLabel }) => ariaLabel)).toEqual(['Vibrate']);
});

test('a code takes one character a box', () => {
  const codes: string[] = [];
  const code = createRef<CodeInputHandle>();
  render(<CodeInput ref={code} codeLength={3} onFulfill={(text) => codes.push(text)} />);
  const type = (...keys: string[]) => {
    for (const key of keys) fireEvent.keyDown(screen.getByLabelText('Code'), { key });
  };
  type('a', '-', '7', 'Shift', 'b');
  expect(codes).toEqual(['A7B']);
  // Pressing the second box cuts A7B to A; then x gives AX, Backspace A, and y and z AYZ.
  fireEvent.click(screen.getByRole('button', { name: /^2/ }));
  type('x', 'Backspace', 'y', 'z');
  expect(codes).toEqual(['A7B', 'AYZ']);
  // Without the clearing, the full code would refuse the digits and AYZ would stay last.
  act(() => code.current?.clear());
  type('1', '2', '3');
  expect(codes.at(-1)).toBe('123');
});

test.each([
  ['Messages', 'shared'],
  ['Close', 'userDismissed'],
])('the share sheet, left by %s, ends as %s', async (button, expected) => {
  const outcome = vi.fn();
  Share.share(
    { url: 'https://example.com/face' },
    () => outcome('shared'),
    ({ error }) => outcome(error),
  );
  // Waiting comes first because the `?.` below would silently skip the press if no dialog were
  // open yet.
  await waitFor(() => expect(thePhone().dialogs.open).toHaveLength(1));
  thePhone().dialogs.open[0]?.press(button);
  await waitFor(() => expect(outcome).toHaveBeenCalledWith(expected));
});
