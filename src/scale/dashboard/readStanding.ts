/*
 * Takes the account from the store, starts three reads together and folds their answers into one
 * object. The optional chaining lets an empty answer leave its own field undefined without
 * spoiling the others.
 */
import { inSession } from '@/app/store/inSession';
import type { ScaleUnits } from '@/app/store/types/tarvel';
import { today } from '@/app/utils/dates/days';
import { getLastMeasurement, getTrends } from '@/scale/services/client';
import { bodyOf, weighInsOf } from '@/scale/services/records';
import { getExtraProfileAction } from '@/scale/services/state/profile';

/** Where the person stands today: their newest weigh-in, their trends and their goal. What wasn't read is absent. */
export const readStanding = ({ weight, percent }: ScaleUnits) =>
  inSession(async (dispatch, getState) => {
    const id = getState().account.account_id;
    // None of the reads waits for another. A rejection of one rejects the whole reading.
    const [last, trends, profile] = await Promise.all([
      getLastMeasurement(id, weight, percent).then(weighInsOf),
      getTrends(id, today(), weight).then(bodyOf),
      dispatch(getExtraProfileAction()),
    ]);
    return {
      weighIn: last?.data[0]?.measurements[0],
      units: last?.units,
      trends: trends?.data?.[0],
      profile,
    };
  });
