import type { ActivityKey } from '@/app/config/activityTypes';
import { signedInId } from '@/app/store/signedIn';
import { ActivityPost } from './ActivityPost';
import { ActivityQueryDB } from './ActivityQueryDB';
import { PostCode, type PostResult } from './PostResult';
import { ACTIVITY_TASK_HEADER, doNextSyncPostTask, requestSyncPostTask } from './postTasks';

interface Upload {
  owner: string;
  type: ActivityKey;
  /** The part of the task key that the types of one listener share. */
  group: string;
  /** Fetches what has to go out first. Unless that is there, nothing is sent this time. */
  before?: () => Promise<void>;
  /** After an upload, however it ended. */
  ended?: () => void;
}

async function uploadWaiting({ owner, type, before }: Upload): Promise<PostResult | undefined> {
  if (signedInId() !== owner) return undefined;
  await before?.();
  const samples = await ActivityQueryDB.queryPostData(owner, type);
  return samples?.length ? ActivityPost.post(owner, type, samples) : undefined;
}

/** Uploads what waits of one type, once the uploads of it that were asked for before are done. */
export function requestUpload(upload: Upload, afterConflict = false): void {
  const { owner, type, group, ended } = upload;
  const task = `${ACTIVITY_TASK_HEADER}${group}${type}`;
  requestSyncPostTask(task, async () => {
    let result: PostResult | undefined;
    try {
      result = await uploadWaiting(upload);
      // A second conflict in a row waits for the next delivery, or a confused service would be asked for ever.
      if (result?.code === PostCode.CONFLICT && !afterConflict) requestUpload(upload, true);
    } finally {
      doNextSyncPostTask(task);
    }
    if (result && signedInId() === owner) ended?.();
  });
}
