import { AppConstants } from '@/app/config/AppConstants';
import { fieldsOf } from '@/app/net/fieldsOf';
import { request } from '@/app/net/request';
import { PermissionUtils } from '@/app/permissions/iosPermissions';
import { isInChina } from '@/app/store/region';
import { buildSettings } from '@/platform/buildSettings';
import { hostOS } from '@/platform/host';
import { getLongitudeAndLatitude } from '@/services/places/position';

export type PositionAnswer =
  | { code: 1; data: { isGoogle: boolean; latitude: number; longitude: number } }
  | { code: 0; error: string };

/** Where Baidu finds the phone's address, in GCJ-02. Nothing when Baidu doesn't answer. */
async function byAddress(): Promise<PositionAnswer | undefined> {
  const { code, body } = await request.get(`${buildSettings().baiduMapsHost}/location/ip`, {
    body: { coor: 'gcj02', ak: AppConstants.BAIDUAK },
  });
  if (code !== 200) return undefined;
  const { x, y } = fieldsOf(fieldsOf(fieldsOf(body).content).point);
  // The degrees come as texts.
  const [latitude, longitude] = [parseFloat(String(y)), parseFloat(String(x))];
  return Number.isNaN(latitude + longitude)
    ? { code: 0, error: 'The answer holds no position' }
    : { code: 1, data: { isGoogle: false, latitude, longitude } };
}

/** An iPhone tells its place to no app that never asked. It shows the question once, and answers later ones by itself. */
async function askToLocate(): Promise<void> {
  if (hostOS() !== 'ios') return;
  try {
    await PermissionUtils.requestPermission('location');
  } catch {
    // Another place stands in for the phone's.
  }
}

/** What the community is told when it asks where the phone is. Only for a page in sight the phone's owner is asked. */
export async function positionAnswer(isInSight = false): Promise<PositionAnswer | undefined> {
  if (await isInChina()) return byAddress();
  if (isInSight) await askToLocate();
  const { latitude, longitude } = (await getLongitudeAndLatitude()).coords;
  return { code: 1, data: { isGoogle: true, latitude, longitude } };
}
