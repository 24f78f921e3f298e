/*
 * Tests the cache decorators on a made-up band that writes down which calls got through to it. A
 * call missing from that list was answered or skipped by the cache. Connections are played with
 * setupCache and resetCache, so one test can restart, change the device or lose it in the middle
 * of a call. Some tests also look at the text stored on the simulated phone.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { thePhone } from '../../../sim/testing/phone';
import { cache, CacheType, remember, resetCache, setupCache } from './cache';

const { Halvo, Pemra4 } = DeviceType;
const onPemra = { onlyDevice: [Pemra4], persistent: true };

/** A band that tells which calls reached it. */
class Band {
  asked: string[] = [];
  goals: unknown = { step: 7000 };
  /** What the next call waits for. */
  next: Promise<unknown> = Promise.resolve();
  /** The next call is carried out, and fails all the same. */
  losesAnswer = false;

  /**
   * The decorators put this name before the operation, which gives the key "IBand.getGoals" used
   * further down.
   */
  displayName() {
    return 'IBand';
  }
  private async answer(call: string, change?: () => void) {
    this.asked.push(call);
    await this.next;
    // The change comes before the failure, so a write whose answer is lost has still reached the
    // band.
    change?.();
    if (this.losesAnswer) {
      this.losesAnswer = false;
      throw new Error('The link was lost');
    }
    return this.goals;
  }
  @cache({ type: CacheType.GET, ...onPemra })
  getGoals() {
    return this.answer('get');
  }
  /**
   * The key names the read, so a write and getGoals share one remembered value.
   */
  @cache({ type: CacheType.PUT, key: 'getGoals', ignoreSamePut: true, ...onPemra })
  setGoals(goals: unknown) {
    return this.answer('set', () => (this.goals = goals));
  }
  @cache({ type: CacheType.GET, onlyDevice: [Pemra4] })
  getAlarms() {
    return this.answer('get alarms');
  }
  @cache({ type: CacheType.CLEAR, clearAll: true })
  reset() {
    return this.answer('reset');
  }
}

const stored = () => thePhone().disk.texts.get('CacheDecorator.Band 1');
/**
 * A timer fires only after the promise callbacks already queued, so work under way gets as far as
 * it can.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

describe('what a device is known to hold', () => {
  let band: Band;
  beforeEach(async () => {
    band = new Band();
    resetCache();
    await setupCache(Pemra4, 'Band 1');
  });

  it('is answered without asking, also after a restart, and to nobody else', async () => {
    await band.getGoals();
    const goals = (await band.getGoals()) as { step: number };
    // Changes only the caller's copy; the next read must still give 7000.
    goals.step = 1;
    expect(await band.getGoals()).toEqual({ step: 7000 });
    resetCache();
    await setupCache(Pemra4, 'Band 1');
    expect(await band.getGoals()).toEqual({ step: 7000 });
    expect(band.asked).toEqual(['get']);
    await setupCache(Pemra4, 'Band 2');
    await band.getGoals();
    // Halvo isn't in onlyDevice, so the read goes straight to the band although a value is stored
    // under this name.
    await setupCache(Halvo, 'Band 1');
    await band.getGoals();
    expect(band.asked).toEqual(['get', 'get', 'get']);
  });

  it('is asked for once a link where another phone may change it', async () => {
    // Two links with two reads each: the second read of a link is answered from memory, which
    // leaves one call per link.
    for (let links = 0; links < 2; links += 1) {
      await band.getAlarms();
      await band.getAlarms();
      resetCache();
      await setupCache(Pemra4, 'Band 1');
    }
    expect(band.asked).toEqual(['get alarms', 'get alarms']);
  });

  // Only null and undefined count as unknown, so these falsy values must be remembered like
  // others.
  it.each([false, 0, ''])('may be %j', async (value) => {
    band.goals = value;
    await band.getGoals();
    expect(await band.getGoals()).toBe(value);
    expect(band.asked).toEqual(['get']);
  });

  it('is not sent again, unless the device changed it meanwhile', async () => {
    await band.setGoals({ step: 1, sleep: 2 });
    // The order of the keys makes no difference. A skipped write answers with an empty string
    // instead of the band's answer.
    expect(await band.setGoals({ sleep: 2, step: 1 })).toBe('');
    expect(band.asked).toEqual(['set']);
    // Plays a value that the device sent unasked. It replaces what the write had left, so the same
    // write is no longer a repetition.
    remember('IBand.getGoals', { step: 9 });
    expect(await band.getGoals()).toEqual({ step: 9 });
    await band.setGoals({ step: 1, sleep: 2 });
    expect(band.asked).toEqual(['set', 'set']);
  });

  it('is sent anew at each connection, as another phone may have changed it', async () => {
    await band.setGoals({ step: 1 });
    resetCache();
    await setupCache(Pemra4, 'Band 1');
    band.goals = { step: 2 };
    // The stored value still equals this one, but writes are compared only with what was told over
    // the present link, which is empty after connecting. The write after it is skipped.
    await band.setGoals({ step: 1 });
    await band.setGoals({ step: 1 });
    expect(band.asked).toEqual(['set', 'set']);
  });

  it('is asked for again after a write that failed, which the device may have taken', async () => {
    await band.setGoals({ step: 1 });
    band.losesAnswer = true;
    await expect(band.setGoals({ step: 2 })).rejects.toThrow('lost');
    // The failed write had removed the value beforehand, so this read has to ask, and finds that
    // the band did take step 2.
    expect(await band.getGoals()).toEqual({ step: 2 });
    await band.setGoals({ step: 1 });
    expect(band.asked).toEqual(['set', 'set', 'get', 'set']);
  });

  it('is asked for again after a write that the lost device never answered', async () => {
    await band.setGoals({ step: 1 });
    let answer = () => {};
    // Holds the next write open until answer is called, so that the device can change in between.
    band.next = new Promise<void>((resolve) => (answer = resolve));
    const late = band.setGoals({ step: 2 });
    await settled();
    resetCache();
    await setupCache(Pemra4, 'Band 2');
    // The write ends only now, when Band 2 is connected. Its value must be kept neither for Band 2
    // nor for Band 1.
    answer();
    await late;
    expect(await band.getGoals()).toEqual({ step: 2 });
    expect(band.asked).toEqual(['set', 'set', 'get']);
    // The list was emptied before the write went out, and the late answer added nothing to it.
    expect(stored()).toBe('[]');
  });

  it.each(['answers', 'leaves'])('is forgotten once a device that is reset %s', async (end) => {
    await band.getGoals();
    expect(stored()).toContain('IBand.getGoals');
    // The reset never gets an answer here, so the disconnection below has to do the forgetting.
    if (end === 'leaves') band.next = new Promise(() => {});
    void band.reset();
    await settled();
    if (end === 'leaves') resetCache();
    await settled();
    expect(stored()).toBeUndefined();
  });

  it('is nothing when the stored text cannot be read', async () => {
    // Text that can't be parsed counts as an empty memory: the read asks the band instead of
    // failing.
    thePhone().disk.texts.set('CacheDecorator.Band 3', '{"broken');
    await setupCache(Pemra4, 'Band 3');
    expect(await band.getGoals()).toEqual({ step: 7000 });
    expect(band.asked).toEqual(['get']);
  });
});
