import type { ReactNode } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import type { RootState } from '@/app/store/types/RootState';
import type { SideTabConfig, SideTabEntry, SideTabPage, SideTabPageProps } from './SideTabOptions';
import { SideTabShell } from './SideTabShell';

const links = ({ local, iot, account }: RootState) => ({
  device: local.device,
  deviceCategory: local.deviceCategory,
  isBottleConnect: iot.ebrolt.lastConnectedDevice.isConnect,
  status: account.status,
});

/**
 * Builds a settings area: a list of pages that narrows to its icons while one of them is open beside it. With its own
 * place in a list, a shell can be a page of another one. The name of its back-key handler tells the shells apart only
 * for those who read the code: the one mounted last hears the key first.
 */
export function createSideTabNavigator<Own extends SideTabEntry | undefined = undefined>(
  routes: Readonly<Record<string, SideTabPage>>,
  config: SideTabConfig,
  _backKeyName: string,
  navigationOptions?: Own,
): ((props: Partial<SideTabPageProps>) => ReactNode) & { navigationOptions: Own } {
  const SideTabNavigator = ({ goBack }: Partial<SideTabPageProps>) => (
    <SideTabShell
      {...useSelector(links, shallowEqual)}
      routes={routes}
      config={config}
      own={navigationOptions}
      leaveTo={goBack}
    />
  );
  return Object.assign(SideTabNavigator, { navigationOptions: navigationOptions as Own });
}
