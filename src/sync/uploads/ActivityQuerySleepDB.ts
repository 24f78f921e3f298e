import { ACTTYPE_OBJ } from '@/app/config/activityTypes';
import { SleepState } from '@/app/config/SleepState';
import { SLEEPHSITORY_SCHEMA, type StoredRecord } from '@/app/db/schemas';
import { SleepHistoryORM } from '@/app/db/accessors/SleepHistoryORM';
import { deliveriesOf } from './deliveries';
import { localLatestTimestampOfType, updateLocalLatestTimestamp } from './latestDates';
import { sendable } from './sendable';

export type SleepSampleRow = StoredRecord<'SleepHistory'>;

const { KEY } = ACTTYPE_OBJ.SLEEP;

export const ActivityQuerySleepDB = {
  /** The states of the account's whole nights that the service doesn't have yet, oldest first. */
  async queryPostData(owner: string): Promise<SleepSampleRow[] | undefined> {
    try {
      await updateLocalLatestTimestamp(KEY, owner);
      const latest = localLatestTimestampOfType(KEY, false, owner);
      if (!deliveriesOf(SLEEPHSITORY_SCHEMA).allStored()) return undefined;
      const states = sendable(SleepHistoryORM.SHOFind(owner, latest), ({ date }) => date.getTime());
      const start = states.findIndex(({ state }) => state === SleepState.START);
      // A night whose end has to wait waits whole: without its start, the end would never go out.
      const end = states.findLastIndex(({ state }) => state === SleepState.END);
      return start < 0 ? [] : states.slice(start, end + 1);
    } catch {
      return undefined;
    }
  },
};
