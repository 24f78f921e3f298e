import type { PermissionResult } from '@/platform/phonePort';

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
  'Apple Health': ['health'],
  'Calls and messages': [],
} satisfies Record<string, string[]>;

export type PermissionGroup = keyof typeof permissionGroups;

const groupOf = (name: string): PermissionGroup =>
  (Object.entries(permissionGroups) as [PermissionGroup, string[]][]).find(([, names]) =>
    names.includes(name),
  )?.[0] ?? 'Calls and messages';

/** How the phone's owner answers, and whether the phone may be located at all. */
export function createPermissions(changed: () => void) {
  const answers = new Map<PermissionGroup, PermissionResult>();
  const asked = new Set<PermissionGroup>();

  const permissions = {
    locationServices: true,
    /** The app led the user to its page in the phone's settings. */
    settingsAreOpen: false,

    answerOf: (group: PermissionGroup): PermissionResult => answers.get(group) ?? 'granted',

    set(group: PermissionGroup, answer: PermissionResult): void {
      answers.set(group, answer);
      changed();
    },

    setLocationServices(on: boolean): void {
      permissions.locationServices = on;
      changed();
    },

    /** Held only after it was asked for. */
    isGranted: (name: string): boolean =>
      asked.has(groupOf(name)) && permissions.answerOf(groupOf(name)) === 'granted',

    ask(name: string): PermissionResult {
      asked.add(groupOf(name));
      return permissions.answerOf(groupOf(name));
    },

    openSettings(): void {
      permissions.settingsAreOpen = true;
      changed();
    },
  };
  return permissions;
}

export type Permissions = ReturnType<typeof createPermissions>;
