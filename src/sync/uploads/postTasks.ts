import { TasksProcessor, type Job } from './TasksProcessor';

/** A task key is this, the group of the listener, and the key of the activity type. */
export const ACTIVITY_TASK_HEADER = 'POST_ACTIVITY_DATA_';

const reserved = ['ASYNC_QUEUE', 'SYNC_QUEUE'];

/** The job has to call `doNextSyncPostTask` with its key once, as the last thing it does on every path. */
export function requestSyncPostTask(key: string, job: Job): void {
  if (key && !reserved.includes(key))
    TasksProcessor.processor.processMannulNextOneSyncWork(key, job);
}

export const doNextSyncPostTask = (key: string): void =>
  TasksProcessor.processor.notifyToExecuteNextTask(key);

export const isFinishAllPostTasks = (text: string): boolean =>
  TasksProcessor.processor.isFinshAllTasks(text);
