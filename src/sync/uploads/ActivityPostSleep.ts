import { ACTTYPE_OBJ } from '@/app/config/activityTypes';
import { SleepState } from '@/app/config/SleepState';
import { SleepHistoryORM } from '@/app/db/accessors/SleepHistoryORM';
import { FileLogger } from '@/app/log/FileLogger';
import { SLEEP_NAME } from '../constants/sleepStages';
import { URL_GET_SLEEP_LATESTTIMESTAMP_V2, URL_POST_SLEEP_V2 } from '../constants/trackingPaths';
import type { SleepSampleRow } from './ActivityQuerySleepDB';
import { updteLocalLatestTimestampWithValue } from './latestDates';
import { postSamples } from './postSamples';
import type { PostResult } from './PostResult';
import { uploadTime } from './uploadTime';

type Night = readonly SleepSampleRow[];

/** The states in their order, each night for itself. */
function nightsIn(states: readonly SleepSampleRow[]): Night[] {
  const starts = states.flatMap(({ state }, at) => (state === SleepState.START || !at ? at : []));
  return starts.map((start, night) => states.slice(start, starts[night + 1]));
}

const dataOf = (nights: readonly Night[]) =>
  nights.flat().map(({ date, state }) => ({
    datetime: uploadTime(date),
    value: SLEEP_NAME[state],
  }));

export const ActivityPostSleep = {
  /** Uploads sleep states, given oldest first. */
  post: (owner: string, states: readonly SleepSampleRow[]): Promise<PostResult> =>
    postSamples({
      owner,
      path: URL_POST_SLEEP_V2(owner),
      latestPath: URL_GET_SLEEP_LATESTTIMESTAMP_V2(owner),
      parts: nightsIn(states),
      bodyOf: (nights) => ({ data: dataOf(nights) }),
      latestIs: (date) => {
        updteLocalLatestTimestampWithValue(owner, ACTTYPE_OBJ.SLEEP.KEY, date);
        SleepHistoryORM.SHORemoveAll(owner, date);
      },
      refused: (night) => {
        FileLogger.log(`======= SLEEP DATA ERROR 422: ${JSON.stringify(dataOf([night]))}`);
        const moments = new Set(night.map(({ date }) => date.getTime()));
        const { rows } = SleepHistoryORM.findByAppId(owner);
        SleepHistoryORM.delete(rows.filter(({ date }) => moments.has(date.getTime())));
      },
      answered: (answer, nights) => {
        FileLogger.log(`tilk log:=========== sleep result: ${JSON.stringify(answer)}`);
        FileLogger.log(`tilk log:=========== sleep data: ${JSON.stringify(dataOf(nights))}`);
      },
    }),
};
