import { SleepState } from '@/app/config/SleepState';
import type { RealStep, SleepData } from '@/device/contract/activity';
import {
  addWalk,
  handOver,
  neededBy,
  takeOff,
  totalsOfToday,
  type Histories,
  type Kind,
} from './Counted';
import type { Device } from './Device';
import { workoutRecord } from './wearer/workoutRecord';

type Records = { [Each in Kind]?: Histories[Each][] };

const isEnd = ({ state }: SleepData) => state === SleepState.END;

/** How what a device counted reaches the phone. */
export class DeviceHistories {
  private last: Records = {};
  private again: Records = {};
  private missesEnd = false;

  constructor(private readonly device: Device) {}

  walk(steps: number): void {
    addWalk(this.device.memory.counted, steps, this.device.now());
    this.device.send('RealStepProtocolModule', 'RealStepEvent', this.today());
  }

  today(): RealStep {
    const { memory, model } = this.device;
    const totals = totalsOfToday(memory.counted, this.device.now());
    // What these tell all day is shown beside what the app reckons from their hours.
    return model.histories === 'pushed'
      ? { ...totals, ...neededBy(memory.personalInfo, totals.step) }
      : totals;
  }

  /** What is new since the last time, and what is to be repeated. */
  handOver<Each extends Kind>(kind: Each): Histories[Each][] {
    const { memory, model } = this.device;
    const inWholeHours = model.histories === 'hour totals';
    const records = handOver(memory.counted, kind, this.device.now(), inWholeHours);
    if (kind === 'sleep') this.loseEnd(records as SleepData[]);
    const repeated: Histories[Each][] = this.again[kind] ?? [];
    delete this.again[kind];
    if (records.length > 0) this.last[kind] = records as Records[Each];
    this.device.keep();
    return [...repeated, ...records];
  }

  /** Brings the last delivery once more: now, or when the app asks next. */
  repeat(): void {
    Object.assign(this.again, this.last);
    this.push();
  }

  /** Isn't worn any more, and has nothing to repeat when it is worn again. */
  takeOff(): void {
    takeOff(this.device.memory.counted, this.device.now());
    this.last = {};
    this.again = {};
  }

  /** The next night comes without its end. */
  missEnd(): void {
    this.missesEnd = true;
  }

  private loseEnd(night: SleepData[]): void {
    if (!this.missesEnd || !night.some(isEnd)) return;
    this.missesEnd = false;
    night.splice(night.findLastIndex(isEnd), 1);
  }

  /** Sends the workouts one by one, and what else this model sends by itself. */
  sendAll(): void {
    void this.sendWorkouts();
    this.push();
  }

  private async sendWorkouts(): Promise<void> {
    const { device } = this;
    while (device.hears('SportEvent')) {
      const workout = device.memory.counted.workouts.shift();
      if (!workout) return;
      device.send('SportProtocolModule', 'SportEvent', workoutRecord(workout));
      device.keep();
      if (!(await device.stillLinkedAfter(200))) return;
    }
  }

  /** Sends the histories that the app listens to, if the model is one that does. */
  push(): void {
    const { device } = this;
    if (device.model.histories !== 'pushed') return;
    if (device.hears('StepHistoryEvent')) {
      const steps = this.handOver('steps');
      if (steps.length > 0) device.send('StepHistoryProtocolModule', 'StepHistoryEvent', steps);
    }
    if (device.hears('HeartRateHistoryEvent')) {
      const rates = this.handOver('heartRate');
      if (rates.length > 0)
        device.send('HeartRateHistoryProtocolModule', 'HeartRateHistoryEvent', rates);
    }
    if (device.hears('SleepHistoryEvent')) {
      const states = this.handOver('sleep');
      const deliveries = device.model.tellsStatesSingly ? states.map((state) => [state]) : [states];
      for (const delivery of deliveries) {
        // An app that ended on the first ones gets the rest of the night at the next link.
        if (!device.hears('SleepHistoryEvent')) device.measured({ sleep: delivery });
        else if (delivery.length > 0)
          device.send('SleepHistoryProtocolModule', 'SleepHistoryEvent', delivery);
      }
    }
  }
}
