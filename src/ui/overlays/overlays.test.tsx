/*
 * Checks overlays, loading layers, toasts and the blocking spinner against a host that is rendered
 * anew before each test. Time is faked, so time-outs and fades run only when a test advances the
 * clock. The piles behind the host are module state that outlives a test, so the tests take off
 * what they have shown.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AppActions } from '@/app/store/actions/AppActions';
import { rootReducer } from '@/app/store/rootReducer';
import { BlockModal } from './BlockModal';
import { IToast } from './IToast';
import { Layer } from './Layer';
import { LoadingActivityIndicator } from './LoadingActivityIndicator';
import { OverlayHost } from './OverlayHost';
import { OverlayStack, type ShownOverlay } from './OverlayStack';

beforeEach(() => {
  // Comes before the render, so that timers started while drawing are already fake ones.
  vi.useFakeTimers();
  render(
    <OverlayHost>
      <Text>The page</Text>
    </OverlayHost>,
  );
});
afterEach(() => vi.useRealTimers());

/**
 * Moves the clock within `act`, so the redraws that timers cause are done before the next
 * expectation.
 */
const after = (ms: number) => act(() => vi.advanceTimersByTime(ms));
/**
 * Answers those of the given texts that are on the screen, in the order given and not in that of
 * the pile.
 */
const shown = (...texts: string[]) => texts.filter((text) => screen.queryByText(text));
/**
 * `hidden` is needed because a covered layer is marked `aria-hidden`, and role queries would pass
 * over its spinner.
 */
const spinners = () => screen.queryAllByRole('progressbar', { hidden: true }).length;

test('overlays go newest first, or by the one that was meant', () => {
  const overlays: ShownOverlay[] = [];
  for (const text of ['one', 'two', 'three'])
    act(() => void overlays.push(OverlayStack.show(<Text>{text}</Text>)));
  act(() => OverlayStack.hide());
  expect(shown('one', 'two', 'three')).toEqual(['one', 'two']);
  // Takes off the lowest one while `two` still lies above it.
  act(() => overlays[0]?.hide());
  expect(shown('one', 'two')).toEqual(['two']);
  act(() => OverlayStack.hide());
  // The stack is empty by now; one more call must do nothing.
  act(() => OverlayStack.hide());
  expect(shown('one', 'two')).toEqual([]);
});

test('neither a layer that comes nor what it uncovers takes a press at first, also while it fades', () => {
  // Judged by an element with that test id, which the host draws for a while after the front layer
  // has changed.
  const takesPresses = () => !screen.queryByTestId('just opened');
  const layer = (open: boolean) => <Layer open={open}>{null}</Layer>;
  expect(takesPresses()).toBe(true);
  // A second tree beside the host's: the layer reaches the host through the shared pile, not
  // through a parent.
  const { rerender } = render(layer(true));
  expect(takesPresses()).toBe(false);
  after(300);
  expect(takesPresses()).toBe(true);
  // Still mounted but no longer open, as during a fade: the page becomes the front again and is
  // guarded in its turn.
  rerender(layer(false));
  expect(takesPresses()).toBe(false);
  after(300);
  expect(takesPresses()).toBe(true);
});

test.each([
  ['its time-out', () => after(2000)],
  ['its owner', () => act(() => LoadingActivityIndicator.hide())],
])('a loading layer ended by %s leaves a card alone that was shown later', (_, end) => {
  // The card comes later and lies on top, so an end that simply took the newest overlay would
  // remove the card.
  act(() => LoadingActivityIndicator.show(2000));
  act(() => OverlayStack.show(<Text>A card</Text>));
  end();
  expect(spinners()).toBe(0);
  expect(shown('A card')).toEqual(['A card']);
  act(() => OverlayStack.hide());
});

test('a loading layer that someone else took off is not hidden in place of one that is up', () => {
  act(() => LoadingActivityIndicator.show());
  act(() => LoadingActivityIndicator.show());
  // Takes the second loading layer off behind the indicator's back. `hide` must drop that one from
  // its own list and take the first.
  act(() => OverlayStack.hide());
  act(() => LoadingActivityIndicator.hide());
  expect(spinners()).toBe(0);
});

// The second `show` at 1000 cancels the first time-out and sets its own for 3000. At 2500 both
// layers are up; at 3000 the second goes, and the first stays until it is hidden by hand.
test('only the latest time-out of the loading layer counts', () => {
  act(() => LoadingActivityIndicator.show(2000));
  after(1000);
  act(() => LoadingActivityIndicator.show(2000));
  after(1500);
  expect(spinners()).toBe(2);
  after(500);
  expect(spinners()).toBe(1);
  act(() => LoadingActivityIndicator.hide());
  after(10_000);
  expect(spinners()).toBe(0);
});

// `first` runs from 0 to 2000 and `second` from 500 to 2500, so at 2000 only `second` is left.
test('each toast goes when its own time is over', () => {
  const done = vi.fn();
  act(() => IToast.showWithCompleted('first', 2000, done));
  after(500);
  act(() => IToast.show('second'));
  after(1500);
  expect(shown('first', 'second')).toEqual(['second']);
  expect(done).toHaveBeenCalledOnce();
  after(500);
  expect(shown('first', 'second')).toEqual([]);
});

// `done` belongs to a toast that has gone; without a toast there is no timer to call it.
test('an empty toast shows nothing and never completes', () => {
  const done = vi.fn();
  act(() => IToast.showWithCompleted('', 100, done));
  after(1000);
  expect(screen.queryByRole('status')).toBeNull();
  expect(done).not.toHaveBeenCalled();
});

test('the app waits while anything is loading', () => {
  const store = configureStore({
    reducer: rootReducer,
    middleware: (defaults) => defaults({ serializableCheck: false }),
  });
  const load = (step: number) => act(() => store.dispatch(AppActions.loading(step)));
  render(
    <Provider store={store}>
      <BlockModal />
    </Provider>,
  );
  // The count goes 1, 2, 1, 0 and must stay at 0 on the fifth step: at -1, the last step would
  // only bring it back to 0 and leave the app uncovered.
  const covered = [1, 1, -1, -1, -1, 1].map((step) => {
    load(step);
    return spinners() > 0;
  });
  expect(covered).toEqual([true, true, true, false, false, true]);
});
