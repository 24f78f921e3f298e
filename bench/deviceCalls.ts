import { setupCache } from '@/app/calls/cache';
import { setupQueue, startQueue } from '@/app/calls/queue';
import { DeviceType } from '@/app/config/DeviceType';
import { TargetProtocol } from '@/device/protocols/goals/TargetProtocol';
import { answerFor } from '../sim/testing/answerFor';
import { newPhone } from '../sim/testing/phone';
import { median } from './support/median.mjs';

const CALLS = 1000;
const ROUNDS = 15;
const steps = Array.from({ length: CALLS }, (_, step) => step);

/** Microseconds a call, in the middle one of all rounds. */
async function perCall(makeCalls: () => Promise<unknown>): Promise<number> {
  const rounds: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const start = performance.now();
    await makeCalls();
    rounds.push(((performance.now() - start) / CALLS) * 1000);
  }
  return median(rounds);
}

/** A write that is queued and remembered, and each time another one, so that none is spared. */
export async function measureCalls() {
  newPhone();
  answerFor('TargetProtocolModule', { setTarget: () => null });
  setupQueue(true, true, 0);
  startQueue();
  await setupCache(DeviceType.Pemra4, 'Pemra4 1');

  const rest = { calorie: 350, distance: 5000, duration: 3600, sleep: 28_800 };
  const direct = await perCall(async () => {
    const module = TargetProtocol.native();
    for (const step of steps) await module.setTarget(step, 350, 5000, 3600, 28_800);
  });
  const queued = await perCall(() =>
    Promise.all(steps.map((step) => TargetProtocol.setTarget({ step, ...rest }))),
  );
  const value = Number((queued - direct).toFixed(1));
  const name = 'What queue, log and memory add to a device call';
  return [{ name, value, target: 50, unit: 'µs', ok: value <= 50 }];
}
