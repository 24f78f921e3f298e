import { CORVIK3, HALVO } from '@/app/config/productIds';
import type { StoredRecord } from '@/app/db/schemas';
import { WatchfaceORM } from '@/app/db/accessors/WatchfaceORM';
import { signedInId } from '@/app/store/signedIn';
import type { WatchFaceDesign } from '@/app/store/types/watchface';
import { uuid } from '@/app/utils/numbers/random';
import { isCorvik3 } from '@/device/products';
import { isChosen } from './transform';

export type SavedDesign = StoredRecord<'watchfacelist'>;

/** So many designs an account keeps for each family of watches. */
export const MAX_DESIGNS = 10;

const familyOf = (deviceType?: string) => (isCorvik3(deviceType) ? CORVIK3 : HALVO);

/** A structure alone shows nothing on the watch. */
export const hasContent = ({ background, dial, hand, tapHeres, zoneTime }: WatchFaceDesign) =>
  Boolean(background || isChosen(dial) || isChosen(hand) || tapHeres?.some(Boolean) || zoneTime);

export function recordOf(
  design: WatchFaceDesign,
  deviceType: string,
  [watchfaceImg, watchChassisImg]: [whole: string, face: string],
): SavedDesign {
  return {
    id: uuid(),
    createTime: Date.now(),
    appId: signedInId(),
    deviceType: familyOf(deviceType),
    watchfaceImg,
    watchChassisImg,
    content: JSON.stringify(design),
  };
}

/** The account's designs for the watch, oldest first, as they are whenever one looks. */
export const getWatchlist = (deviceType?: string) =>
  WatchfaceORM.findSavedWatchByAppId(signedInId(), familyOf(deviceType));
