/*
 * Tests the alert card, the text question and the process card in a DOM, finding dialogs and
 * buttons by role. Before each test a page wrapped by `connectAlert` is mounted under the overlay
 * host and the provider, and leaves its operations in a variable that the tests call. The alert
 * itself lives in module state that all tests share, so each one ends by closing what is left.
 */
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { OverlayHost } from '../overlays/OverlayHost';
import type { AlertOptions } from './AlertOptions';
import { AlertProcessView } from './AlertProcessView';
import { AlertProvider } from './AlertProvider';
import type { AlertOperations } from './alertState';
import { APVNavigationStyle } from './APVNavigationStyle';
import { askText } from './askText';
import { connectAlert } from './connectAlert';

let operations: AlertOperations;
const Page = connectAlert(function Page(props: AlertOperations) {
  operations = props;
  return <Text>The page</Text>;
});

beforeEach(() => {
  render(
    <OverlayHost>
      <AlertProvider>
        <Page />
      </AlertProvider>
    </OverlayHost>,
  );
});
// Unmounting the page would not empty the module state, and the next test would begin with this
// one's card.
afterEach(() => act(() => operations.closeAlert()));

const alert = (options: AlertOptions) => act(() => operations.alert(options));
/**
 * Gives null without a dialog and throws when there are two, so each use also checks that cards do
 * not pile up.
 */
const card = () => screen.queryByRole('alertdialog');
const press = (name: string) =>
  fireEvent.click(within(screen.getByRole('alertdialog')).getByRole('button', { name }));

test('the title and the message are joined with blanks', () => {
  alert({ labels: ['Are you sure', 'you want to logout?'], message: ['No data', 'is lost.'] });
  // `textContent` sets the two elements side by side, hence no blank in 'logout?No'.
  expect(card()?.textContent).toBe('Are you sure you want to logout?No data is lost.');
});

test.each([
  ['OK', ['confirm']],
  ['Close', ['cancel']],
])('%s calls once, however often it is pressed, and closes', (name, expected) => {
  const heard: string[] = [];
  alert({
    confirm: true,
    cancel: true,
    onConfirm: () => heard.push('confirm'),
    onCancel: () => heard.push('cancel'),
  });
  // Looked up before the presses: the second must hit the same element although the first has
  // already closed the card in the state.
  const button = screen.getByRole('button', { name });
  act(() => [1, 2].forEach(() => fireEvent.click(button)));
  expect(heard).toEqual(expected);
  expect(card()).toBeNull();
});

test('an alert that a button opens stays, and takes no press at first', async () => {
  const takesPresses = () => !screen.queryByTestId('just opened');
  alert({
    labels: ['First'],
    confirm: true,
    // Opens the second card while the first is still answering; the close that follows must not
    // take the second away.
    onConfirm: () => operations.alert({ labels: ['Second'], confirm: true }),
  });
  await waitFor(() => expect(takesPresses()).toBe(true));
  press('OK');
  expect(card()?.textContent).toBe('Second');
  expect(takesPresses()).toBe(false);
  // The event is sent to the button itself without any hit testing, so it counts even this early.
  press('OK');
  expect(card()).toBeNull();
});

test('another alert and the back key take the card away without a call', () => {
  // One mock serves both cards, so the last check covers the replaced one and the one closed by
  // the key.
  const onCancel = vi.fn();
  alert({ labels: ['First'], cancel: true, onCancel });
  alert({ labels: ['Second'], cancel: true, onCancel });
  expect(card()?.textContent).toBe('Second');
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(card()).toBeNull();
  expect(onCancel).not.toHaveBeenCalled();
});

test('the back key cancels a question for a text', async () => {
  const answered = vi.fn();
  const question = { title: 'Email', message: 'Your address', cancel: 'Cancel', ok: 'OK' };
  // `void` keeps the promise from `act`, which would otherwise take the callback for an
  // asynchronous one.
  act(() => void askText(question).then(answered));
  fireEvent.change(screen.getByLabelText('Your address'), { target: { value: 'robin@' } });
  // The asynchronous `act` gives the promise's `then` time to run before the checks.
  await act(async () => fireEvent.keyDown(document.body, { key: 'Escape' }));
  expect(card()).toBeNull();
  // The typed 'robin@' is dropped.
  expect(answered).toHaveBeenCalledExactlyOnceWith(undefined);
});

test('a process card waits after confirm, until its owner steps on', () => {
  const onConfirm = vi.fn();
  const busy = () => screen.getByRole('alertdialog').ariaBusy;
  const view = render(<AlertProcessView contents={['Reset?']} needLoading onConfirm={onConfirm} />);
  press('OK');
  press('OK');
  expect(onConfirm).toHaveBeenCalledOnce();
  expect(busy()).toBe('true');
  // 'Done' differs from 'Reset?', which makes this a new step: the spinner stops and the given
  // style leaves only OK.
  view.rerender(
    <AlertProcessView contents={['Done']} navigationStyle={APVNavigationStyle.CONFIRM} />,
  );
  expect(busy()).toBe('false');
  expect(screen.getAllByRole('button').map((button) => button.ariaLabel)).toEqual(['OK']);
});
