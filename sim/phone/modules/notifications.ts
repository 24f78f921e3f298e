/*
 * Plays the phone's notification access and its list of apps to forward from, both kept in a
 * record on the disk. The app's calls that read or change the list pass through a switch that can
 * make one of them fail; its calls about access don't. The panel and tests read the record
 * directly and arm that switch.
 */
import { RemindAppItem } from '@/app/config/notifications';
import type { ForwardedApp, NotificationModule } from '@/device/contract/alerts';
import { keptRecord } from '../jsonFile';
import type { Phone, PhoneModule } from '../Phone';

/**
 * The colours contain a '#', which would begin a fragment and cut the picture short if the SVG
 * weren't encoded.
 */
const icon = (letter: string, colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><rect width="48" height="48" rx="12" fill="${colour}"/><text x="24" y="33" font-family="sans-serif" font-size="26" fill="#fff" text-anchor="middle">${letter}</text></svg>`,
  )}`;

/**
 * 'Gallery' gets an icon with the letter G and the package name app.gallery, by which later
 * changes find it.
 */
const app = (appName: string, colour: string, isEnable = false): ForwardedApp => ({
  appName,
  icon: icon(appName.slice(0, 1), colour),
  packageName: `app.${appName.toLowerCase()}`,
  isEnable,
  reminderType: RemindAppItem.RING_VIBRATION,
});

interface Notifications {
  /** The app may read the phone's notifications. */
  isGranted: boolean;
  apps: ForwardedApp[];
}

const start: Notifications = {
  isGranted: true,
  apps: [
    app('Chirrup', '#2b7de0', true),
    app('Fernpost', '#2f9e6b', true),
    app('Gallery', '#c2557a'),
    app('Kettle', '#d98324'),
    app('Ledger', '#5d5fa8'),
    app('Newsroom', '#b03a3a'),
    app('Parcel', '#8a6d3b'),
    app('Wayfarer', '#3a8f9e'),
  ],
};

const buttons = ['Refuse', 'Allow'];

function create(phone: Phone) {
  const { get: read, set } = keptRecord(phone.disk, 'notifications.json', start);
  let failsNext = false;
  const failNext = (fails: boolean) => {
    failsNext = fails;
    phone.changed();
  };
  const write = (change: Partial<Notifications>) => {
    set(change);
    phone.changed();
  };
  // Disarms the switch before throwing, so a single call fails and the next goes through. The work
  // isn't run in the failing call, which leaves the list as it was.
  const unlessFailing = <Answer>(work: () => Answer): Answer => {
    if (!failsNext) return work();
    failNext(false);
    throw new Error('The notification service does not answer');
  };
  // Lays the change over a copy of each app. An empty change keeps an app's values, so a package
  // name that isn't in the list alters none of them.
  const writeApps = (change: (app: ForwardedApp) => Partial<ForwardedApp>) =>
    unlessFailing(() => write({ apps: read().apps.map((each) => ({ ...each, ...change(each) })) }));

  const forTheApp = {
    getAllApplication: () => unlessFailing(() => read().apps),
    enableNotification: (packageName, isEnable) =>
      writeApps((each) => (each.packageName === packageName ? { isEnable } : {})),
    enableAllNotification: (isEnable) => writeApps(() => ({ isEnable })),
    setReminderType: (packageName, reminderType) =>
      writeApps((each) => (each.packageName === packageName ? { reminderType } : {})),
    isNotificationEnabled: () => read().isGranted,
    // Returns before the person has answered; the app learns the outcome by asking
    // isNotificationEnabled later.
    openNotificationSetting: () => {
      const message = 'Let Rivanta read your notifications?';
      void phone.dialogs.show({ message, buttons }).then((pressed) => {
        // A negative number stands for no button, and leaves the access as it was.
        if (pressed >= 0) write({ isGranted: buttons[pressed] === 'Allow' });
      });
    },
  } satisfies NotificationModule;

  return {
    ...forTheApp,
    // For the panel and tests.
    apps: () => read().apps,
    isGranted: () => read().isGranted,
    grant: (isGranted: boolean) => write({ isGranted }),
    failsNext: () => failsNext,
    /** The next reading or change of the list of apps. */
    failNext,
  };
}

export type PhoneNotifications = ReturnType<typeof create>;

export const module: PhoneModule = { name: 'NotificationModule', create };
