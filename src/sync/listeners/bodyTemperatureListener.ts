import { ACTTYPE_OBJ } from '@/app/config/activityTypes';
import { ActivityHistoryORM } from '@/app/db/ActivityHistoryORM';
import { ACTIVITYHISTORY_SCHEMAV2 } from '@/app/db/schemas';
import type { BodyTemperatureData } from '@/device/contract/measuring';
import { refreshHomeUI } from '../home/refreshHomeUI';
import { createListener } from '../uploads/createListener';
import { ACTIVITY_TASK_HEADER, isFinishAllPostTasks } from '../uploads/postTasks';
import { requestUpload } from '../uploads/requestUpload';
import { storeLiveValue } from './storeLiveValue';

const { KEY } = ACTTYPE_OBJ.BODY_TEMPERATURE;
const GROUP = 'BODY_TEMPERATURE';

/** What is colder or warmer wasn't measured on a body. */
const isOfBody = ({ bodyTemperature }: BodyTemperatureData) =>
  bodyTemperature >= 35 && bodyTemperature <= 41;

/** Takes the body temperatures that the watch measured. */
export const bodyTemperatureListener = createListener({
  name: ACTIVITYHISTORY_SCHEMAV2,
  async save(owner, readings: readonly BodyTemperatureData[]) {
    const kept = readings.filter(isOfBody);
    const latest = kept.at(-1);
    if (!latest) return;
    ActivityHistoryORM.batchInsert(kept, owner);
    await storeLiveValue(owner, KEY, { date: latest.date, value: latest.bodyTemperature });
  },
  post: (owner) =>
    requestUpload({
      owner,
      type: KEY,
      group: GROUP,
      ended: () => {
        if (isFinishAllPostTasks(ACTIVITY_TASK_HEADER + GROUP)) void refreshHomeUI(true);
      },
    }),
});
