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
import { uploadTime } from './uploadTime';

/** The service would refuse the others of the same moment as well. */
const deleteWithTwins = (owner: string, type: ActivityKey, { milliseconds }: ActivitySampleRow) =>
  ActivityHistoryORM.delete(
    ActivityHistoryORM.findByAppId(owner, type, milliseconds - 1, milliseconds),
  );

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
      parts: samples,
      bodyOf: (parts) => ({
        unit: ACTTYPE_OBJ_SINGLE(type)?.UNIT,
        data: parts.map(({ date, value }) => ({ datetime: uploadTime(date), value })),
      }),
      latestIs: (date) => updteLocalLatestTimestampWithValue(owner, type, date),
      refused: (sample) => deleteWithTwins(owner, type, sample),
    }),
};
