import { createContext, useContext, type RefObject } from 'react';
import type { View } from 'react-native';

export interface MenuActions {
  openMenu: () => void;
  closeMenu: () => void;
}

interface OwnMenu extends MenuActions {
  opened: boolean;
  trigger: RefObject<View | null>;
  placement: MenuPlacement;
}

/** Over what was pressed, or beside it. */
export type MenuPlacement = 'over' | 'top' | 'bottom';

export const MenuContext = createContext<OwnMenu | null>(null);

/** The menu around a component, which it can open and close. */
export function useMenu(): OwnMenu {
  const menu = useContext(MenuContext);
  if (!menu) throw new Error('This stands only inside a Menu');
  return menu;
}
