import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { MenuOptions, mixin, screenStyles } from '@/ui';
import { useMenu } from '@/ui/menu/MenuContext';

const { zoom } = mixin;

/** A label and a wheel need this much, also on the narrow pages and in Russian. */
const NARROWEST = zoom(300);
const WIDEST = screenStyles.width - 16;

interface PopupProps {
  width?: number;
  children: (closeMenu: () => void) => ReactNode;
}

/** The panel that a row of a form opens. It stands inside that row's `Menu`. */
export function Popup({ width = 0, children }: PopupProps) {
  const { closeMenu } = useMenu();
  return (
    <MenuOptions style={[styles.panel, { width: Math.min(Math.max(width, NARROWEST), WIDEST) }]}>
      {children(closeMenu)}
    </MenuOptions>
  );
}

const styles = StyleSheet.create({
  panel: {
    paddingVertical: 0,
    paddingHorizontal: zoom(12),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#d3d5d9',
    borderRadius: zoom(14),
    boxShadow: 'none',
  },
});
