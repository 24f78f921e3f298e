/*
 * Runs the protocol wrappers against a simulated phone and checks which calls get past the queue
 * and the cache. hears installs native answers that note each call in sent, connect links a device
 * type with a fresh cache, and events emitted by the phone play the changes made on the watch.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { resetCache, setupCache } from '@/app/calls/cache';
import { PRIORITY_HIGH, setupQueue, startQueue } from '@/app/calls/queue';
import { DeviceType } from '@/app/config/DeviceType';
import { answerFor } from '../../../sim/testing/answerFor';
import { thePhone } from '../../../sim/testing/phone';
import { Wearable } from '../link/Wearable';
import { AntiLostProtocol, antiLostSwitchEvent } from './antiLost/AntiLostProtocol';
import { TargetEvent, TargetProtocol } from './goals/TargetProtocol';
import { LeftHandProtocol } from './leftHand/LeftHandProtocol';
import { HandUpEvent, HandUpProtocol } from './wristFlick/HandUpProtocol';

const goals = { step: 7000, calorie: 350, distance: 5000, duration: 3600, sleep: 28_800 };

/** What reached the phone's part of a feature. */
let sent: unknown[][];
const hears = (module: string, answers: Record<string, unknown>) =>
  answerFor(
    module,
    Object.fromEntries(
      Object.entries(answers).map(([name, answer]) => [
        name,
        (...args: unknown[]) => {
          // The name goes first and the arguments follow, so setTarget(goals) is noted as
          // setTarget, 7000, 350, 5000, 3600, 28800.
          sent.push([name, ...args]);
          return answer;
        },
      ]),
    ),
  );

async function connect(type: DeviceType) {
  answerFor('WearableModule', { init: () => true });
  await Wearable.init(type);
  // Comes before setupCache, so that nothing an earlier test left behind can answer a read.
  resetCache();
  await setupCache(type, `${type} 1`);
}

beforeEach(() => {
  sent = [];
  setupQueue(true, true, 0);
  startQueue();
});

describe('goals', () => {
  beforeEach(() =>
    hears('TargetProtocolModule', { getTarget: goals, setTarget: null, enableEvent: null }),
  );

  it('reach the watch field by field, and two reads ask it once', async () => {
    await connect(DeviceType.Dashel);
    // Both reads start before either is answered, yet sent holds a single getTarget.
    const reads = [TargetProtocol.getTarget(), TargetProtocol.getTarget()];
    expect(await Promise.all(reads)).toEqual([goals, goals]);
    await TargetProtocol.setTarget(goals);
    expect(sent).toEqual([['getTarget'], ['setTarget', 7000, 350, 5000, 3600, 28_800]]);
    expect(TargetProtocol.getTargetStepRange()).toEqual({ min: 1000, max: 50_000, step: 1000 });
  });

  it('that were changed on a band are written back when their owner wants the former ones', async () => {
    await connect(DeviceType.Pemra4);
    const changes: unknown[] = [];
    TargetEvent.addListener((target) => changes.push(target));
    await TargetProtocol.setTarget(goals);
    // Equal to the goals just written, so it never reaches the watch: sent has one setTarget up to
    // here.
    await TargetProtocol.setTarget(goals);
    const changed = { ...goals, step: 9000 };
    thePhone().emit('TargetProtocolModule', 'TargetEvent', changed);
    expect(changes).toEqual([changed]);
    // Answered from what the event told, which is why no getTarget shows up in sent.
    expect(await TargetProtocol.getTarget()).toEqual(changed);
    // The remembered step goal is now 9000, so 7000 counts as a change and goes out as the second
    // setTarget.
    await TargetProtocol.setTarget(goals);
    expect(sent.map(([name]) => name)).toEqual(['enableEvent', 'setTarget', 'setTarget']);
  });
});

it('switches the wrist flick of a band back after it was switched there', async () => {
  hears('HandUpProtocolModule', { enableHandup: null, enableEvent: null });
  await connect(DeviceType.Pemra4);
  HandUpEvent.addListener(() => {});
  await HandUpProtocol.enableHandup(true);
  // Replaces the remembered true with false. Without it, the next enableHandup(true) would repeat
  // the last value and be held back.
  thePhone().emit('HandUpProtocolModule', 'HandUpEvent', false);
  await HandUpProtocol.enableHandup(true);
  // Adding the listener may call enableEvent too, so only the switching itself is counted.
  expect(sent.filter(([name]) => name === 'enableHandup')).toHaveLength(2);
});

it('keeps the mark of an urgent call from the watch', async () => {
  hears('LeftHandProtocolModule', { enableLeftHand: null });
  await LeftHandProtocol.enableLeftHand(true, PRIORITY_HIGH);
  // The priority is for the queue alone: the native call gets just the switch.
  expect(sent).toEqual([['enableLeftHand', true]]);
});

it('knows of a watch that cannot tell how its anti-lost alert was last switched, by whomever', async () => {
  hears('AntiLostProtocolModule', { enableAntiLost: null, setAntiLostListener: null });
  await connect(DeviceType.Dashel);
  expect(await AntiLostProtocol.isEnableAntiLost()).toBe(false);
  await AntiLostProtocol.enableAntiLost(true);
  expect(await AntiLostProtocol.isEnableAntiLost()).toBe(true);
  antiLostSwitchEvent.addListener(() => {});
  thePhone().emit('AntiLostProtocolModule', 'AntiLostEvent', false);
  expect(await AntiLostProtocol.isEnableAntiLost()).toBe(false);
  // The event already left false as the known state, yet this call still goes out as the last
  // entry of sent: here a repeated value isn't held back.
  await AntiLostProtocol.enableAntiLost(false);
  expect(sent).toEqual([
    ['enableAntiLost', true],
    ['setAntiLostListener', true],
    ['enableAntiLost', false],
  ]);
});
