/*
 * Checks the menu through a full round of opening, choosing and closing, and the arithmetic of
 * `placePanel` on a small window.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { OverlayHost } from '../overlays/OverlayHost';
import { Menu } from './Menu';
import { MenuOption } from './MenuOption';
import { MenuOptions } from './MenuOptions';
import { MenuTrigger } from './MenuTrigger';
import { placePanel } from './placePanel';

test('a menu opens, answers the chosen option and closes', async () => {
  const onSelect = vi.fn();
  // The host is needed: `Layer` itself renders nothing, and only the host draws what it was given.
  render(
    <OverlayHost>
      <Menu>
        <MenuTrigger accessibilityLabel="Size">
          <Text>Small</Text>
        </MenuTrigger>
        <MenuOptions>
          <MenuOption text="Large" onSelect={onSelect} />
        </MenuOptions>
      </Menu>
    </OverlayHost>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Size' }));
  fireEvent.click(screen.getByRole('menuitem', { name: 'Large' }));
  expect(onSelect).toHaveBeenCalledOnce();
  // Waits, since the panel may still be drawn for its fade after the menu has closed.
  await waitFor(() => expect(screen.queryByText('Large')).toBeNull());
});

const phone = { width: 375, height: 667 };
const panel = { width: 200, height: 150 };

// Fourth row: below would end at 638 + 150 + 8 = 796, past 667, so the panel goes above, at 600 -
// 150 - 8 = 442. Last row: above would be -138, so it goes below, at 58, and left is raised from
// -50 to 8.
test.each([
  ['over', { x: 40, y: 100 }, { left: 40, top: 100 }],
  ['over', { x: 300, y: 640 }, { left: 167, top: 509 }],
  ['bottom', { x: 100, y: 100 }, { left: 50, top: 138 }],
  ['bottom', { x: 100, y: 600 }, { left: 50, top: 442 }],
  ['top', { x: 0, y: 20 }, { left: 8, top: 58 }],
] as const)('a panel %s %j lies at %j', (placement, corner, expected) => {
  const anchor = { ...corner, width: 100, height: 30 };
  expect(placePanel(anchor, panel, phone, placement)).toEqual(expected);
});
