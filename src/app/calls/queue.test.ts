import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { PRIORITY_HIGH, queue, setupQueue, startQueue, stopQueue, type Priority } from './queue';

/** Every call waits until the test answers it. */
class Watch {
  reached: string[] = [];
  answer: ((value: unknown) => void)[] = [];

  private send = (what: string) => {
    this.reached.push(what);
    return new Promise<unknown>((resolve) => this.answer.push(resolve));
  };
  displayName() {
    return 'IWatch';
  }

  @queue({ mergeSameName: true })
  read(..._: Priority[]) {
    return this.send('read');
  }
  @queue({ queueSameName: true })
  write(value: number, ..._: Priority[]) {
    return this.send(`write ${value}`);
  }
  @queue({ rejectSameName: true })
  history() {
    return this.send('history');
  }
  @queue({ queueSameName: true })
  async broken() {
    throw new Error('refused by the watch');
  }
}

const soon = () => new Promise((resolve) => setTimeout(resolve));

/** Answers one call after another until none is left. */
async function answerAll(watch: Watch) {
  await soon();
  for (let call = 0; call < watch.reached.length; call += 1) {
    watch.answer[call]?.(call);
    await soon();
  }
  return watch.reached;
}

describe('the queue of device calls', () => {
  let watch: Watch;
  beforeEach(() => {
    watch = new Watch();
    setupQueue(true, true, 0);
    startQueue();
  });
  afterEach(() => {
    stopQueue();
    setupQueue(false, true, 0);
  });

  it('sends one call at a time, urgent ones first', async () => {
    void watch.write(1);
    await soon();
    void watch.history();
    void watch.read(PRIORITY_HIGH);
    await soon();
    expect(watch.reached).toEqual(['write 1']);
    expect(await answerAll(watch)).toEqual(['write 1', 'read', 'history']);
  });

  it('keeps the order of two writes of one setting, however urgent the second', async () => {
    void watch.history();
    void watch.write(1);
    void watch.write(2, PRIORITY_HIGH);
    void watch.read(PRIORITY_HIGH);
    expect(await answerAll(watch)).toEqual(['read', 'history', 'write 1', 'write 2']);
  });

  it('answers a repeated read with the waiting one, which hurries when asked to', async () => {
    void watch.history();
    const answers = Promise.all([watch.read(), watch.read(PRIORITY_HIGH), watch.read()]);
    expect(await answerAll(watch)).toEqual(['read', 'history']);
    expect(await answers).toEqual([0, 0, 0]);
  });

  it('refuses a second history read while the first waits, and takes the next one after it', async () => {
    const first = watch.history();
    await expect(watch.history()).rejects.toThrow('IWatch.history is already waiting');
    await answerAll(watch);
    await first;
    void watch.history();
    expect(await answerAll(watch)).toEqual(['history', 'history']);
  });

  it('passes a failure on and goes on', async () => {
    const failed = expect(watch.broken()).rejects.toThrow('refused by the watch');
    void watch.read();
    await failed;
    expect(await answerAll(watch)).toEqual(['read']);
  });

  it('gives up what is under way when the link ends, the unanswered call too', async () => {
    const calls = [watch.read(), watch.write(1)];
    await soon();
    stopQueue();
    const given = { status: 'rejected', reason: expect.objectContaining({ name: 'CallGivenUp' }) };
    expect(await Promise.allSettled(calls)).toMatchObject([given, given]);
    await expect(watch.read()).rejects.toThrow('without a device');

    startQueue();
    const next = watch.write(2);
    await soon();
    watch.answer[0]?.('too late');
    watch.answer[1]?.('in time');
    expect(await next).toBe('in time');
    expect(watch.reached).toEqual(['read', 'write 2']);
  });

  it('sends calls straight on while it is switched off', async () => {
    setupQueue(false, true, 0);
    void watch.write(1);
    void watch.write(2, PRIORITY_HIGH);
    expect(watch.reached).toEqual(['write 1', 'write 2']);
  });
});
