import { ACTTYPE_OBJ } from '@/app/config/activityTypes';
import { SleepHistoryORM } from '@/app/db/accessors/SleepHistoryORM';
import { FileLogger } from '@/app/log/FileLogger';
import { SLEEP_NAME } from '../constants/sleepStages';
import { URL_GET_SLEEP_LATESTTIMESTAMP_V2, URL_POST_SLEEP_V2 } from '../constants/trackingPaths';
import type { SleepSampleRow } from './ActivityQuerySleepDB';
import { updteLocalLatestTimestampWithValue } from './latestDates';
import { postSamples } from './postSamples';
import type { PostResult } from './PostResult';
import { withTwins } from './sendable';
import { uploadTime } from './uploadTime';

export const ActivityPostSleep = {
  /** Uploads sleep states, given oldest first. */
  post(owner: string, states: readonly SleepSampleRow[]): Promise<PostResult> {
    const data = states.map(({ date, state }) => ({
      datetime: uploadTime(date),
      value: SLEEP_NAME[state],
    }));
    return postSamples({
      owner,
      path: URL_POST_SLEEP_V2(owner),
      latestPath: URL_GET_SLEEP_LATESTTIMESTAMP_V2(owner),
      body: { data },
      latestIs: (date) => {
        updteLocalLatestTimestampWithValue(owner, ACTTYPE_OBJ.SLEEP.KEY, date);
        SleepHistoryORM.SHORemoveAll(owner, date);
      },
      refused: () => {
        FileLogger.log(`======= SLEEP DATA ERROR 422: ${JSON.stringify({ data })}`);
        const stored = SleepHistoryORM.findByAppId(owner).rows;
        SleepHistoryORM.delete(withTwins(stored, states, ({ date }) => date.getTime()));
      },
      answered: (answer) => {
        FileLogger.log(`tilk log:=========== sleep result: ${JSON.stringify(answer)}`);
        FileLogger.log(`tilk log:=========== sleep data: ${JSON.stringify(data)}`);
      },
    });
  },
};
