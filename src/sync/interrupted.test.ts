import { afterEach, expect, test, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { SportEventType } from '@/app/config/workouts';
import { body, linkedApp } from '@/root/testing/linkedApp';
import { noel } from '../../sim/scenes/parts/people';
import { newPhone } from '../../sim/testing/phone';
import { Road } from '../../sim/testing/Road';
import { serviceOfTheFile } from '../../sim/testing/service';

const BEGIN = Date.now();
const A_DAY_LATER = BEGIN + 25 * 3_600_000;

/** One of each family. */
const models = [
  DeviceType.Halvo,
  DeviceType.Virell,
  DeviceType.Dashel,
  DeviceType.Pemra4Hr,
  DeviceType.TamsaPlus,
];

const service = await serviceOfTheFile();
afterEach(() => void vi.useRealTimers());

/** A watch with a day and a half to tell. */
function wornWatch(model: DeviceType) {
  vi.useFakeTimers({ toFake: ['Date'], now: BEGIN });
  service.reset();
  const phone = newPhone({}, service.address);
  phone.devices.pace = 0;
  const watch = phone.devices.get(model);
  watch.wear(1.25);
  watch.workOut(SportEventType.Walking, 120);
  watch.workOut(SportEventType.Cycling, 45);
  return { watch, road: new Road(service, watch, () => noel.id, body) };
}

/**
 * Links the watch, which then syncs. The app ends after each step of which `endsAfter` says so, and is started again, until
 * it comes through. A day later, nothing may be lost or counted twice.
 */
async function expectSynced(
  { watch, road }: ReturnType<typeof wornWatch>,
  endsAfter: (step: string) => boolean,
): Promise<void> {
  let app: Awaited<ReturnType<typeof linkedApp>> | undefined;
  let isThrough = false;
  while (!app || !isThrough) {
    app = undefined;
    app = await linkedApp(service, watch, noel, (step) => {
      if (app && !isThrough && endsAfter(step)) app.close();
    });
    await app.settled();
    isThrough = app.isOpen();
  }
  vi.setSystemTime(A_DAY_LATER);
  app.sync();
  await app.settled();
  try {
    expect(road.length).toBeGreaterThan(100);
    await vi.waitFor(() => expect(road.differences()).toEqual([]));
  } finally {
    app.close();
  }
}

/** A transaction, an upload to one part of the service, or anything else. */
const kindOf = (step: string) => /^commit|^POST .*\/v\d\/\w+/.exec(step)?.[0];

test.each(models)('a %s loses and doubles nothing when the app ends in a sync', async (model) => {
  const worn = wornWatch(model);
  const kinds = new Set<string | undefined>();
  let given = 0;
  // Each time that the watch has given something, and once after each kind of step.
  await expectSynced(worn, (step) => {
    const { length } = worn.road;
    const isNew = length > given || (length > 0 && !kinds.has(kindOf(step)));
    given = length;
    kinds.add(kindOf(step));
    return isNew;
  });
});

/** Tells a step from those of the same name before it. */
function numbered() {
  const counts = new Map<string, number>();
  return (step: string) => {
    const count = (counts.get(step) ?? 0) + 1;
    counts.set(step, count);
    return `${step} (${count})`;
  };
}

/** Takes some minutes a model: put STEPS=all in front of the command. */
test.runIf(process.env.STEPS === 'all').each(models)(
  'nor does a %s, whichever step was the last',
  async (model) => {
    const steps: string[] = [];
    const nameOf = numbered();
    await expectSynced(wornWatch(model), (step) => {
      steps.push(nameOf(step));
      return false;
    });
    const failures: Record<string, unknown> = {};
    for (const last of steps) {
      const nameAgain = numbered();
      let hasEnded = false;
      const endsAfter = (step: string) => !hasEnded && (hasEnded = nameAgain(step) === last);
      await expectSynced(wornWatch(model), endsAfter).catch((why) => (failures[last] = why));
    }
    expect(failures).toEqual({});
  },
  3_600_000,
);
