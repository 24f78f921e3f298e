import { noop } from '@/app/utils/wrappers/noop';
import { hostOS } from '@/platform/host';
import { androidPermissions } from '@/platform/permissions';
import {
  CarmeraPermission,
  LocationPermission,
  LocPermission,
  request,
  requestWatchRelays,
  writeExtPermission,
} from './androidPrompts';
import { iosPermissions } from './iosPermissions';

const check = (name: string) => () => androidPermissions.check(name);
const result = async (name: string) => (await request(name))[name];

/** Checks that ask nobody, and the prompts, in one table. Most are agreed names without a caller here. */
export const permissions = {
  writeExt: () => result('WRITE_EXTERNAL_STORAGE'),
  blueTooth: check('BLUETOOTH'),
  blueToothAdmin: check('BLUETOOTH_ADMIN'),
  location: check('ACCESS_COARSE_LOCATION'),
  findLocation: check('ACCESS_FINE_LOCATION'),
  camera: check('CAMERA'),
  readCalendar: check('READ_CALENDAR'),
  receiveSms: check('RECEIVE_SMS'),
  sendSms: check('SEND_SMS'),
  readSms: check('READ_SMS'),
  incall: check('CALL_PHONE'),
  anserCall: check('ANSWER_PHONE_CALLS'),
  readCall: check('READ_PHONE_STATE'),
  readCallLog: check('READ_CALL_LOG'),
  request: result,
  CarmeraPermission,
  LocationPermission,
  LocPermission,
  writeExtPermission,
};

/** Asks for what a watch needs to pass on calls, messages and calendar events. It can do without. */
export async function smartWatchPermissions(): Promise<void> {
  await (hostOS() === 'ios' ? iosPermissions.readCalendarIOS() : requestWatchRelays()).catch(noop);
}
