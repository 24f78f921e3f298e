import type { DeviceEvents } from '@/device/contract/DeviceEvents';
import type { Devices } from './Devices';
import type { Call, Manners, Mishap } from './Manners';

const CALLS_KEPT = 100;
const isQuestion = (operation: string) => /^(get|is)/.test(operation);

/** What answers the app's calls and sends it events, as long as it is linked. */
export abstract class Machine {
  abstract readonly name: string;
  abstract readonly manners: Readonly<Manners>;
  /** What the app asked of it, the latest last. */
  calls: Call[] = [];

  /** Grows with each link. */
  protected links = 0;
  private readonly heard = new Set<string>();
  private mishaps: { how: Mishap; operation?: string }[] = [];
  private changesAsked = 0;

  constructor(protected readonly devices: Devices) {}

  /** Writes down what it remembers. */
  abstract keep(): void;

  get isLinked(): boolean {
    return this.devices.link.device === (this as Machine);
  }

  loseLink(): void {
    if (this.isLinked) this.devices.link.end();
  }

  linkBegan(): void {
    this.links += 1;
  }

  linkEnded(): void {
    this.heard.clear();
  }

  /** Lets time pass; false when the link that was up is gone by then. */
  async stillLinkedAfter(ms: number): Promise<boolean> {
    const link = this.links;
    await this.devices.later(ms);
    return this.isLinked && link === this.links;
  }

  /** The next call of the app, or the next one of that operation, meets with this; or with nothing after all. */
  nextCall(how: Mishap | undefined, operation?: string): void {
    this.mishaps = this.mishaps.filter((each) => each.operation !== operation);
    if (how) this.mishaps.push({ how, operation });
    this.devices.changed();
  }

  /** What waits for the next call, whichever it is. */
  get awaits(): Mishap | undefined {
    return this.mishaps.find(({ operation }) => !operation)?.how;
  }

  /** The arguments of each call of that operation, the latest last. */
  got(operation: string): unknown[][] {
    return this.calls.filter((call) => call.operation === operation).map(({ args }) => args);
  }

  /** Answers a call of the app, in its own time and mood. */
  async answer(operation: string, args: unknown[], run: () => unknown): Promise<unknown> {
    this.calls = [...this.calls, { at: this.devices.now(), operation, args }].slice(-CALLS_KEPT);
    const mishap = this.mishapOf(operation);
    const answering = this.stillLinkedAfter(mishap === 'slow' ? 6000 : 40);
    if (mishap === 'loses the link') this.loseLink();
    if (mishap === 'never answers') await new Promise(() => {});
    if (!(await answering)) throw new Error(`The link to ${this.name} was lost`);
    if (mishap === 'fails') throw new Error(`${this.name} refused ${operation}`);
    const answer = await run();
    if (!isQuestion(operation)) this.keep();
    if (mishap === 'fails once done') throw new Error(`${this.name} lost its word on ${operation}`);
    return answer;
  }

  private mishapOf(operation: string): Mishap | undefined {
    const next = this.mishaps.findIndex((each) => (each.operation ?? operation) === operation);
    if (next >= 0) return this.mishaps.splice(next, 1)[0]?.how;
    if (isQuestion(operation)) return undefined;
    this.changesAsked += 1;
    return this.changesAsked % this.manners.refusesEvery === 0 ? 'fails' : undefined;
  }

  /** The app switches an event on or off. */
  listen(event: string, on: boolean): void {
    if (on) this.heard.add(event);
    else this.heard.delete(event);
  }

  /** How many events the app has switched on. */
  get eventsHeard(): number {
    return this.heard.size;
  }

  hears(event: string): boolean {
    return this.isLinked && this.heard.has(event);
  }

  /** Sends an event, if the app switched it on. */
  send<Module extends keyof DeviceEvents, Event extends keyof DeviceEvents[Module] & string>(
    module: Module,
    event: Event,
    payload: DeviceEvents[Module][Event],
  ): void {
    if (this.hears(event)) this.devices.emit(module, event, payload);
  }
}
