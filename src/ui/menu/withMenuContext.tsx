import type { ComponentType } from 'react';
import { useMenu, type MenuActions } from './MenuContext';

export interface MenuController {
  ctx: { menuActions: MenuActions };
}

// An agreed name without a caller here.
/** Hands a component the controller of the menu that it stands in. */
export function withMenuContext<Props extends MenuController>(Part: ComponentType<Props>) {
  return function WithMenu(props: Omit<Props, keyof MenuController>) {
    const menuActions = useMenu();
    return <Part {...(props as Props)} ctx={{ menuActions }} />;
  };
}
