/*
 * Renders the basic components into a browser-like document and checks them through roles and
 * spoken names, as a screen reader would meet them. The cases cover which buttons appear, in what
 * order, which handler each one calls, and when a pressable counts as a button at all.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { Icon } from '../icons/Icon';
import { HeaderContentBlock } from './HeaderContentBlock';
import { NavigationButtons } from './NavigationButtons';
import { SkipButton } from './SkipButton';
import { Touchable } from './Touchable';

/**
 * The spoken names of the buttons in document order; an empty list when there are none, since the
 * query does not throw.
 */
const names = () => screen.queryAllByRole('button').map((button) => button.ariaLabel);

// The first case names `cancel` before `next` and still expects Next first: the component sets the
// order, not the caller. The last one has four flags and so expects no buttons.
test.each([
  [{ cancel: true, next: true }, ['Next', 'Close']],
  [{ prev: true, confirm: true }, ['Back', 'OK']],
  [{ prev: true, next: true, cancel: true, confirm: true }, []],
])('navigation buttons %j stand as %j', (flags, expected) => {
  render(<NavigationButtons {...flags} />);
  expect(names()).toEqual(expected);
});

test('back and close cancel, next and confirm go on', () => {
  const heard: string[] = [];
  const answers = { onOK: () => heard.push('ok'), onCancel: () => heard.push('cancel') };
  // The clicks follow the row, which is back, next, close; hence cancel, ok, cancel.
  render(<NavigationButtons prev next cancel {...answers} />);
  for (const button of screen.getAllByRole('button')) fireEvent.click(button);
  expect(heard).toEqual(['cancel', 'ok', 'cancel']);
});

test('a pressable is enabled exactly when it hears a press', () => {
  const onLongPress = vi.fn();
  const { rerender } = render(<Touchable onLongPress={onLongPress} accessibilityLabel="Hold" />);
  expect(screen.getByRole('button', { name: 'Hold' }).ariaDisabled).toBeNull();
  // With the handler gone the role goes too, so the query by role finds nothing.
  rerender(<Touchable accessibilityLabel="Hold" />);
  expect(screen.queryByRole('button')).toBeNull();
});

test('an icon is a button only with something to do', () => {
  const { rerender } = render(<Icon name="ioniconArrowBack" />);
  expect(names()).toEqual([]);
  rerender(<Icon name="ioniconArrowBack" onPress={() => {}} />);
  expect(names()).toEqual(['Back']);
});

test('the skip button skips', () => {
  const skip = vi.fn();
  render(<SkipButton onClick={skip} />);
  fireEvent.click(screen.getByRole('button', { name: 'SKIP' }));
  expect(skip).toHaveBeenCalledOnce();
});

test('empty title lines are left out', () => {
  const { container } = render(
    <HeaderContentBlock headerLabels={['', 'Pairing']} contentLabels={['Keep ', 'it near']} />,
  );
  // The selector picks out the texts. The list of contents arrives as one text, joined without a
  // separator, so its parts bring their own spaces.
  expect([...container.querySelectorAll('[dir]')].map((text) => text.textContent)).toEqual([
    'Pairing',
    'Keep it near',
  ]);
});
