import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { laterScreen, readLaterScreens } from './laterScreen';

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
