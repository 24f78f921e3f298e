import type { PermissionResult } from '@/platform/phonePort';
import type { Disk } from './disk';
import { keptRecord } from './jsonFile';

/** What people decide about, and the names by which Android and iOS ask for it. */
export const permissionGroups = {
  'Nearby devices': [
    'BLUETOOTH_SCAN',
    'BLUETOOTH_CONNECT',
    'BLUETOOTH_ADVERTISE',
    'BLUETOOTH',
    'BLUETOOTH_ADMIN',
    'bluetooth',
  ],
  Location: ['ACCESS_FINE_LOCATION', 'ACCESS_COARSE_LOCATION', 'location'],
  Camera: ['CAMERA', 'camera'],
  Photos: ['WRITE_EXTERNAL_STORAGE', 'photoLibrary'],
  Calendar: ['READ_CALENDAR', 'readCalendar'],
  Notifications: ['POST_NOTIFICATIONS'],
  'Apple Health': ['health'],
  'Calls and messages': [],
} satisfies Record<string, string[]>;

export type PermissionGroup = keyof typeof permissionGroups;

const groupOf = (name: string): PermissionGroup =>
  (Object.entries(permissionGroups) as [PermissionGroup, string[]][]).find(([, names]) =>
    names.includes(name),
  )?.[0] ?? 'Calls and messages';

/** How the phone's owner answers, and whether the phone may be located at all. */
export function createPermissions(disk: Disk, changed: () => void) {
  const kept = keptRecord(disk, 'permissions.json', {
    answers: {} as Partial<Record<PermissionGroup, PermissionResult>>,
    asked: [] as PermissionGroup[],
    locationServices: true,
  });
  const change = (to: Parameters<typeof kept.set>[0]) => {
    kept.set(to);
    changed();
  };

  const permissions = {
    get locationServices(): boolean {
      return kept.get().locationServices;
    },
    /** The app led the user to its page in the phone's settings. */
    settingsAreOpen: false,

    answerOf: (group: PermissionGroup): PermissionResult => kept.get().answers[group] ?? 'granted',

    set(group: PermissionGroup, answer: PermissionResult): void {
      permissions.settingsAreOpen = false;
      change({ answers: { ...kept.get().answers, [group]: answer } });
    },

    setLocationServices: (on: boolean): void => change({ locationServices: on }),

    /** Held only after it was asked for. */
    isGranted: (name: string): boolean =>
      kept.get().asked.includes(groupOf(name)) && permissions.answerOf(groupOf(name)) === 'granted',

    ask(name: string): PermissionResult {
      const { asked } = kept.get();
      const group = groupOf(name);
      if (!asked.includes(group)) kept.set({ asked: [...asked, group] });
      return permissions.answerOf(group);
    },

    openSettings(): void {
      permissions.settingsAreOpen = true;
      changed();
    },
  };
  return permissions;
}

export type Permissions = ReturnType<typeof createPermissions>;
