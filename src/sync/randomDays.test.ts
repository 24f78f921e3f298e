import { setTimeout as pause } from 'node:timers/promises';
import dayjs, { type Dayjs } from 'dayjs';
import { HTTPException } from 'hono/http-exception';
import { afterEach, expect, test, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { SportEventType } from '@/app/config/workouts';
import { body, linkedApp } from '@/root/testing/linkedApp';
import type { Kind } from '../../sim/devices/Counted';
import type { Device } from '../../sim/devices/Device';
import { ada, noel, type Person } from '../../sim/scenes/parts/people';
import { area as tracking } from '../../sim/service/areas/tracking';
import type { Fault } from '../../sim/service/faults';
import { seededRandom } from '../../sim/service/seededRandom';
import { Ledger } from '../../sim/service/tracking/Ledger';
import { newPhone, thePhone } from '../../sim/testing/phone';
import { Road } from '../../sim/testing/Road';
import { serviceOfTheFile } from '../../sim/testing/service';

/** To play other days, put SEED=… in front of the command. */
const seed = Number(process.env.SEED ?? 1);
const HOUR = 3_600_000;

/** Eight in the morning. Clocks change in the night after each, but in Kolkata. */
const beginnings: [zone: string, time: string][] = [
  ['America/New_York', '2024-03-09T13:00Z'],
  ['America/New_York', '2024-11-02T12:00Z'],
  ['Europe/London', '2024-03-30T08:00Z'],
  ['Europe/London', '2024-10-26T07:00Z'],
  ['Asia/Kolkata', '2024-03-30T02:30Z'],
  ['Asia/Kolkata', '2024-10-26T02:30Z'],
  ['Pacific/Auckland', '2024-04-05T19:00Z'],
  ['Pacific/Auckland', '2024-09-27T20:00Z'],
];
/** Two days of mishaps on average, and the time in which both accounts catch up. */
const DAYS_OF_A_STORY = 8.5;
/** Each beginning is played once; for more, put DAYS=10000 in front of the command. */
const rounds = Math.ceil(Number(process.env.DAYS ?? 1) / (DAYS_OF_A_STORY * beginnings.length));
const stories = Array.from({ length: rounds }, (_, round) =>
  beginnings.map(([zone, time]) => [zone, time, seed + round] as const),
).flat();
const models = [DeviceType.Halvo, DeviceType.Virell, DeviceType.Dashel, DeviceType.TamsaPlus];
const answers: Fault['answer'][] = [409, 422, 500, 'none', 'late', 'half'];
const { Walking, Swimming, Cycling, Climbing } = SportEventType;

const service = await serviceOfTheFile();
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

/** Hands counted things over in any order; a night stays one. */
function mixUp(watch: Device, random: () => number): void {
  const { histories } = watch;
  const handOver = histories.handOver.bind(histories);
  histories.handOver = <Each extends Kind>(kind: Each) => {
    const records = handOver(kind);
    if (kind === 'sleep') return records;
    return records
      .map((record) => ({ record, place: random() }))
      .sort((one, other) => one.place - other.place)
      .map(({ record }) => record);
  };
  const send = watch.send.bind(watch);
  watch.send = (module, event, payload) => {
    if (event !== 'StepHistoryEvent' && event !== 'HeartRateHistoryEvent')
      return send(module, event, payload);
    const records = payload as unknown[];
    const half = Math.ceil(records.length / 2);
    for (const part of [records.slice(half), records.slice(0, half)])
      send(module, event, part as typeof payload);
  };
}

test.each(stories)(
  'in %s from %s on nothing is lost and nothing counts twice (SEED=%i)',
  async (zone, time, ownSeed) => {
    vi.stubEnv('TZ', zone);
    let now = Date.parse(time);
    let latest = now;
    const offset = (ms: number) => new Date(ms).getTimezoneOffset();
    expect(new Date(now).getHours(), 'the zone is in force').toBe(8);
    expect(offset(now + 24 * HOUR) !== offset(now)).toBe(zone !== 'Asia/Kolkata');
    vi.useFakeTimers({ toFake: ['Date'], now });
    const pass = (ms: number) => {
      vi.setSystemTime((now += ms));
      latest = Math.max(latest, now);
    };
    service.reset();
    newPhone({}, service.address).devices.pace = 0;
    const add = vi.spyOn(Ledger.prototype, 'add');

    const random = seededRandom(ownSeed + now);
    const chance = (share: number) => random() < share;
    const any = <Thing>(things: readonly Thing[]) =>
      things[Math.floor(random() * things.length)] as Thing;

    const model = any(models);
    const other = any(models.filter((each) => each !== model));
    let [watch, spare] = [thePhone().devices.get(model), thePhone().devices.get(other)];
    // Both are on the same wrist, and see the same nights.
    spare.memory.counted.wearer = watch.memory.counted.wearer;
    let owner: Person = noel;
    const road = new Road(service, watch, () => owner.id, body);
    road.follow(spare);
    let measuredAt = 0;
    for (const each of [watch, spare]) {
      // On a clock that was set back, a reading may be from before the last one. The service never takes that.
      const measure = each.measureTemperature.bind(each);
      each.measureTemperature = () => {
        if (now !== latest || now === measuredAt) return;
        measuredAt = now;
        measure();
      };
      mixUp(each, random);
    }
    watch.wear(0);
    let app = await linkedApp(service, watch, owner);

    /** The service takes nothing older than what it has: what a watch counted is told before another one counts. */
    async function changeWatch() {
      await app.settled();
      app.sync();
      await app.settled();
      watch.takeOff();
      // Their clocks differ by less.
      pass(1000);
      [watch, spare] = [spare, watch];
      watch.wear(0);
      await app.use(watch);
    }

    /** Online or not, sent or not: the home page shows what the watch gave, but for what was refused. */
    async function expectSteps(day: Dayjs) {
      const before = road.stepsOn(owner.id, day.toDate());
      const shown = await app.stepsShown(day.format('YYYY-MM-DD'));
      road.noteRefusals();
      const after = road.stepsOn(owner.id, day.toDate());
      // Of today these watches tell a total of their own, whoever is signed in.
      const tellsToday = [watch, spare].some(({ model }) => model.histories === 'pushed');
      if (tellsToday && day.isSame(now, 'day')) return;
      expect(shown, day.format()).toBeGreaterThanOrEqual(Math.min(before.accepted, after.accepted));
      expect(shown, day.format()).toBeLessThanOrEqual(after.all);
    }

    for (let step = 0; step < 12; step += 1) {
      pass(Math.round((0.2 + 8 * random()) * HOUR));
      if (chance(0.5)) watch.walk(Math.ceil(300 * random()));
      if (chance(0.3)) watch.histories.repeat();
      if (chance(0.2)) watch.measureTemperature();
      for (const [method, share] of [
        ['POST', 0.5],
        ['GET', 0.15],
      ] as const)
        if (chance(share))
          service.faults.push({ path: '/data', method, answer: any(answers), ms: 15 });
      if (chance(0.3)) watch.workOut(any([Walking, Swimming, Cycling, Climbing]));
      if (chance(0.2)) service.faults.push({ path: '/v1/sport', answer: any([500, 'none']) });
      thePhone().network.set(chance(0.2) ? 'off' : 'on');
      app.sync();
      if (chance(0.7)) await app.settled();
      else await pause(Math.floor(12 * random()));
      if (chance(0.5)) await expectSteps(dayjs(now - 30 * HOUR * random()));
      if (chance(0.2)) {
        app.close();
        app = await linkedApp(service, watch, owner);
      }
      if (chance(0.15)) {
        owner = owner === noel ? ada : noel;
        await app.signIn(owner);
      }
      if (chance(0.3) && now === latest) await changeWatch();
      if (chance(0.1)) pass(-Math.round((0.5 + 2 * random()) * HOUR));
      road.noteRefusals();
    }

    // The app asks for a reading some seconds after it linked, which might be when nobody waits for it any more.
    for (const each of [watch, spare]) each.measureTemperature = () => {};
    service.faults.length = 0;
    thePhone().network.set('on');
    for (const person of [ada, noel]) {
      owner = person;
      await app.signIn(owner);
      for (let day = 0; day < 3; day += 1) {
        pass(26 * HOUR);
        app.sync();
        await app.settled();
      }
      const { samples } = service.production.of(tracking).ledger(owner.id, 'step');
      for (let after = 0; after < 3; after += 1) {
        const day = dayjs(time).add(after, 'day');
        const steps = samples.filter(({ datetime }) => day.isSame(datetime, 'day'));
        const total = steps.reduce((all, { value }) => all + value, 0);
        expect(await app.stepsShown(day.format('YYYY-MM-DD')), day.format()).toBe(total);
      }
    }
    road.noteRefusals();
    app.close();

    expect(road.length).toBeGreaterThan(100);
    expect(road.differences()).toEqual([]);
    const refusals = add.mock.results.map(({ value }) =>
      value instanceof HTTPException ? value.status : 200,
    );
    expect(refusals).not.toContain(422);
  },
  120_000,
);
