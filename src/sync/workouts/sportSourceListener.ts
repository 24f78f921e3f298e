import dayjs from 'dayjs';
import { devices } from '@/app/config/devices';
import { SportSourceORM } from '@/app/db/accessors/SportSourceORM';
import { request } from '@/app/net/request';
import { verdictOf } from '@/app/net/verdict';
import { signedInId } from '@/app/store/signedIn';
import { stateStore } from '@/app/store/stateStore';
import type { WorkoutRecord } from '@/device/contract/activity';
import type { Wearer } from '@/device/wearer';
import { createListener, hardwareInfo } from '../uploads/createListener';
import { createPostwork } from '../uploads/createPostwork';
import { loadSportsList } from './loadSportsList';
import { shareWorkouts, toShare } from './shareWorkouts';
import { SportFormat, type SportUploadRecord } from './SportFormat';

const name = 'SportSource';

function save(owner: string, workout: WorkoutRecord, from: Wearer): void {
  const format = new SportFormat(workout);
  const record = JSON.stringify(format.toQuillmor(hardwareInfo(from)));
  const watch = devices[from.local.device.type ?? '']?.name ?? '';
  SportSourceORM.insertSport(record, owner, toShare(owner, { workout: format.toHealth(), watch }));
}

/** When the workouts began that the service turned out to have since the lists were last read. */
let begun = new Set<string>();

/** The rows that the service has refused. It may take them when the app is started again, by then with an update. */
const refused = new Set<string>();

const post = createPostwork({
  name,
  query: SportSourceORM.findAllById,
  async send(waiting, owner) {
    const answers = await Promise.all(
      waiting.rows.map(async (row) => {
        if (refused.has(row.id)) return false;
        const body = JSON.parse(row.postData) as SportUploadRecord;
        const answer = await request.post('/v1/sport', { body, needToken: owner });
        // Known already: the answer to an earlier try was lost.
        const verdict = answer.code === 409 ? 'done' : verdictOf(answer, 200);
        if (verdict === 'refused') refused.add(row.id);
        if (verdict !== 'done') return false;
        SportSourceORM.deleteSport(row);
        begun.add(body.sport.startTime);
        return true;
      }),
    );
    return answers.filter((isKnown) => !isKnown).length;
  },
  done(owner) {
    if (signedInId() !== owner) return;
    const starts = begun;
    begun = new Set();
    for (const start of starts) {
      const value = dayjs(start);
      stateStore.dispatch(loadSportsList({ year: value.format('YYYY'), value })).catch(() => {});
    }
  },
});

/** Keeps a workout of the watch until the tracking service has it, and the platforms that its owner has linked. */
export const sportSourceListener = createListener<WorkoutRecord>({
  name,
  save,
  post(owner, info) {
    shareWorkouts(owner);
    return post(owner, info);
  },
});
