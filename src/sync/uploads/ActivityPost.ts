import { ACTTYPE_OBJ_SINGLE, type ActivityKey } from '@/app/config/activityTypes';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import {
  URL_GET_ACTIVITY_LATESTTIMESTAMP_V2,
  URL_POST_ACTIVITY_V2,
} from '../constants/trackingPaths';
import type { ActivitySampleRow } from './ActivityQueryDB';
import { updteLocalLatestTimestampWithValue } from './latestDates';
import { postSamples } from './postSamples';
import type { PostResult } from './PostResult';
import { withTwins } from './sendable';
import { uploadTime } from './uploadTime';

/** The service would refuse the others of the same moments as well. */
function deleteWithTwins(owner: string, type: ActivityKey, sent: readonly ActivitySampleRow[]) {
  const from = sent[0]?.milliseconds ?? 0;
  const { rows } = ActivityHistoryORM.findByAppId(owner, type, from - 1);
  ActivityHistoryORM.delete(withTwins(rows, sent, ({ milliseconds }) => milliseconds));
}

export const ActivityPost = {
  /** Uploads samples of one type, given oldest first. */
  post: (
    owner: string,
    type: ActivityKey,
    samples: readonly ActivitySampleRow[],
  ): Promise<PostResult> =>
    postSamples({
      owner,
      path: URL_POST_ACTIVITY_V2(type, owner),
      latestPath: URL_GET_ACTIVITY_LATESTTIMESTAMP_V2(type, owner),
      body: {
        unit: ACTTYPE_OBJ_SINGLE(type)?.UNIT,
        data: samples.map(({ date, value }) => ({
          datetime: uploadTime(date),
          value,
        })),
      },
      latestIs: (date) => updteLocalLatestTimestampWithValue(owner, type, date),
      refused: () => deleteWithTwins(owner, type, samples),
    }),
};
