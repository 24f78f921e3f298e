import { needs } from '@/app/needs';
import { FileLogger } from '@/app/log/FileLogger';
import { within } from '@/app/net/within';
import { i18n } from '@/i18n/i18n';
import { hostInfo, hostOS } from '@/platform/host';
import { androidPermissions, requireLocationServices } from '@/platform/permissions';
import type { PermissionResult } from '@/platform/phonePort';
import { settingsDialog } from './settingsDialog';

/** Android 8, 12 and 13. */
const CALLS_NEED_ASKING = 26;
const NEARBY_DEVICES = 31;
const STORAGE_NEEDS_NO_ASKING = 33;
const NOTIFICATIONS_NEED_ASKING = 33;

const STORAGE = 'WRITE_EXTERNAL_STORAGE';
const nearby = ['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT', 'BLUETOOTH_ADVERTISE'];
const PRECISE = 'ACCESS_FINE_LOCATION';
const ROUGH = 'ACCESS_COARSE_LOCATION';

/** From Android 13 the phone's own picker hands out pictures, and the old permission can't be granted any more. */
const storageIsFree = () => hostInfo().apiLevel >= STORAGE_NEEDS_NO_ASKING;

/** How long a question may keep the next one waiting: its answer is lost when Android ends the page below it. */
const UNANSWERED = 60_000;

let latest: Promise<unknown> = Promise.resolve();

/** Android asks one question at a time. To another one meanwhile it may never answer. */
function inTurn(names: string[]): Promise<Record<string, PermissionResult>> {
  const answers = within(UNANSWERED, latest, undefined).then(() =>
    androidPermissions.request(names),
  );
  latest = answers.catch(() => {});
  return answers;
}

export async function request<Name extends string>(
  ...names: Name[]
): Promise<Record<Name, PermissionResult>> {
  const asked: string[] = names.filter((name) => name !== STORAGE || !storageIsFree());
  // From Android 12 people choose between the two, and a request for the precise one alone may be ignored.
  if (asked.includes(PRECISE) && !asked.includes(ROUGH)) asked.push(ROUGH);
  const answers = asked.length > 0 ? await inTurn(asked) : {};
  const free = Object.fromEntries(names.map((name) => [name, 'granted' as const]));
  return { ...free, ...answers } as Record<Name, PermissionResult>;
}

const allGranted = (answers: Record<string, PermissionResult>) =>
  Object.values(answers).every((answer) => answer === 'granted');

/** A platform call that fails tells why in a toast, and there is no answer. */
async function orToast<T>(work: () => Promise<T>): Promise<T | undefined> {
  try {
    return await work();
  } catch (failure) {
    needs.showToast(failure instanceof Error ? failure.message : String(failure));
    return undefined;
  }
}

const prompt = (name: string, message: () => string) => () =>
  orToast(async () => {
    if (name === STORAGE && storageIsFree()) return true;
    if (await androidPermissions.check(name)) return true;
    if (allGranted(await request(name))) return true;
    await settingsDialog(message());
    return false;
  });

export const CarmeraPermission = prompt('CAMERA', () => i18n.t('NSCameraUsageDescription'));

export const LocationPermission = prompt(PRECISE, () =>
  i18n.t('NSLocationWhenInUseUsageDescription'),
);

export const writeExtPermission = prompt(STORAGE, () => i18n.t('NSPhotoLibraryUsageDescription'));

export const LocPermission = () => orToast(async () => allGranted(await request(ROUGH)));

/** Has the phone switch its location services on; fails when the user refuses. */
export async function androidAskLocationDialog(): Promise<string> {
  try {
    const answer = await requireLocationServices({
      message: i18n.t('PERMISSION_TIP'),
      ok: i18n.t('OK'),
      cancel: i18n.t('CANCEL'),
    });
    FileLogger.log('androidAskLocationDialogDialogBox success', '手机系统定位服务已开启');
    return answer;
  } catch (refusal) {
    FileLogger.log('androidAskLocationDialogDialogBox error', '手机系统定位服务未开启');
    needs.showToast(i18n.t('locationErrorToast'));
    throw refusal;
  }
}

/** True when the app may locate the phone; no answer after a dialog. */
export async function androidRequireLocationPermissions(
  forWifi = false,
): Promise<boolean | undefined> {
  try {
    if (allGranted(await request(PRECISE, ROUGH))) {
      await androidAskLocationDialog();
      return true;
    }
    const forBluetooth =
      hostInfo().apiLevel >= NEARBY_DEVICES
        ? 'NSLocationWhenInUseUsageDescription'
        : 'androidNeedLocationForBluetooth';
    await settingsDialog(i18n.t(forWifi ? 'androidNeedLocationForWifi' : forBluetooth));
    return undefined;
  } catch {
    return false;
  }
}

/** What Bluetooth needs on this phone; before Android 12 that is the location. */
export const newBluetoothPermissions = () =>
  orToast(async () => {
    if (hostOS() === 'ios') return true;
    if (hostInfo().apiLevel < NEARBY_DEVICES) return androidRequireLocationPermissions();
    if (allGranted(await request(...nearby))) return true;
    await settingsDialog(i18n.t('new_bluetooth_alert'));
    return undefined;
  });

/** Asks for what reaching a known device needs of an Android phone. Without nearby devices its location is of no use. */
export async function askToReachDevices(): Promise<void> {
  if (hostOS() === 'ios') return;
  if (hostInfo().apiLevel >= NEARBY_DEVICES && !(await newBluetoothPermissions())) return;
  await androidRequireLocationPermissions();
}

/** Looks, and asks nobody. Older phones reach a known device without their location too. */
export async function mayReachDevices(): Promise<boolean> {
  if (hostOS() === 'ios' || hostInfo().apiLevel < NEARBY_DEVICES) return true;
  return (await Promise.all(nearby.map(androidPermissions.check))).every(Boolean);
}

export async function androidRequireCameraForWatchface(): Promise<boolean | undefined> {
  try {
    const answers = await request('CAMERA', STORAGE);
    if (allGranted(answers)) return true;
    const cameraRefused = answers.CAMERA !== 'granted';
    await settingsDialog(
      i18n.t(cameraRefused ? 'NSCameraUsageDescription' : 'NSPhotoLibraryUsageDescription'),
    );
    return undefined;
  } catch {
    return false;
  }
}

/** Messages, and the notice of the service that keeps the app running, stay hidden until somebody agrees to them. */
export async function requestNotifications(): Promise<void> {
  if (hostInfo().apiLevel >= NOTIFICATIONS_NEED_ASKING) await request('POST_NOTIFICATIONS');
}

/** All that a watch needs to pass on calls, messages and the calendar. Refusals change nothing. */
export async function requestWatchRelays(): Promise<void> {
  const relays = [
    'READ_CALENDAR',
    'SEND_SMS',
    'RECEIVE_SMS',
    'READ_SMS',
    'RECEIVE_MMS',
    'READ_PHONE_STATE',
    'READ_CONTACTS',
    'CALL_PHONE',
    'READ_CALL_LOG',
    STORAGE,
  ];
  if (hostInfo().apiLevel >= CALLS_NEED_ASKING) relays.push('ANSWER_PHONE_CALLS');
  await request(...relays);
}
