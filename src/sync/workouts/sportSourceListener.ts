import dayjs from 'dayjs';
import { devices } from '@/app/config/devices';
import { SportSourceORM } from '@/app/db/accessors/SportSourceORM';
import { FileLogger } from '@/app/log/FileLogger';
import { request } from '@/app/net/request';
import { signedInId } from '@/app/store/signedIn';
import { stateStore } from '@/app/store/stateStore';
import type { WorkoutRecord } from '@/device/contract/activity';
import type { Wearer } from '@/device/wearer';
import { uploadActivity } from '../healthPlatforms/links';
import { createListener, hardwareInfo } from '../uploads/createListener';
import { createPostwork } from '../uploads/createPostwork';
import { loadSportsList } from './loadSportsList';
import { SportFormat, type SportUploadRecord } from './SportFormat';

const name = 'SportSource';

/** Hands the workout to Strava and Google Fit, if its owner has linked one of them. */
async function shareWorkout(workout: object, { accountId, local }: Wearer): Promise<void> {
  try {
    const name = devices[local.device.type ?? '']?.name ?? '';
    const isTaken = await uploadActivity([workout], name, accountId);
    FileLogger.log(`[uploadStatus] -> ${isTaken}`);
  } catch (failure) {
    FileLogger.log(`uploadHealth -> ${String(failure)}`);
  }
}

function save(owner: string, workout: WorkoutRecord, from: Wearer): void {
  const format = new SportFormat(workout);
  SportSourceORM.insertSport(JSON.stringify(format.toQuillmor(hardwareInfo(from))), owner);
  // A platform may take its time; the tracking service doesn't wait for it.
  void shareWorkout(format.toHealth(), from);
}

/** When the workouts began that the service took since the lists were last read. */
let begun = new Set<string>();

const post = createPostwork({
  name,
  query: SportSourceORM.findAllById,
  async send(waiting, owner) {
    const answers = await Promise.all(
      waiting.rows.map(async (row) => {
        const body = JSON.parse(row.postData) as SportUploadRecord;
        const { code } = await request.post('/v1/sport', { body, needToken: owner });
        const isKnown = code === 200 || code === 409;
        if (isKnown) SportSourceORM.deleteSport(row);
        if (code === 200) begun.add(body.sport.startTime);
        return isKnown;
      }),
    );
    return answers.filter((isKnown) => !isKnown).length;
  },
  done(owner) {
    const starts = begun;
    begun = new Set();
    if (signedInId() !== owner) return;
    for (const start of starts) {
      const value = dayjs(start);
      stateStore.dispatch(loadSportsList({ year: value.format('YYYY'), value })).catch(() => {});
    }
  },
});

/** Keeps a workout of the watch until the tracking service has it. */
export const sportSourceListener = createListener<WorkoutRecord>({ name, save, post });
