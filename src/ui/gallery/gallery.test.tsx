/*
 * Renders the `show` export of each file in `shows/` and looks for its title, so new files join by
 * themselves.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Gallery } from './Gallery';
import type { Show } from './Show';

const shows = import.meta.glob<Show>('./shows/*.tsx', { eager: true, import: 'show' });

test.each(Object.values(shows))('$title can be drawn', (show) => {
  render(<Gallery show={show} />);
  expect(screen.getByText(show.title)).toBeTruthy();
});
