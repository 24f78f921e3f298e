import { render, screen } from '@testing-library/react';
import { useLayoutEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { laterScreen, readLaterScreens, readScreen } from './laterScreen';

const Page = ({ title }: { title: string }) => title;

test('a screen whose code is still to be read draws as soon as it is there', async () => {
  const Later = laterScreen(async () => Page);
  const { container } = render(<Later title="Height" />);
  expect(container.textContent).toBe('');
  await screen.findByText('Height');
});

test('once the later screens were read they draw at once, though one of them could not be', async () => {
  let isReachable = false;
  const Lost = laterScreen(async () => {
    if (!isReachable) throw new Error('offline');
    return Page;
  });
  const Later = laterScreen(async () => Page);
  await readLaterScreens();
  expect(render(<Later title="Weight" />).container.textContent).toBe('Weight');
  isReachable = true;
  render(<Lost title="Birth" />);
  await screen.findByText('Birth');
});

test('a screen draws though its code came between its first drawing and the effects of that', async () => {
  const Later = laterScreen(async () => Page);
  const Reader = () => {
    useLayoutEffect(() => void readScreen(Later), []);
    return <Later title="Home" />;
  };
  // Not in the test's own time, which would leave none between the two.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  const place = document.createElement('div');
  const root = createRoot(place);
  root.render(<Reader />);
  await vi.waitFor(() => expect(place.textContent).toBe('Home'));
  root.unmount();
  vi.unstubAllGlobals();
});
