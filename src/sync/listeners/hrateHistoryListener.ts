/*
 * Stores a delivery of heart rates, passes the new ones to Apple Health and keeps the last as the
 * live value. An upload is then requested, and when it ends the home screen is read anew from the
 * service.
 */
import { ACTTYPE_OBJ } from '@/app/config/activityTypes';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import { ACTIVITYHISTORY_SCHEMAV2 } from '@/app/db/schemas';
import type { HeartRateData } from '@/device/contract/activity';
import { AppleHealthHistorySync } from '../healthPlatforms/AppleHealthHistorySync';
import { refreshHomeUI } from '../home/refreshHomeUI';
import { createListener } from '../uploads/createListener';
import { requestUpload } from '../uploads/requestUpload';
import { isDated, newRecords } from './records';
import { storeLiveValue } from './storeLiveValue';

const { KEY } = ACTTYPE_OBJ.HEARTRATE;

/** Takes the heart rates that the watch measured. */
export const hrateHistoryListener = createListener({
  name: ACTIVITYHISTORY_SCHEMAV2,
  save(owner, delivery: readonly HeartRateData[], from) {
    const records = delivery.filter(isDated).filter(({ heartRate }) => Number.isFinite(heartRate));
    const latest = records.at(-1);
    if (!latest) return;
    // Has to come before the insert: it compares with the stored times, and afterwards each record
    // would count as known, so Apple Health would get none.
    const fresh = newRecords(owner, KEY, records);
    ActivityHistoryORM.batchInsert(records, owner);
    AppleHealthHistorySync.syncHrateHistory(fresh);
    storeLiveValue(from, KEY, { date: latest.date, value: latest.heartRate });
  },
  post: (owner) =>
    requestUpload({
      owner,
      type: KEY,
      group: 'HEARTRATE',
      ended: () => void refreshHomeUI(false, false),
    }),
});
