import { StyleSheet } from 'react-native';
import { mixin, themes } from '@/ui';

const { zoom } = mixin;
const { color, fontSize } = themes;

const bold = (size: number) => ({
  ...mixin.boldFont(size),
  lineHeight: mixin.line(size, size + 4),
});
const bordered = { borderWidth: 1, borderColor: color.borderColor, borderRadius: zoom(12) };
const value = { ...mixin.regularFont(14), lineHeight: zoom(18), textAlign: 'right' } as const;

export const formStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: zoom(8),
    paddingVertical: zoom(12),
  },
  label: { ...bold(fontSize.small), flexShrink: 1 },
  box: {
    ...bordered,
    justifyContent: 'center',
    height: zoom(24),
    minWidth: zoom(108),
    maxWidth: zoom(208),
    paddingHorizontal: zoom(10),
  },
  value,
  /** A text field that fills a box. */
  input: { ...value, flex: 1, minWidth: 0, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
  switch: { alignItems: 'flex-end' },
});

export const pickerStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: zoom(8),
    paddingTop: zoom(12),
  },
  label: { ...bold(fontSize.middle), flexShrink: 1, paddingTop: zoom(2) },
  box: { ...bordered, overflow: 'hidden' },
  wheel: { width: zoom(128), height: zoom(200) },
  wheels: { width: zoom(150), height: zoom(260) },
  item: { fontSize: 16 },
});

export const operationStyles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: zoom(15) },
  button: {
    ...bordered,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: zoom(80),
    height: zoom(24),
    paddingHorizontal: zoom(8),
  },
  text: bold(fontSize.verySmall),
  selected: { backgroundColor: color.borderColor, borderWidth: 0 },
  selectedText: { color: color.white },
});
