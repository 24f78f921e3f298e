import type { ActivityKey } from '@/app/config/activityTypes';
import type { WorkoutRecord } from '@/device/contract/activity';
import type { Histories, Kind } from '../devices/Counted';
import type { Device } from '../devices/Device';
import { hourOf } from '../devices/wearer/days';
import { area as sleep } from '../service/areas/sleep';
import { area as sport } from '../service/areas/sport';
import { area as tracking } from '../service/areas/tracking';
import type { SimulatedService } from '../service/createService';
import { stateNames } from '../service/tracking/stateNames';
import { wallTime } from '../service/tracking/wallTime';

/** What a watch's steps come with. */
const counted = {
  pulled: ['step', 'distance', 'calorie', 'duration'],
  'hour totals': ['step', 'distance', 'calorie'],
  pushed: ['step', 'distance', 'calorie', 'duration'],
} as const;

/** In centimetres and kilograms. */
interface Body {
  height: number;
  weight: number;
}

/** Some watches count steps alone, and the app reckons the rest. */
function reckoned(step: number, { height, weight }: Body) {
  const distance = step * height * 0.0045;
  return { distance, calorie: distance * weight * 1.036 };
}

const isSame = (one?: number | string, other?: number | string) =>
  one === other || Math.abs(Number(one) - Number(other)) < 1e-6;

type Values = Map<string, number | string>;

/** Numbers of one place add up. */
function add(values: Values, place: string, value: number | string): void {
  const before = values.get(place) ?? 0;
  values.set(place, typeof value === 'number' ? value + Number(before) : value);
}

/** Follows what watches hand over to the end of its road: into the service, for the account that it was meant for. */
export class Road {
  private readonly watches: Device[] = [];
  /** By watch, account, type and moment. */
  private readonly given = new Map<string, { place: string; value: number | string }>();
  private readonly refused = new Set<string>();
  private readonly owners = new Set<string>();

  constructor(
    private readonly service: SimulatedService,
    watch: Device,
    private readonly owner: () => string,
    private readonly body: Body,
  ) {
    this.follow(watch);
  }

  /** One more watch of the same people, before any gives something. */
  follow(watch: Device): void {
    this.watches.push(watch);
    const { histories } = watch;
    const handOver = histories.handOver.bind(histories);
    histories.handOver = <Each extends Kind>(kind: Each) => {
      const records = handOver(kind);
      this.note(watch, records);
      return records;
    };
    const send = watch.send.bind(watch);
    watch.send = (module, event, payload) => {
      // A reading that was asked for is in no history.
      if (event === 'BodyTemperatureEvent' && watch.hears(event))
        this.note(watch, payload as Histories['bodyTemperature'][]);
      if (event === 'SportEvent') this.noteWorkout(payload as WorkoutRecord);
      send(module, event, payload);
    };
  }

  get length(): number {
    return this.given.size;
  }

  /** What the service has too much, too little or wrong; but for what it was made to refuse. */
  differences(): string[] {
    const { held, measured } = this;
    const places = new Set([...measured.keys(), ...held.keys()]);
    return [...places]
      .filter((place) => !this.refused.has(place) && !isSame(held.get(place), measured.get(place)))
      .map((place) => `${place}: ${measured.get(place)} measured, ${held.get(place)} held`);
  }

  /** The steps that the watches handed over for the account on that day: all, and those that the service never refused. */
  stepsOn(account: string, day: Date): { all: number; accepted: number } {
    const steps = { all: 0, accepted: 0 };
    for (const [place, value] of this.measured) {
      const [owner, type, time = ''] = place.split(' ');
      const isThatDay = new Date(time).toDateString() === day.toDateString();
      if (owner !== account || type !== 'step' || !isThatDay) continue;
      steps.all += Number(value);
      if (!this.refused.has(place)) steps.accepted += Number(value);
    }
    return steps;
  }

  /** Reads in the service's journal what was refused, and empties it. */
  noteRefusals(): void {
    for (const { method, status, path, body } of this.service.journal.splice(0)) {
      if (status !== 422 || method !== 'POST') continue;
      const [, type = '', account = ''] = /(\w+)\/(\w+)\/data$/.exec(path) ?? [];
      for (const { datetime } of (body as { data: { datetime: string }[] }).data)
        this.refused.add(this.place(account, type, datetime));
    }
  }

  private note(watch: Device, records: readonly Histories[Kind][]): void {
    const owner = this.owner();
    this.owners.add(owner);
    const others = [...this.owners].filter((account) => account !== owner);
    for (const record of records)
      for (const [type, told] of this.valuesOf(watch, record)) {
        const place = this.place(owner, type, record.date);
        const keyOf = (account: string) => `${watch.name} ${account} ${type} ${record.date}`;
        const wentTo = (account: string) => this.given.has(keyOf(account));
        const isTotal = watch.model.histories === 'hour totals' && 'step' in record;
        // Told to the next account as well, it may be older than what the service has of that one from another watch.
        if (!isTotal && !wentTo(owner) && others.some(wentTo)) this.refused.add(place);
        // Of an hour's total, each wearer has the part that they walked.
        const theirs = (account: string) => Number(this.given.get(keyOf(account))?.value ?? 0);
        const value = isTotal
          ? others.reduce((left, account) => left - theirs(account), Number(told))
          : told;
        const before = this.given.get(keyOf(owner))?.value ?? value;
        // Of an hour's growing total the last one counts.
        if (value !== 0 && !(value < before)) this.given.set(keyOf(owner), { place, value });
      }
  }

  private noteWorkout({ event }: WorkoutRecord): void {
    const start = wallTime(event.startTime).slice(0, 19);
    this.owners.add(this.owner());
    const place = `${this.owner()} workout ${start}`;
    this.given.set(place, { place, value: event.calorie ?? 0 });
  }

  private valuesOf({ model }: Device, record: Histories[Kind]): [string, number | string][] {
    if ('heartRate' in record) return [['heartrate', record.heartRate]];
    if ('bodyTemperature' in record) return [['bodytemp', record.bodyTemperature]];
    if ('state' in record) return [['sleep', stateNames[record.state]]];
    const { histories } = model;
    const values =
      histories === 'pushed' ? { ...record, ...reckoned(record.step, this.body) } : record;
    return counted[histories].map((type) => [type, values[type]]);
  }

  private place(account: string, type: string, date: string): string {
    const isTotal = ['step', 'distance', 'calorie'].includes(type);
    const time = new Date(date);
    const inHours = isTotal && this.watches.some(({ model }) => model.histories === 'hour totals');
    return `${account} ${type} ${(inHours ? hourOf(time) : time).toISOString()}`;
  }

  private get measured(): Values {
    const measured: Values = new Map();
    for (const { place, value } of this.given.values()) add(measured, place, value);
    return measured;
  }

  private get held(): Values {
    const held: Values = new Map();
    const { production } = this.service;
    const types = new Set<ActivityKey>([
      ...this.watches.flatMap(({ model }) => counted[model.histories]),
      'heartrate',
      'bodytemp',
    ]);
    for (const account of this.owners) {
      for (const type of types)
        for (const { datetime, value } of production.of(tracking).ledger(account, type).samples)
          add(held, this.place(account, type, datetime), value);
      for (const { datetime, value } of production.of(sleep).ledger(account).samples)
        add(held, this.place(account, 'sleep', datetime), value);
      for (const { startTime, calories = 0 } of production.of(sport).workouts.get(account) ?? [])
        add(held, `${account} workout ${startTime}`, calories);
    }
    return held;
  }
}
