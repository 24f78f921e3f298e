import { DeviceType } from '@/app/config/DeviceType';
import type { ProductId } from '@/app/config/productIds';
import { productOf } from '@/app/config/products';
import { AdjustMode, FotaEventType, type AutoAdjustTimeResult } from '@/app/config/watchAnswers';
import type { SportEventType } from '@/app/config/workouts';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import type { TimeSetting } from '@/device/contract/clock';
import type { DeviceEvents } from '@/device/contract/DeviceEvents';
import type { FoundDevice } from '@/device/contract/link';
import type { Counted } from './Counted';
import { DeviceHistories } from './DeviceHistories';
import type { Devices } from './Devices';
import { installed } from './installed';
import { Machine } from './Machine';
import { goodManners, type Manners } from './Manners';
import type { Memory } from './Memory';
import { models, type Model } from './models';
import { newMemory } from './newMemory';
import { OwnFaces } from './OwnFaces';
import { tellChange } from './tellChange';
import type { Unit } from './Unit';
import { bodyTemperatureAt } from './wearer/bodyTemperatureAt';
import { DAY, MINUTE } from './wearer/days';

/**
 * A watch, or a pair of earbuds. The app talks to it through the phone's modules; whoever plays its wearer, in a test
 * or on the panel, uses the methods here.
 */
export class Device extends Machine {
  readonly type: DeviceType;
  readonly name: string;
  readonly mac: string;
  readonly model: Model;
  readonly histories: DeviceHistories;
  readonly faces: OwnFaces;
  /** The phone looks for it. */
  rings = false;
  /** It asks its wearer whether the phone may link. */
  asks = false;
  /** The hand that the crown moves. */
  hand = AdjustMode.NONE;
  private readonly keptManners;
  private preparedAnswer: 'accept' | 'refuse' | 'ignore' | undefined;

  constructor(
    devices: Devices,
    readonly unit: Unit,
    /** What it remembers; all that the app set is found here. */
    readonly memory: Memory,
  ) {
    super(devices);
    this.type = unit.type;
    this.name = unit.name;
    this.mac = unit.mac;
    this.model = models[unit.type];
    this.keptManners = devices.kept(`manners ${unit.mac}.json`, goodManners);
    this.histories = new DeviceHistories(this);
    this.faces = new OwnFaces(this, devices.disk);
  }

  /** Its own clock, in ms. */
  now(): number {
    return this.devices.now() + this.memory.clockAhead;
  }

  /** As a scan finds it. */
  get record(): FoundDevice {
    const { name } = this;
    const uuid = this.devices.identifierOf(this.mac);
    const mac = this.devices.os === 'android' ? this.mac : '';
    const rssi = -48 - (Number.parseInt(this.mac.slice(-2), 16) % 30);
    return { name, mac, uuid, rssi, bluetoothDevice: { name, address: uuid } };
  }

  /** What the app calls its product. */
  get productId(): ProductId {
    return productOf(this.type) as ProductId;
  }

  /** As the app keeps it once it is paired. */
  get paired(): WearableDevice {
    return { ...this.record, id: this.unit.serial, type: this.productId };
  }

  keep(): void {
    this.devices.keep(this);
  }

  get manners(): Readonly<Manners> {
    return this.keptManners.get();
  }

  behave(manners: Partial<Manners>): void {
    this.keptManners.set(manners);
    if (manners.inRange === false) this.loseLink();
    if (manners.inRange) this.devices.link.notice(this);
    this.devices.changed();
  }

  walk(steps: number): void {
    this.histories.walk(steps);
    this.keep();
  }

  /** Ends a workout now; the app gets it when it next asks. */
  workOut(type: SportEventType, minutes = 40): void {
    const start = this.now() - minutes * MINUTE;
    this.memory.counted.workouts.push({ type, start, minutes });
    this.keep();
  }

  /** Puts measured things in, to be handed over with the next delivery. */
  measured({ sleep = [], heartRate = [], bodyTemperature = [] }: Partial<Counted['more']>): void {
    const { more } = this.memory.counted;
    more.sleep.push(...sleep);
    more.heartRate.push(...heartRate);
    more.bodyTemperature.push(...bodyTemperature);
    this.keep();
  }

