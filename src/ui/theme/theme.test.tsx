/*
 * Checks the scale, type sizes and margin shorthands. The theme reads the window once, while its
 * modules load, so `themeOn` sets the size before it imports them.
 */
import { expect, test, vi } from 'vitest';

// Each window loads the framework anew.
async function themeOn(width: number, height: number) {
  for (const [side, value] of Object.entries({ clientWidth: width, clientHeight: height }))
    Object.defineProperty(document.documentElement, side, { value, configurable: true });
  // Otherwise the second window would get the modules, and the scale, of the first.
  vi.resetModules();
  const [{ scale }, { themes }, { mixin }] = await Promise.all([
    import('./scale'),
    import('./themes'),
    import('./mixin'),
  ]);
  return { scale, themes, mixin };
}

// The tighter side decides: 320 × 568 gives 568 / 667 = 0.8516, less than 320 / 375, and below
// 0.86 the small type is 16.
test.each([
  [375, 667, { scale: 1, small: 14 }],
  [320, 568, { scale: 0.8516, small: 16 }],
  [360, 740, { scale: 0.96, small: 14 }],
  [414, 896, { scale: 1.104, small: 14 }],
])('a window of %d × %d is drawn at its scale', async (width, height, { scale, small }) => {
  const theme = await themeOn(width, height);
  expect(theme.scale).toBeCloseTo(scale, 4);
  expect(theme.themes.fontSize.small).toBe(small);
  expect(theme.mixin.boldFont(18).lineHeight).toBeCloseTo(18 * scale, 2);
});

test('margins and paddings take one to four values, from the top clockwise', async () => {
  const { mixin } = await themeOn(375, 667);
  // Values come in the order the mixin writes them: top, right, bottom, left.
  const sides = (style: object) => Object.values(style);
  expect(sides(mixin.margin(4))).toEqual([4, 4, 4, 4]);
  expect(sides(mixin.margin(4, 8))).toEqual([4, 8, 4, 8]);
  expect(sides(mixin.padding(1, 2, 3))).toEqual([1, 2, 3, 2]);
});
