export type Job = () => unknown;

/** Jobs of one key, first in, first out. The running one stays at the head until it is told to be finished. */
class TaskQueue {
  private readonly tasks: Job[] = [];
  private currTask: Job | undefined;

  get isEmpty(): boolean {
    return this.tasks.length === 0;
  }

  add(job: Job): void {
    this.tasks.push(job);
    if (!this.currTask) this.start();
  }

  finishCurrent(): void {
    if (this.currTask) this.tasks.shift();
    this.start();
  }

  private start(): void {
    const job = this.tasks[0];
    this.currTask = job;
    // A failure doesn't end the job either.
    (async () => job?.())().catch(() => {});
  }
}

/** Runs the jobs of each key one after another, and those of different keys side by side. Nothing outlives the app. */
export class TasksProcessor {
  private static shared: TasksProcessor | undefined;
  private readonly taskDictionary = new Map<string, TaskQueue>();

  static get processor(): TasksProcessor {
    return (TasksProcessor.shared ??= new TasksProcessor());
  }

  /** An idle key starts the job before this returns. */
  processMannulNextOneSyncWork(key: string, job: Job): void {
    const queue = this.taskDictionary.get(key) ?? new TaskQueue();
    this.taskDictionary.set(key, queue);
    queue.add(job);
  }

  /** The key's running job has finished; the next one starts. */
  notifyToExecuteNextTask(key: string): void {
    this.taskDictionary.get(key)?.finishCurrent();
  }

  /** Whether no job runs or waits under any key that contains the text. */
  isFinshAllTasks(text: string): boolean {
    return [...this.taskDictionary].every(([key, queue]) => !key.includes(text) || queue.isEmpty);
  }
}
