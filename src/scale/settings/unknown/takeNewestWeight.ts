import { WEIGHT_CORRECTED } from '@/app/config/storageKeys';
import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { inSession } from '@/app/store/inSession';
import { profileWeight } from '@/scale/dashboard/weights';
import { getLastMeasurement } from '@/scale/services/client';
import { weighInsOf } from '@/scale/services/records';
import { unitsOf } from '@/scale/services/state/measurements';
import { updateWeight } from '@/services/account/profile/measures';

/**
 * The scale is told the profile's weight, which no weigh-in changes: it takes that of the person's newest one, unless they
 * have corrected it since.
 */
export const takeNewestWeight = () =>
  inSession(async (dispatch, getState) => {
    const id = getState().account.account_id;
    const read = weighInsOf(await getLastMeasurement(id, unitsOf(getState()).weight));
    const weighIn = read?.data[0]?.measurements.find(({ weight }) => weight);
    if (!weighIn) return;
    const corrected = GlobalStatusCacheORM.GSCFindMore(id, [WEIGHT_CORRECTED]).first;
    const weight = Math.round(weighIn.weight ?? 0);
    const isKnown = weight === Math.round(profileWeight(getState()));
    if (!isKnown && Date.parse(weighIn.datetime) > (corrected?.dateMS ?? 0))
      await dispatch(updateWeight({ weight }));
  });
