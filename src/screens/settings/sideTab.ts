import type { ComponentType } from 'react';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { Route } from '@/app/navigation/routes';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import type { SideTabOptions, SideTabPage, SideTabPageProps } from '@/ui/sideTabs/SideTabOptions';

/** A page with its row in a list of settings. The row is asked for anew whenever the list is drawn. */
export const sideTab = (
  Page: ComponentType<SideTabPageProps>,
  entry: () => SideTabOptions,
): SideTabPage => Object.assign(Page, { navigationOptions: entry });

/** A row that does something and has no page. */
export const actionTab = (entry: () => SideTabOptions & { tabBarOnPress: () => void }) =>
  sideTab(() => null, entry);

/** For the rows of what only some watches can do. */
export const lists = (protocol: string) => () => ble.isSupportProtocol(protocol);

/** For the rows that lead to a screen of its own. */
export const opens = (route: Route) => () => void stateStore.dispatch(navigateAction(route));
