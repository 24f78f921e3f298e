import dayjs from 'dayjs';
import { devices } from '@/app/config/devices';
import { SportSourceORM } from '@/app/db/accessors/SportSourceORM';
import { FileLogger } from '@/app/log/FileLogger';
import { request } from '@/app/net/request';
import { stateStore } from '@/app/store/stateStore';
import type { WorkoutRecord } from '@/device/contract/activity';
import { getHardwareInfo } from '@/device/protocols/deviceInfo/actions';
import { accountId } from '../accountId';
import { HealthProvider } from '../healthPlatforms/HealthProvider';
import { createListener } from '../uploads/createListener';
import { createPostwork } from '../uploads/createPostwork';
import { loadSportsList } from './loadSportsList';
import { SportFormat, type SportUploadRecord } from './SportFormat';

const name = 'SportSource';

/** Hands the workout to Strava and Google Fit, if one of them is linked. */
async function shareWorkout(workout: object, deviceName: string): Promise<void> {
  try {
    const isLinked =
      (await HealthProvider.isLoginStrava()) || (await HealthProvider.isLoginGoogleFit());
    if (!isLinked) return;
    const isTaken = await HealthProvider.uploadActivity([workout], deviceName);
    FileLogger.log(`[uploadStatus] -> ${isTaken}`);
  } catch (failure) {
    FileLogger.log(`uploadHealth -> ${String(failure)}`);
  }
}

async function save(owner: string, workout: WorkoutRecord, type: string): Promise<void> {
  const info = await getHardwareInfo();
  const format = new SportFormat(workout);
  await SportSourceORM.insertSport(JSON.stringify(format.toQuillmor(info)), owner);
  // A platform may take its time; the tracking service doesn't wait for it.
  void shareWorkout(format.toHealth(), devices[type]?.name ?? '');
}

/** When the workouts began that the service took since the lists were last read. */
let begun = new Set<string>();

const post = createPostwork({
  name,
  query: SportSourceORM.findAllById,
  async send(waiting, owner) {
    // A workout belongs to whose token comes with it: what another account left waits for that account.
    if ((await accountId()) !== owner) return waiting.length;
    const answers = await Promise.all(
      waiting.rows.map(async (row) => {
        const body = JSON.parse(row.postData) as SportUploadRecord;
        const { code } = await request.post('/v1/sport', { body, needToken: true });
        const isKnown = code === 200 || code === 409;
        if (isKnown) SportSourceORM.deleteSport(row);
        if (code === 200) begun.add(body.sport.startTime);
        return isKnown;
      }),
    );
    return answers.filter((isKnown) => !isKnown).length;
  },
  done() {
    const starts = begun;
    begun = new Set();
    for (const start of starts) {
      const value = dayjs(start);
      stateStore.dispatch(loadSportsList({ year: value.format('YYYY'), value })).catch(() => {});
    }
  },
});

/** Keeps a workout of the watch until the tracking service has it. */
export const sportSourceListener = createListener<WorkoutRecord>({ name, save, post });
