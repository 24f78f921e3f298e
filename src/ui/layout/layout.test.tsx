/*
 * Tests the keyboard page, the toast's place above the keyboard and the guard around failing
 * pages, in a simulated phone. The keyboard tests first ask the phone's Keyboard module for an
 * on-screen keyboard, then focus a field and wait, since the news of it arrives later.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { TextInput } from 'react-native';
import { expect, test, vi } from 'vitest';
import { thePhone } from '../../../sim/testing/phone';
import { IToast } from '../overlays/IToast';
import { OverlayHost } from '../overlays/OverlayHost';
import { guarded } from './GuardedPage';
import { KeyboardSafeAreaView } from './KeyboardSafeAreaView';

test('a page hears of the keyboard, and a tap beside the fields hides it', async () => {
  thePhone().module<{ want: (on: boolean) => void }>('Keyboard').want(true);
  const heard: boolean[] = [];
  render(
    <KeyboardSafeAreaView onToggle={(covered) => heard.push(covered)} testID="page">
      <TextInput aria-label="Name" />
    </KeyboardSafeAreaView>,
  );
  act(() => screen.getByLabelText('Name').focus());
  await waitFor(() => expect(heard).toEqual([true]));
  // A tap in the field itself must leave the focus alone; only the next one, on the page, may take
  // it away.
  fireEvent.click(screen.getByLabelText('Name'));
  expect(document.activeElement).toBe(screen.getByLabelText('Name'));
  fireEvent.click(screen.getByTestId('page'));
  await waitFor(() => expect(heard).toEqual([true, false]));
  expect(document.activeElement).toBe(document.body);
});

test('a toast stands above the keyboard', async () => {
  thePhone().module<{ want: (on: boolean) => void }>('Keyboard').want(true);
  render(
    <OverlayHost>
      <TextInput aria-label="Name" />
    </OverlayHost>,
  );
  // The long duration keeps the toast standing while the keyboard comes up.
  act(() => IToast.show('Please enter your name', 60_000));
  const column = screen.getByRole('status').closest<HTMLElement>('[style*="bottom"]');
  // Reads the style anew at each call, so that `waitFor` can see it change from 30.
  const height = () => parseFloat(column?.style.bottom ?? '');
  expect(height()).toBe(30);
  act(() => screen.getByLabelText('Name').focus());
  await waitFor(() => expect(height()).toBeGreaterThan(200));
});

test('a page stands above the keyboard that its first field brings', async () => {
  thePhone().module<{ want: (on: boolean) => void }>('Keyboard').want(true);
  const page = (
    <KeyboardSafeAreaView testID="page">
      <TextInput autoFocus />
    </KeyboardSafeAreaView>
  );
  // The host is mounted empty first, so its effects have run before the field takes the focus on
  // being mounted.
  const { rerender } = render(<OverlayHost>{null}</OverlayHost>);
  rerender(<OverlayHost>{page}</OverlayHost>);
  const avoiding = screen.getByTestId('page').closest<HTMLElement>('[style*="padding-bottom"]');
  await waitFor(() => expect(parseFloat(avoiding?.style.paddingBottom ?? '')).toBeGreaterThan(200));
});

test.each([
  ['BACK', true],
  ['REFRESH', false],
])('a page that fails while it is drawn offers %s', (way, canGoBack) => {
  // React writes caught errors to the console, which would clutter the output of a test that fails
  // on purpose.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  let isBroken = true;
  const Page = () => {
    if (isBroken) throw new Error('a value of another form');
    return 'The page';
  };
  const navigation = { canGoBack: () => canGoBack, goBack: vi.fn() };
  render(guarded({ navigation, children: <Page /> }));
  screen.getByText('Something went wrong. Please try again.');
  // Mended before the click, so that a second attempt at drawing can succeed.
  isBroken = false;
  fireEvent.click(screen.getByText(way));
  // With a way back the guard only has to call `goBack` once; without one the same page must
  // appear again.
  if (canGoBack) expect(navigation.goBack).toHaveBeenCalledOnce();
  else screen.getByText('The page');
});
