import { NavigationContext } from '@react-navigation/native';
import { memo, useContext, useEffect, useEffectEvent, useState } from 'react';
import { WATCH } from '@/app/config/categories';
import { useAppEvent } from '@/app/events/useAppEvent';
import type { LocalState } from '@/app/store/types/local';
import { onBackKey } from '@/platform/backKey';
import { mixin } from '../theme/mixin';
import { getSettingSwitch } from './settingSwitch';
import {
  optionsOf,
  type SideTab,
  type SideTabConfig,
  type SideTabEntry,
  type SideTabPage,
} from './SideTabOptions';
import { SideTabView } from './SideTabView';

interface SideTabShellProps {
  device: LocalState['device'];
  deviceCategory: string;
  isBottleConnect: boolean;
  status: string;
  routes: Readonly<Record<string, SideTabPage>>;
  config: SideTabConfig;
  /** The shell's place in the list of another one. */
  own: SideTabEntry | undefined;
  /** Where a shell inside another one goes back to. */
  leaveTo: (() => void) | undefined;
}

const { zoom } = mixin;

/** After a sign-out it keeps showing what it showed last. */
const keepsStill = (_: SideTabShellProps, next: SideTabShellProps) =>
  next.status === 'Unauthorized';

/** Keeps which page is the current one and whether it is open; devices that go close it. */
export const SideTabShell = memo(function SideTabShell(props: SideTabShellProps) {
  const { device, deviceCategory, isBottleConnect, routes, config, own, leaveTo } = props;
  const navigation = useContext(NavigationContext);
  const names = config.order ?? Object.keys(routes);
  const [current, setCurrent] = useState(config.initialRouteName ?? names[0] ?? '');
  const [spread, setSpread] = useState(false);
  const [deviceId, setDeviceId] = useState<string | null>();

  const [linked, setLinked] = useState({ watch: device.isConnect, bottle: isBottleConnect });
  if (linked.watch !== device.isConnect || linked.bottle !== isBottleConnect) {
    setLinked({ watch: device.isConnect, bottle: isBottleConnect });
    const watchLeft = deviceCategory === WATCH && linked.watch && !device.isConnect;
    if (watchLeft) setDeviceId(device.uuid);
    if (watchLeft || linked.bottle !== isBottleConnect) setSpread(false);
  }

  const goBack = () => {
    if (spread) setSpread(false);
    else if (leaveTo) leaveTo();
    else navigation?.goBack();
  };
  const quit = () => navigation?.goBack();

  // Under another screen or behind another tab, a page may close but nothing is left.
  const seen = () => navigation?.isFocused() ?? true;
  useAppEvent('settingsPressed', () => {
    if (spread || seen()) goBack();
  });
  const onBack = useEffectEvent(() => {
    if (!seen()) return false;
    // The list of a home's own tab has nothing behind it: the key is left to the app, as on the other tabs.
    if (!spread && !leaveTo && !navigation?.canGoBack()) return false;
    goBack();
    return true;
  });
  useEffect(() => onBackKey(() => onBack()), []);

  const tabs = names.flatMap((name): SideTab[] => {
    const Page = routes[name];
    return Page ? [{ name, Page, options: optionsOf(Page.navigationOptions) }] : [];
  });
  const shown = tabs.filter(
    ({ options: { filterCondition } }) =>
      !filterCondition || getSettingSwitch() || filterCondition(),
  );
  const press = ({ name, options }: SideTab) => {
    if (spread && name === current) {
      goBack();
    } else if (options.tabBarOnPress) {
      options.tabBarOnPress();
    } else {
      setCurrent(name);
      setSpread(true);
    }
  };

  const ownWidth = (own && optionsOf(own).lineSpreadWidth) ?? 0;
  const fullWidth = zoom(375) - (config.notRoot ? ownWidth + zoom(20) : 0);
  return (
    <SideTabView
      config={config}
      tabs={tabs}
      shown={shown}
      current={current}
      page={{ spread, fullWidth, deviceId, goBack, onSpread: () => setSpread(true), quit }}
      onPress={press}
      onLeave={config.notRoot || config.iot ? undefined : quit}
    />
  );
}, keepsStill);
