import { activities, ACTTYPE_OBJ, countedNames } from '@/app/config/activityTypes';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import { ACTIVITYHISTORY_SCHEMAV2 } from '@/app/db/schemas';
import type { StepData } from '@/device/contract/activity';
import { isBeDashel2, isVirell } from '@/device/products';
import type { Wearer } from '@/device/wearer';
import { AppleHealthHistorySync } from '../healthPlatforms/AppleHealthHistorySync';
import { createListener } from '../uploads/createListener';
import { requestUpload } from '../uploads/requestUpload';
import { estimated } from './estimated';
import { isDated, isNewAfter, newRecords, uploadedUntil } from './records';
import { storeHourlyIncrements } from './storeHourlyIncrements';

const { STEP } = ACTTYPE_OBJ;

type Delivered = Partial<StepData> & Pick<StepData, 'date'>;

/** The database takes all of a delivery or nothing, and the watch doesn't bring it again. */
const complete = ({ date, step, distance, calorie, duration }: Delivered): StepData => ({
  date,
  step: step ?? 0,
  distance: distance ?? 0,
  calorie: calorie ?? 0,
  duration: duration ?? 0,
});

const isCounted = ({ date, ...counts }: StepData) => Object.values(counts).every(Number.isFinite);

function save(owner: string, delivery: readonly Delivered[], { local }: Wearer): void {
  const { type } = local.device;
  const records = delivery.filter(isDated).map(complete).filter(isCounted);
  if (records.length === 0) return;
  if (isVirell(type)) {
    const isNew = isNewAfter(uploadedUntil(owner, STEP.KEY), []);
    AppleHealthHistorySync.syncStepHistory(
      storeHourlyIncrements(owner, local.device.name ?? '', records).filter(isNew),
    );
    return;
  }
  const counted = isBeDashel2(type) ? estimated(records, local.profile) : records;
  const fresh = newRecords(owner, STEP.KEY, counted);
  ActivityHistoryORM.batchInsert(counted, owner);
  AppleHealthHistorySync.syncStepHistory(fresh);
}

/** Takes what the watch counted: steps, distances, calories and active time. */
export const stepHistoryListener = createListener({
  name: ACTIVITYHISTORY_SCHEMAV2,
  save,
  post: (owner) => {
    for (const name of countedNames)
      requestUpload({ owner, type: activities[name].KEY, group: 'SPORT' });
  },
});
