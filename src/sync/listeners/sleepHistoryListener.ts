import { ACTTYPE_OBJ } from '@/app/config/activityTypes';
import { SleepState } from '@/app/config/SleepState';
import { SLEEPHSITORY_SCHEMA } from '@/app/db/schemas';
import { SleepDashelORM } from '@/app/db/accessors/SleepDashelORM';
import { SleepHistoryORM } from '@/app/db/accessors/SleepHistoryORM';
import { FileLogger } from '@/app/log/FileLogger';
import { signedInId } from '@/app/store/signedIn';
import { dateFormatZ } from '@/app/utils/dates/writing';
import type { SleepData } from '@/device/contract/activity';
import { AppleHealthHistorySync } from '../healthPlatforms/AppleHealthHistorySync';
import { refreshHomeUI } from '../home/refreshHomeUI';
import { ActivityPostSleep } from '../uploads/ActivityPostSleep';
import { ActivityQuerySleepDB } from '../uploads/ActivityQuerySleepDB';
import { createListener } from '../uploads/createListener';
import { isDated, isNewAfter, uploadedUntil } from './records';
import { wholeNights } from './wholeNights';

/** The accounts of which nights are on their way. */
const posting = new Set<string>();

function storeNights(owner: string, states: readonly SleepData[]): void {
  const nights = wholeNights(states);
  if (nights.length === 0) return;
  const stored = SleepHistoryORM.SHOFind(owner).map(({ date }) => date.getTime());
  const isNew = isNewAfter(uploadedUntil(owner, ACTTYPE_OBJ.SLEEP.KEY), stored);
  SleepHistoryORM.batchInsert(nights, owner);
  AppleHealthHistorySync.syncSleepHistory(nights.filter((night) => isNew(night.at(-1))));
}

/** A watch that tells each state by itself is done with the night when its end comes. */
function save(owner: string, delivery: readonly SleepData[]): void {
  const states = delivery.filter(isDated).filter(({ state }) => state in SleepState);
  const [single, second] = states;
  if (!single || second) return storeNights(owner, states);
  if (single.state !== SleepState.END) return SleepDashelORM.insertSleep(owner, single);
  const waiting = SleepDashelORM.findAllById(owner).rows;
  const before = waiting.map(({ state, date }) => ({ state, date: dateFormatZ(date) }));
  storeNights(owner, [...before, single]);
  SleepDashelORM.deleteSleep(waiting);
}

/** One upload of an account at a time: what comes meanwhile is stored, and goes with a later one. */
async function post(owner: string): Promise<void> {
  if (posting.has(owner)) {
    FileLogger.log('===== did post sleep : isPosting =====');
    return;
  }
  posting.add(owner);
  try {
    const states = await ActivityQuerySleepDB.queryPostData(owner);
    if (!states?.length) return;
    const result = await ActivityPostSleep.post(owner, states);
    FileLogger.log(`===== did post sleep : ${JSON.stringify(result)}`);
  } finally {
    posting.delete(owner);
  }
  if (signedInId() === owner) await refreshHomeUI(false, false);
}

/** Takes the nights that the watch saw. */
export const sleepHistoryListener = createListener({ name: SLEEPHSITORY_SCHEMA, save, post });
