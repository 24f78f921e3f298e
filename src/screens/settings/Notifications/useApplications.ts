import { useEffect, useRef, useState } from 'react';
import { RemindAppItem } from '@/app/config/notifications';
import { whileLoading } from '@/app/store/whileLoading';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import type { ForwardedApp } from '@/device/contract/alerts';

interface AppList {
  apps: ForwardedApp[];
  /** What the button over the list does. */
  enablesAll: boolean;
}

const byInitial = (one: ForwardedApp, other: ForwardedApp) =>
  (one.appName.charCodeAt(0) || 0) - (other.appName.charCodeAt(0) || 0);

/** The button changes only when it would have nothing left to do. */
function listOf(apps: ForwardedApp[], enablesAll: boolean): AppList {
  const on = apps.filter(({ isEnable }) => isEnable).length;
  return { apps, enablesAll: on === 0 || (on < apps.length && enablesAll) };
}

const changed = (apps: ForwardedApp[], packageName: string, change: Partial<ForwardedApp>) =>
  apps.map((app) => (app.packageName === packageName ? { ...app, ...change } : app));

/** The phone's apps, and whether and how the watch tells of their notifications. */
export function useApplications() {
  const [list, setList] = useState<AppList>({ apps: [], enablesAll: true });
  /** The switches as the phone has them; a row may be ahead of it. */
  const held = useRef(new Map<string, boolean>());

  useEffect(() => {
    whileLoading(async () => {
      const apps = [...(await ble.getApplications())].sort(byInitial);
      held.current = new Map(apps.map((app) => [app.packageName, app.isEnable]));
      setList(listOf(apps, true));
    }).catch(noop);
  }, []);

  const switchOne = async (packageName: string, isEnable: boolean) => {
    const show = (on?: boolean) =>
      setList(({ apps }) => listOf(changed(apps, packageName, { isEnable: on }), list.enablesAll));
    show(isEnable);
    const isTaken = await ble.setApplicationEnable({ packageName, isEnable });
    if (isTaken) held.current.set(packageName, isEnable);
    else show(held.current.get(packageName));
  };

  const switchAll = async () => {
    const isEnable = list.enablesAll;
    if (!(await whileLoading(() => ble.setAllApplicationEnable(isEnable)))) return;
    for (const packageName of held.current.keys()) held.current.set(packageName, isEnable);
    setList(({ apps }) => ({
      apps: apps.map((app) => ({ ...app, isEnable })),
      enablesAll: !isEnable,
    }));
  };

  /** The style that is shown, chosen once more, silences the app. */
  const chooseStyle = async (app: ForwardedApp, chosen: RemindAppItem) => {
    const reminderType = chosen === app.reminderType ? RemindAppItem.MUTE : chosen;
    if (await ble.setReminderType(app.packageName, reminderType))
      setList((now) => ({ ...now, apps: changed(now.apps, app.packageName, { reminderType }) }));
  };

  return { ...list, switchOne, switchAll, chooseStyle };
}
