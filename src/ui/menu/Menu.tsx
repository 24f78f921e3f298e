/*
 * Keeps whether one menu is open and shares that, with the trigger's ref and the placement,
 * through context; trigger, panel and options act on each other by it alone.
 */
import { useMemo, useRef, useState, type PropsWithChildren } from 'react';
import type { View } from 'react-native';
import { MenuContext, type MenuPlacement } from './MenuContext';

interface MenuProps {
  placement?: MenuPlacement;
}

/** A `MenuTrigger` and the `MenuOptions` that it opens. */
export function Menu({ placement = 'over', children }: PropsWithChildren<MenuProps>) {
  const trigger = useRef<View>(null);
  const [opened, setOpened] = useState(false);
  // The same object until `opened` or `placement` changes, so a mere redraw gives consumers no new
  // value.
  const menu = useMemo(
    () => ({
      opened,
      trigger,
      placement,
      openMenu: () => setOpened(true),
      closeMenu: () => setOpened(false),
    }),
    [opened, placement],
  );
  return <MenuContext.Provider value={menu}>{children}</MenuContext.Provider>;
}
