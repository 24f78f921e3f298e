/*
 * Builds the styles of the tab in layers at load time: `ownStyles` holds the texts and the
 * centring, `commonStyles` spreads it and adds the parts of a page, and `modalStyles` takes its
 * title from there. Each layer reads the one before, so their order must stay.
 */
import { StyleSheet } from 'react-native';
import { globalStyles, mixin, themes } from '@/ui';

const { zoom } = mixin;
const { normalTextColor, white } = themes.color;

/**
 * `mixin.line` is given a height 4 above the size, 26 for 22. `as const` keeps `'center'` a
 * literal, which the style types ask for.
 */
const text = (font: typeof mixin.boldFont, size: number) =>
  ({
    ...font(size, normalTextColor, 1),
    lineHeight: mixin.line(size, size + 4),
    textAlign: 'center',
  }) as const;

export const ownStyles = StyleSheet.create({
  container: globalStyles.container,
  h1: text(mixin.boldFont, 22),
  h2: text(mixin.boldFont, 16),
  h3: text(mixin.mediumFont, 13),
  h4: text(mixin.regularFont, 12),
  center: { alignItems: 'center', justifyContent: 'center' },
});

export const commonStyles = StyleSheet.create({
  ...ownStyles,
  top: { ...ownStyles.center, minHeight: zoom(56), paddingHorizontal: zoom(20) },
  title: { ...ownStyles.h2, textTransform: 'uppercase' },
  content: { flexGrow: 1, paddingHorizontal: zoom(12) },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  /** Three fit a row of the grid. */
  cell: { width: '33.33%' },
  bottom: { ...ownStyles.center, paddingVertical: zoom(12) },
});

/** The sheets that drop from the top edge. */
export const modalStyles = StyleSheet.create({
  sheet: {
    height: zoom(405),
    backgroundColor: white,
    borderBottomLeftRadius: zoom(20),
    borderBottomRightRadius: zoom(20),
    boxShadow: '0 4px 18px rgba(0, 0, 0, 0.22)',
  },
  content: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: zoom(10),
    ...mixin.padding(zoom(14), zoom(20), 0),
  },
  title: { ...commonStyles.title, flex: 1 },
  wheels: { flex: 1, ...mixin.margin(zoom(10), zoom(20), zoom(16)) },
  wheel: { width: zoom(90) },
});

/**
 * White at 60 per cent, so what lies beneath still shows through.
 */
export const modalOverlayStyle = { backgroundColor: 'rgba(255, 255, 255, 0.6)' };

export const wheelItemStyle = { selectedItemColor: themes.color.red };
