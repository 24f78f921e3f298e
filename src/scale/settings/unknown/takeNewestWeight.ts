import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { profileWeight } from '@/scale/dashboard/weights';
import { getLastMeasurement } from '@/scale/services/client';
import { isNone, weighInsOf } from '@/scale/services/records';
import { unitsOf } from '@/scale/services/state/measurements';
import { updateWeight } from '@/services/account/profile/measures';
import { localProfileAction } from '@/services/account/profile/profileActions';

// The scale is told the profile's weight, which no weigh-in changes. Before, that becomes the person's newest one.

/** Answers 0 when there is none or the profile was corrected since, and nothing when it can't be read. */
export const readNewestWeight = () =>
  inSession(async (_, getState) => {
    const id = getState().account.account_id;
    const answer = await getLastMeasurement(id, unitsOf(getState()).weight);
    if (isNone(answer)) return 0;
    const read = weighInsOf(answer);
    if (!read) return undefined;
    const weighIn = read.data[0]?.measurements.find(({ weight }) => weight);
    const corrected = GlobalStatusCacheORM.GSCFindMore(id, ['WEIGHT_CORRECTED']).first;
    const isOlder = Date.parse(weighIn?.datetime ?? '') <= (corrected?.dateMS ?? 0);
    return isOlder ? 0 : Math.round(weighIn?.weight ?? 0);
  });

/** Has the phone's profile take it at once: the scale doesn't wait for the service. */
export const takeNewestWeight =
  (weight: number): StoreOperation =>
  (dispatch, getState) => {
    if (!weight || weight === Math.round(profileWeight(getState()))) return;
    dispatch(localProfileAction({ weight, weightUnit: getState().local.unit }));
    dispatch(updateWeight({ weight })).catch(noop);
  };
