/*
 * Keeps the list of phone apps for one mounted page and sends its changes through ble. The list
 * lives in a small watched store that React subscribes to, and both reading and changing go
 * through onPhone, which is built on that store. A change comes as a pair: a function from the old
 * list to the new, and the call that sends it.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { RemindAppItem } from '@/app/config/notifications';
import { shownAtOnce } from '@/app/store/shownAtOnce';
import { whileLoading } from '@/app/store/whileLoading';
import { watched } from '@/app/utils/watched';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import type { ForwardedApp } from '@/device/contract/alerts';

interface AppList {
  apps: ForwardedApp[];
  /** What the button over the list does. */
  enablesAll: boolean;
}

/**
 * Goes by the first code unit alone, so Z (90) comes before a (97), and names with the same
 * initial keep their order. An empty name gives NaN, which counts as 0 and comes first.
 */
const byInitial = (one: ForwardedApp, other: ForwardedApp) =>
  (one.appName.charCodeAt(0) || 0) - (other.appName.charCodeAt(0) || 0);

/** The button changes only when it would have nothing left to do. */
function listOf(apps: ForwardedApp[], enablesAll: boolean): AppList {
  const on = apps.filter(({ isEnable }) => isEnable).length;
  // With 3 apps all on, the button disables; with 2 of 3 left on it still does, and only at 0 does
  // it turn to enabling.
  return { apps, enablesAll: on === 0 || (on < apps.length && enablesAll) };
}

const changed = (apps: ForwardedApp[], packageName: string, change: Partial<ForwardedApp>) =>
  apps.map((app) => (app.packageName === packageName ? { ...app, ...change } : app));

/** The phone's apps, and whether and how the watch tells of their notifications. */
export function useApplications() {
  const [{ shown, onPhone }] = useState(() => {
    const start = watched<AppList>({ apps: [], enablesAll: true });
    return { shown: start, onPhone: shownAtOnce(start) };
  });
  const list = useSyncExternalStore(shown.watch, shown.get);

  useEffect(() => {
    // The array is copied before it is sorted, and true lets a list with some apps on start with
    // the enabling button.
    const ask = async () => listOf([...(await ble.getApplications())].sort(byInitial), true);
    whileLoading(() => onPhone.read(ask)).catch(noop);
  }, [onPhone]);

  const changeOne = (
    { packageName }: ForwardedApp,
    change: Partial<ForwardedApp>,
    send: () => Promise<boolean>,
  ) =>
    onPhone.change(
      ({ apps, enablesAll }) => listOf(changed(apps, packageName, change), enablesAll),
      send,
    );

  const switchOne = (app: ForwardedApp, isEnable: boolean) =>
    changeOne(app, { isEnable }, () =>
      ble.setApplicationEnable({ packageName: app.packageName, isEnable }),
    );

  const switchAll = () => {
    // Fixed at the press, so that the new list and the call carry the same value.
    const isEnable = list.enablesAll;
    const all = ({ apps }: AppList) => ({
      apps: apps.map((app) => ({ ...app, isEnable })),
      enablesAll: !isEnable,
    });
    return whileLoading(() => onPhone.change(all, () => ble.setAllApplicationEnable(isEnable)));
  };

  /** The style that is shown, chosen once more, silences the app. */
  const chooseStyle = (app: ForwardedApp, chosen: RemindAppItem) => {
    const reminderType = chosen === app.reminderType ? RemindAppItem.MUTE : chosen;
    return changeOne(app, { reminderType }, () =>
      ble.setReminderType(app.packageName, reminderType),
    );
  };

  return { ...list, switchOne, switchAll, chooseStyle };
}
