import { DeviceType } from '@/app/config/DeviceType';
import type { DeviceEvents } from '@/device/contract/DeviceEvents';
import type { WantedDevice } from '@/device/contract/link';
import type { HostOS } from '@/platform/phonePort';
import type { Disk } from '../phone/disk';
import { keptRecord, readJson, writeJson } from '../phone/jsonFile';
import type { Phone } from '../phone/Phone';
import { Device } from './Device';
import { later } from './later';
import { Link } from './Link';
import { livedMemory } from './livedMemory';
import type { Memory } from './Memory';
import { newMemory } from './newMemory';
import { capabilitiesOf } from './models';
import { Sound } from './Sound';
import { units, type Unit } from './Unit';

const IN_HAND = 'device in hand.json';
const fileOf = ({ mac }: Unit) => `device ${mac}.json`;
const same = (one: string | null | undefined, other: string) =>
  one?.toLowerCase() === other.toLowerCase();

/** Switches work at once and never fail. */
const isSwitch = (operation: string) => /^(enable\w*Event|set\w+Listener)$/.test(operation);

/**
 * The watches and earbuds around the phone, and the phone's link to one of them. A test takes one in hand and plays its
 * wearer: `const watch = thePhone().devices.get(DeviceType.Halvo)`, then `watch.walk(300)`, `watch.loseLink()`,
 * `watch.behave({ inRange: false })`; `watch.memory` holds what the app set, `watch.got('setTime')` what it sent.
 */
export class Devices {
  readonly link: Link;
  readonly sound = new Sound(this);
  /** How long a second takes: a thousandth of it, unless set to 1. What is shorter than a second then takes no time. */
  pace = 0.001;
  private isLifelike = false;
  private readonly known = new Map<Unit, Device>();
  private readonly units = [...units];
  private readonly unwritten = new Set<Device>();

  constructor(private readonly phone: Phone) {
    this.link = new Link(this);
  }

  /** Takes its time, and puts weeks of somebody's days into the devices that nobody used here before. */
  liveOn(): void {
    this.pace = 1;
    this.isLifelike = true;
  }

  get os(): HostOS {
    return this.phone.state.os;
  }

  get disk(): Disk {
    return this.phone.disk;
  }

  /** The phone's clock. */
  now(): number {
    return Date.now() + this.phone.state.clockAhead;
  }

  get all(): Device[] {
    return this.units.filter(({ only }) => !only || only === this.os).map((unit) => this.of(unit));
  }

  /** Those in range. */
  get around(): Device[] {
    return this.all.filter(({ manners }) => manners.inRange);
  }

  /** The linked device. */
  get linked(): Device | undefined {
    return this.link.device;
  }

  /** The one that was last picked up or linked. */
  get inHand(): Device {
    const name = readJson<string>(this.phone.disk, IN_HAND);
    return this.all.find((device) => device.name === name) ?? this.get(DeviceType.Halvo);
  }

  pickUp(name: string): void {
    writeJson(this.phone.disk, IN_HAND, name);
    this.changed();
  }

  /** The first device of the model, a new one if there is one, or the device of that name. */
  get(which: DeviceType | string): Device {
    const device = this.all.find(({ type, name }) => type === which || name === which);
    if (!device) throw new Error(`There is no ${which}`);
    return device;
  }

  /** Puts one more device there. */
  add(unit: Unit): Device {
    this.units.push(unit);
    this.changed();
    return this.of(unit);
  }

  /** By what the phone tells devices apart: their addresses, which an iPhone keeps to itself. */
  identifierOf(mac: string): string {
    const { os, names } = this.phone.state;
    return os === 'android' ? mac : `${names}-${mac.replaceAll(':', '')}`;
  }

  /** The device that a connect is for. The name counts where neither identifier nor address is given. */
  find({ uuid, mac, name }: WantedDevice): Device | undefined {
    const address = this.os === 'android' ? mac : undefined;
    return this.all.find(({ record }) =>
      uuid || address
        ? same(uuid, record.uuid) || same(address, record.mac)
        : same(name, record.name),
    );
  }

  /** Has the linked device answer a call of the app, if it has the feature. */
  async ask(
    module: string,
    operation: string,
    args: unknown[],
    run: (device: Device) => unknown,
  ): Promise<unknown> {
    const device = this.linked;
    if (!device) throw new Error(`No device is linked: ${module}.${operation}`);
    const feature = module.replace(/(Protocol)?Module$/, '');
    if (!capabilitiesOf(device.type).includes(`I${feature}Protocol`))
      throw new Error(`${device.name} has no ${feature}`);
    if (isSwitch(operation)) return run(device);
    return device.answer(operation, args, () => run(device));
  }

  later(ms: number): Promise<void> {
    return later(ms * this.pace);
  }

  emit<Module extends keyof DeviceEvents, Event extends keyof DeviceEvents[Module] & string>(
    module: Module,
    event: Event,
    payload: DeviceEvents[Module][Event],
  ): void {
    this.phone.emit(module, event, payload);
  }

  /** A record that is still there when the page is loaded again. */
  kept<Kept extends object>(file: string, start: Kept) {
    return keptRecord(this.phone.disk, file, start);
  }

  /** Tells the panel. */
  changed(): void {
    this.phone.changed();
  }

  /** Writes down what the device remembers, once everything of this moment is done. */
  keep(device: Device): void {
    if (this.unwritten.size === 0) queueMicrotask(() => this.write());
    this.unwritten.add(device);
    this.changed();
  }

  private write(): void {
    for (const { unit, memory } of this.unwritten) writeJson(this.phone.disk, fileOf(unit), memory);
    this.unwritten.clear();
  }

  private of(unit: Unit): Device {
    const device = this.known.get(unit) ?? new Device(this, unit, this.remembered(unit));
    this.known.set(unit, device);
    return device;
  }

  private remembered(unit: Unit): Memory {
    const memory = this.isLifelike ? livedMemory(unit, this.now()) : newMemory(unit, this.now());
    return { ...memory, ...readJson<Memory>(this.phone.disk, fileOf(unit)) };
  }
}
