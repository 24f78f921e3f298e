import {
  ScaleEvent,
  ScaleStatusEventType as Kind,
  ScaleStatusEvent as Status,
  type ScaleMeasureStatus,
} from '@/app/config/scaleLink';
import type { ScaleReport } from '@/scale/services/link/contract';
import type { Phone } from '../../phone/Phone';
import type { Devices } from '../Devices';
import { later } from '../later';
import type { Scale } from './Scale';

export type Mishap = 'silent' | 'disconnects' | 'refuses' | 'loses its network';

const FIRST_EVENT: number = ScaleEvent.EVENT_BLE_CONNECT_FAIL;
const STEP_MS = 600;

class VisitOver extends Error {}

/** One connection to a scale. Its reports take their time, and none comes after its end. */
export class Visit {
  /** Takes the weight of whoever is being registered, while the scale wants one. */
  measure: ((weight: number) => Promise<void>) | undefined;
  private isOver = false;
  private readonly stopWatching;

  /** Never no time: a report comes after the answer of the call that caused it. */
  static wait = ({ pace }: Devices, ms: number) => later(Math.max(1, ms * pace));

  constructor(
    private readonly phone: Phone,
    readonly scale: Scale,
    readonly mishap: Mishap | undefined,
    private readonly onEnd: () => void,
  ) {
    this.stopWatching = phone.watch(() => {
      if (phone.devices.link.isBluetoothOn) return;
      this.stopWatching();
      this.run(() => this.fail(Status.STATE_LINK_LOSS));
    });
  }

  run(script: () => Promise<void>): void {
    script().catch((failure: unknown) => {
      if (!(failure instanceof VisitOver)) throw failure;
    });
  }

  private async send(report: ScaleReport, ms: number): Promise<void> {
    await Visit.wait(this.phone.devices, ms);
    if (this.isOver) throw new VisitOver();
    this.phone.emit('SmartHomeScaleConfigProtocolModule', 'ScaleConfigEvent', report);
  }

  tell(code: Status | ScaleEvent, ms = STEP_MS): Promise<void> {
    const isEvent = code >= FIRST_EVENT && code in ScaleEvent;
    return isEvent
      ? this.send({ type: Kind.SCALE_EVENT, value: code - FIRST_EVENT }, ms)
      : this.send({ type: Kind.SCALE_STATUS, value: code as Status }, ms);
  }

  hand(type: ScaleMeasureStatus, value: unknown): Promise<void> {
    return this.send({ type: Kind.SCALE_DATA, value: { type, value } }, STEP_MS / 2);
  }

  async fail(code: Status | ScaleEvent): Promise<void> {
    await this.tell(code);
    await this.hangUp();
  }

  async hangUp(): Promise<void> {
    await this.tell(Status.STATE_DISCONNECTED, 50);
    this.end();
  }

  end(): void {
    this.isOver = true;
    this.stopWatching();
    this.onEnd();
  }
}
