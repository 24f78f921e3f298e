import { ACTTYPE_OBJ } from '@/app/config/activityTypes';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import { ACTIVITYHISTORY_SCHEMAV2 } from '@/app/db/schemas';
import { noop } from '@/app/utils/wrappers/noop';
import type { BodyTemperatureData } from '@/device/contract/measuring';
import { isSupportProtocol } from '@/device/linkState';
import { BodyTemperatureProtocol } from '@/device/protocols/bodyTemperature/BodyTemperatureProtocol';
import { wearer, type Wearer } from '@/device/wearer';
import { refreshHomeUI } from '../home/refreshHomeUI';
import { createListener } from '../uploads/createListener';
import { hasRoomForHistory } from '../uploads/deliveries';
import { ACTIVITY_TASK_HEADER, isFinishAllPostTasks } from '../uploads/postTasks';
import { requestUpload } from '../uploads/requestUpload';
import { isDated } from './records';
import { storeLiveValue } from './storeLiveValue';

const { KEY } = ACTTYPE_OBJ.BODY_TEMPERATURE;
const GROUP = 'BODY_TEMPERATURE';

/** What is colder or warmer wasn't measured on a body. */
const isOfBody = ({ bodyTemperature }: BodyTemperatureData) =>
  bodyTemperature >= 35 && bodyTemperature <= 41;

function save(owner: string, readings: readonly BodyTemperatureData[], from: Wearer): void {
  const kept = readings.filter(isDated).filter(isOfBody);
  const latest = kept.at(-1);
  if (!latest) return;
  ActivityHistoryORM.batchInsert(kept, owner);
  storeLiveValue(from, KEY, { date: latest.date, value: latest.bodyTemperature });
}

const storeRest = createListener({
  name: ACTIVITYHISTORY_SCHEMAV2,
  save: (owner, rest: readonly BodyTemperatureData[]) =>
    ActivityHistoryORM.batchInsert(rest.filter(isDated).filter(isOfBody), owner),
  post: noop,
});

/**
 * The service takes nothing older than what it has, and a reading that was just asked for comes before the hours that the
 * watch still holds: those have to be here first.
 */
async function takeRest(): Promise<void> {
  if (!isSupportProtocol('IBodyTemperatureProtocol', true) || !hasRoomForHistory()) return;
  const from = wearer();
  await storeRest(await BodyTemperatureProtocol.getHistory(), from);
}

/** Takes the body temperatures that the watch measured. */
export const bodyTemperatureListener = createListener({
  name: ACTIVITYHISTORY_SCHEMAV2,
  save,
  post: (owner) =>
    requestUpload({
      owner,
      type: KEY,
      group: GROUP,
      before: takeRest,
      ended: () => {
        if (isFinishAllPostTasks(ACTIVITY_TASK_HEADER + GROUP)) void refreshHomeUI(true);
      },
    }),
});
