/** What becomes of a call while one of the same name waits. */
export type SameNameActionType = 'none' | 'merge' | 'queue' | 'reject';

interface Call {
  name: string;
  urgent: boolean;
  run: () => unknown;
  answer: Promise<unknown>;
  settle: (answer: unknown) => void;
  fail: (error: Error) => void;
}

/** The queue gave this call up, since there is no device to answer it. What the device did of it is unknown. */
export class CallGivenUp extends Error {
  override name = 'CallGivenUp';
}

/** Runs named calls one after another, urgent ones first. */
export class PromiseQueue {
  private waiting: Call[] = [];
  private running: Call | undefined;
  private started = false;
  private refuses = true;
  private pause = 0;

  /** Whether calls made while the queue is stopped fail at once, and the time between two calls in ms. */
  setup(refuses: boolean, pause: number): void {
    this.refuses = refuses;
    this.pause = pause;
  }

  get waitingCount(): number {
    return this.waiting.length;
  }

  start(): void {
    this.started = true;
    this.next();
  }

  stop(): void {
    this.started = false;
  }

  /** Fails every call that waits, and the running one, which may never be answered. */
  clear(): void {
    const dropped = [this.running, ...this.waiting];
    this.running = undefined;
    this.waiting = [];
    for (const call of dropped) call?.fail(new CallGivenUp(`${call.name} was given up`));
  }

  push(
    name: string,
    run: () => unknown,
    urgent = false,
    policy: SameNameActionType = 'none',
  ): Promise<unknown> {
    if (!this.started && this.refuses)
      return Promise.reject(new CallGivenUp(`${name} was called without a device`));
    const same = this.waiting.findLast((call) => call.name === name);
    if (same && policy === 'reject') return Promise.reject(new Error(`${name} is already waiting`));
    if (same && policy === 'merge') {
      if (urgent && !same.urgent) this.hurry(same);
      return same.answer;
    }
    let settle!: Call['settle'];
    let fail!: Call['fail'];
    const answer = new Promise<unknown>((...ways) => ([settle, fail] = ways));
    // The last of two writes has to stay the last, however urgent it is.
    const earliest = same ? this.waiting.indexOf(same) + 1 : 0;
    this.insert({ name, urgent, run, answer, settle, fail }, earliest);
    // Later, so that calls made in one breath find one another.
    queueMicrotask(() => this.next());
    return answer;
  }

  private hurry(call: Call): void {
    this.waiting.splice(this.waiting.indexOf(call), 1);
    call.urgent = true;
    this.insert(call, 0);
  }

  private insert(call: Call, earliest: number): void {
    const firstNormal = this.waiting.findIndex((other) => !other.urgent);
    const place = call.urgent && firstNormal >= 0 ? firstNormal : this.waiting.length;
    this.waiting.splice(Math.max(place, earliest), 0, call);
  }

  private next(): void {
    if (this.running || !this.started) return;
    const call = this.waiting.shift();
    if (!call) return;
    this.running = call;
    const ended = () => {
      if (this.running !== call) return;
      this.running = undefined;
      this.next();
    };
    const rest = () => (this.pause ? setTimeout(ended, this.pause) : ended());
    void new Promise((resolve) => resolve(call.run())).then(call.settle, call.fail).then(rest);
  }
}
