import { inSession } from '@/app/store/inSession';
import { latest } from '@/app/store/latest';
import type { ScaleUnits } from '@/app/store/types/tarvel';
import { today } from '@/app/utils/dates/days';
import { getLastMeasurement, getTarvelExtraProfile, getTrends } from '@/scale/services/client';
import { bodyOf, weighInsOf } from '@/scale/services/records';
import { storeTarvelExtraProfile } from '@/scale/services/state/writers';

/** Where the person stands today: their newest weigh-in, their trends and their goal. What wasn't read is absent. */
export const readStanding = ({ weight, percent }: ScaleUnits) =>
  inSession(async (dispatch, getState) => {
    const id = getState().account.account_id;
    const [last, trends, profile] = await Promise.all([
      getLastMeasurement(id, weight, percent).then(weighInsOf),
      getTrends(id, today(), weight).then(bodyOf),
      latest(
        'the profile of the scale',
        () => getTarvelExtraProfile(id).then(bodyOf),
        (told) => dispatch(storeTarvelExtraProfile(told)),
      ),
    ]);
    return {
      weighIn: last?.data[0]?.measurements[0],
      units: last?.units,
      trends: trends?.data?.[0],
      profile,
    };
  });
