import type { ActivityKey } from '@/app/config/activityTypes';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import { ACTIVITYHISTORY_SCHEMAV2, type StoredRecord } from '@/app/db/schemas';
import { deliveriesOf } from './deliveries';
import { latestTimstampOfType } from './latestDates';
import { sendable } from './sendable';

export type ActivitySampleRow = StoredRecord<'ActivityHistoryV2'>;

export const ActivityQueryDB = {
  /** The account's samples that the service doesn't have yet, oldest first; nothing when they can't be told. */
  async queryPostData(owner: string, type: ActivityKey): Promise<ActivitySampleRow[] | undefined> {
    try {
      const latest = await latestTimstampOfType(type, false, owner);
      // The service takes nothing older than what it has: what is on its way into the database would never follow.
      if (!deliveriesOf(ACTIVITYHISTORY_SCHEMAV2).allStored()) return undefined;
      const samples = ActivityHistoryORM.findByAppId(owner, type, latest, null, null, true);
      return sendable(samples.rows, ({ milliseconds }) => milliseconds);
    } catch {
      return undefined;
    }
  },
};