  /** Is worn day and night since so many days, and holds all that it counted in them. */
  wear(days: number): void {
    const since = this.now() - days * DAY;
    const until = { steps: since, sleep: since, heartRate: since, bodyTemperature: since };
    Object.assign(this.memory.counted, { wornSince: since, until });
    this.keep();
  }

  /** Lies about from now on, and counts only what it is made to. */
  takeOff(): void {
    this.histories.takeOff();
    this.keep();
  }

  measureTemperature(
    degrees = bodyTemperatureAt(this.memory.counted.wearer, new Date(this.now())),
  ): void {
    const reading = [{ date: new Date(this.now()).toISOString(), bodyTemperature: degrees }];
    void this.devices
      .later(2000)
      .then(() => this.send('BodyTemperatureProtocolModule', 'BodyTemperatureEvent', reading));
  }

  /** Changes settings on the device itself, which tells the app. */
  change(settings: Partial<Memory>): void {
    Object.assign(this.memory, settings);
    tellChange(this, settings);
    this.keep();
  }

  /** Answers whether the phone may link. Before it asks, this is what it gets to hear then. */
  answerConfirm(answer: 'accept' | 'refuse' | 'ignore'): void {
    this.preparedAnswer = this.asks ? undefined : answer;
    if (this.asks && answer !== 'ignore')
      this.send('LinkConfirmProtocolModule', 'LinkConfirmEvent', answer === 'accept');
    this.asks = false;
    this.devices.changed();
  }

  askToConfirm(): void {
    this.asks = true;
    const answer = this.preparedAnswer;
    if (answer) void this.devices.later(300).then(() => this.asks && this.answerConfirm(answer));
  }

  pressShutter(): void {
    this.send('TakePhotoProtocolModule', 'TakePhotoEvent', null);
  }

  /** Makes the phone ring, or stop. */
  findPhone(on: boolean): void {
    this.send('AntiLostProtocolModule', 'FindPhoneEvent', on);
  }

  requestSync(): void {
    this.send('RequestSyncProtocolModule', 'RequestSyncEvent', null);
  }

  setClock({ date, timeZone }: TimeSetting): void {
    this.memory.timeZone = timeZone;
    this.memory.clockAhead = Date.parse(date) - this.devices.now();
  }

  async adjustHands(): Promise<AutoAdjustTimeResult> {
    await this.devices.later(3000);
    return this.manners.handsResult;
  }

  override listen(event: string, on: boolean): void {
    super.listen(event, on);
    if (on) void this.devices.later(300).then(() => this.histories.push());
  }

  override linkEnded(): void {
    super.linkEnded();
    this.asks = false;
    this.rings = false;
    this.hand = AdjustMode.NONE;
  }

  /** Takes a firmware package in, and tells how it goes. */
  async install(filePath: string, infoJson: string): Promise<void> {
    const tell = (progress: DeviceEvents['FotaProtocolModule']['FotaEvent']) =>
      this.devices.emit('FotaProtocolModule', 'FotaEvent', progress);
    const { side } = this.unit;
    const isForAnother = side && infoJson !== JSON.stringify(side);
    const isMissing = this.type === DeviceType.Oryne && !this.devices.disk.files.has(filePath);
    if (isForAnother || isMissing) {
      if (await this.stillLinkedAfter(400))
        tell({ type: FotaEventType.RESULT, event: { code: 1 } });
      return;
    }
    for (let progress = 0; progress <= 100; progress += 5) {
      if (!(await this.stillLinkedAfter(400))) return;
      tell({ type: FotaEventType.PROGRESS, event: { total: 100, progress } });
    }
    const { transferCode: code } = this.manners;
    if (code === 0) this.memory.firmware = installed(this.type, this.memory.firmware, infoJson);
    this.keep();
    tell({ type: FotaEventType.RESULT, event: { code } });
    // An earbud starts again with its new firmware.
    if (side && code === 0) this.loseLink();
  }

  /** Forgets everything but its firmware. Whoever wears it goes on doing so. */
  reset(): void {
    const { firmware, battery, counted } = this.memory;
    const now = this.devices.now();
    const memory = newMemory({ ...this.unit, owner: undefined }, now);
    memory.counted.wearer = counted.wearer;
    memory.counted.wornSince = counted.wornSince && now;
    this.faces.keepOnly([]);
    const empty = { reminders: [], remindersOne: [], quickReplies: [] };
    Object.assign(this.memory, memory, { firmware, battery }, empty);
  }
}
