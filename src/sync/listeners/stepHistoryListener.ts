import { ACTTYPE_OBJ } from '@/app/config/activityTypes';
import { ActivityHistoryORM } from '@/app/db/ActivityHistoryORM';
import { ACTIVITYHISTORY_SCHEMAV2 } from '@/app/db/schemas';
import { stateStore } from '@/app/store/stateStore';
import type { StepData } from '@/device/contract/activity';
import { isBeDashel2, isVirell } from '@/device/products';
import { AppleHealthHistorySync } from '../healthPlatforms/AppleHealthHistorySync';
import { createListener } from '../uploads/createListener';
import { requestUpload } from '../uploads/requestUpload';
import { estimated } from './estimated';
import { storeHourlyIncrements } from './storeHourlyIncrements';

const { STEP, DISTANCE, DURATION, CALORIE } = ACTTYPE_OBJ;

type Delivered = Partial<StepData> & Pick<StepData, 'date'>;

/** The records of times that nothing is stored of: a delivery may come again, and Apple Health would count it twice. */
function notStored(owner: string, records: readonly StepData[]): readonly StepData[] {
  const times = records.map(({ date }) => Date.parse(date));
  const first = times.reduce((one, other) => Math.min(one, other), Infinity);
  const stored = ActivityHistoryORM.findByAppId(owner, STEP.KEY, first - 1).rows;
  const known = new Set(stored.map(({ milliseconds }) => milliseconds));
  return known.size === 0 ? records : records.filter((_, at) => !known.has(times[at] ?? NaN));
}

/** The database takes all of a delivery or nothing, and the watch doesn't bring it again. */
const complete = ({ date, step, distance, calorie, duration }: Delivered): StepData => ({
  date,
  step: step ?? 0,
  distance: distance ?? 0,
  calorie: calorie ?? 0,
  duration: duration ?? 0,
});

function save(owner: string, delivery: readonly Delivered[]): void {
  if (delivery.length === 0) return;
  const records = delivery.map(complete);
  const { type } = stateStore.getState().local.device;
  if (isVirell(type)) {
    AppleHealthHistorySync.syncStepHistory(storeHourlyIncrements(owner, records));
    return;
  }
  const counted = isBeDashel2(type) ? estimated(records) : records;
  AppleHealthHistorySync.syncStepHistory(notStored(owner, counted));
  ActivityHistoryORM.batchInsert(counted, owner);
}

/** Takes what the watch counted: steps, distances, calories and active time. */
export const stepHistoryListener = createListener({
  name: ACTIVITYHISTORY_SCHEMAV2,
  save,
  post: (owner) => {
    for (const { KEY } of [STEP, DISTANCE, DURATION, CALORIE])
      requestUpload({ owner, type: KEY, group: 'SPORT' });
  },
});
