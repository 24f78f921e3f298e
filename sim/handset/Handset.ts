import { randomUUID } from 'node:crypto';
import { constants as vmConstants, createContext } from 'node:vm';
import type { BuildSettings, HostOS } from '@/platform/phonePort';
import type { Phone } from '../phone/Phone';
import argumentCounts from './argumentCounts.json';
import { bundleOf } from './bundle';
import { likeHermes } from './likeHermes';
import { Screen } from './screen/Screen';
import { native, SharedObject, type Members, type NativeSide, type StandIn } from './StandIn';

export interface Build {
  /** The modules of the host app that this build doesn't contain. */
  lacks?: RegExp;
  /** Settings that differ from those of a build for the simulated service. */
  settings?: Partial<BuildSettings>;
}

type Realm = typeof globalThis & Members;
type Callable = () => Record<string, (...args: unknown[]) => void>;

const standIns = import.meta.glob<StandIn>('./standIns/*.ts', { eager: true, import: 'standIn' });

/** How long an answer takes from another thread. */
const LATE_MS = 2;
const WARNING = 2;
/** The simulated phone's other modules are there for the browser's twins. */
const OF_HOST = /(Module|Protocol)$/;

/** One run of the phone's own bundle, from its start to its end, on a simulated phone. */
export class Handset {
  readonly os: HostOS;
  /** The bundle's own world. A context with interceptors would run the framework's lazy getters too early. */
  readonly global = createContext(vmConstants.DONT_CONTEXTIFY) as Realm;
  readonly screen: Screen;
  /** How many answers the app waits for. */
  readonly awaited = { service: 0, device: 0 };
  /** The time at which the app's clock stands. */
  stoppedAt?: number;

  private hasEnded = false;
  /** For each of the bundle's modules, in their order. */
  private readonly hasRun: boolean[] = [];
  private readonly timers = new Map<number, NodeJS.Timeout>();
  private readonly callable: Record<string, Callable> = {};
  private readonly expoEvents = new Map<string, SharedObject>();

  constructor(
    readonly phone: Phone,
    readonly build: Build,
    private readonly complaints: Set<string>,
  ) {
    this.os = phone.state.os;
    this.screen = new Screen(this);
  }

  /** Fails the flow. */
  complain(text: string): void {
    if (!this.hasEnded) this.complaints.add(bundleOf(this.os).traced(text).slice(0, 1500));
  }

  /** Runs code of the app as the phone would: what it throws is fatal. */
  enter(run: () => void): void {
    if (this.hasEnded) return;
    try {
      run();
    } catch (error) {
      this.complain(`Fatal: ${(error as Error).stack ?? error}`);
    }
  }

  /** Enters the app in a later turn. */
  later(run: () => void): void {
    setTimeout(() => this.enter(run));
  }

  /** An operation that works on another thread: it begins late and answers later, and an ended app never hears of it. */
  late<Args extends unknown[], Answer>(work: (...args: Args) => Answer) {
    return (...args: Args) =>
      new Promise<Awaited<Answer>>((resolve, reject) => {
        setTimeout(async () => {
          if (this.hasEnded) return;
          try {
            const answer = await work(...args);
            this.later(() => resolve(answer));
          } catch (error) {
            const { code = 'ERR_UNEXPECTED', message } = error as Error & { code?: string };
            this.later(() => reject(this.failure(code, message)));
          }
        }, LATE_MS);
      });
  }

  /** The operation, counted as awaited for as long as it runs. */
  awaiting<Args extends unknown[], Answer>(
    from: keyof Handset['awaited'],
    operation: (...args: Args) => Promise<Answer>,
  ) {
    return (...args: Args) => {
      this.awaited[from] += 1;
      return operation(...args).finally(() => (this.awaited[from] -= 1));
    };
  }

  /** An error as native modules give it. */
  failure(code: string, message: string): Error {
    return Object.assign(new this.global.Error(message), { code });
  }

  /** Has a module of the simulated phone do something, as the browser's twins do. */
  async call<Answer>(module: string, operation: string, ...args: unknown[]): Promise<Answer> {
    const answer = await this.phone.port.call(module, operation, JSON.stringify(args));
    return this.global.JSON.parse(answer) as Answer;
  }

  /** Sends an event of a module of the framework's kind. */
  emit(event: string, payload?: unknown): void {
    this.later(() => this.callable.RCTDeviceEventEmitter?.().emit?.(event, payload));
  }

  /** Sends an event of one of Expo's modules. */
  emitExpo(module: string, event: string, payload?: unknown): void {
    this.later(() => this.expoEvents.get(module)?.emit(event, payload));
  }

  /** Hears an event of the simulated phone. */
  listen<Payload>(module: string, event: string, listener: (payload: Payload) => void): void {
    this.phone.port.listen((from, name, payload) => {
      if (from === module && name === event) listener(this.global.JSON.parse(payload) as Payload);
    });
  }

  /** The files of the bundle's modules that have run so far. */
  modulesRun(): string[] {
    const files = bundleOf(this.os).sources().slice(-this.hasRun.length);
    return files.filter((_, at) => this.hasRun[at]);
  }

  start(): void {
    const sides = Object.values(standIns).map((standIn) => standIn(this));
    const all = <Kind extends keyof NativeSide>(kind: Kind): NonNullable<NativeSide[Kind]> =>
      Object.assign({}, ...sides.map((side) => side[kind]));
    this.screen.kinds = all('views');
    this.installEngine();
    this.installModules(all('modules'));
    this.installExpo(all('expo'), all('expoViews'));
    this.countModules();
    // The host app calls what the app has registered under a module's name.
    this.phone.port.listen((module, operation) => {
      const callable = this.callable[module];
      if (callable) this.later(() => callable()[operation]?.(null));
    });
    this.enter(() => bundleOf(this.os).script.runInContext(this.global));
    this.enter(() => {
      const registry = this.global.RN$AppRegistry as {
        runApplication: (...args: unknown[]) => void;
      };
      registry.runApplication('dashel2', { rootTag: 1, fabric: true });
    });
  }

  end(): void {
    this.hasEnded = true;
    for (const timer of this.timers.values()) clearTimeout(timer);
    this.phone.appEnded();
  }

  private installEngine(): void {
    const timer =
      (begin: (run: () => void, ms?: number) => NodeJS.Timeout) =>
      (run: (...args: unknown[]) => void, ms?: number, ...args: unknown[]) => {
        const id = this.timers.size + 1;
        this.timers.set(
          id,
          begin(() => this.enter(() => run(...args)), ms),
        );
        return id;
      };
    const clear = (id: number) => clearTimeout(this.timers.get(id));
    likeHermes(this.global, () => (this.stoppedAt ?? Date.now()) + this.phone.state.clockAhead);
    Object.assign(this.global, {
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, make: Callable) => (this.callable[name] = make),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
      RN$LegacyInterop_UIManager_getConstants: () => ({ ViewManagerNames: [] }),
      __nativeComponentRegistry__hasComponent: (name: string) => !name.includes('Masked'),
      nativeFabricUIManager: this.screen.manager,
      nativeLoggingHook: (text: string, level: number) => {
        if (level >= WARNING) this.complain(`Console: ${text}`);
      },
      nativePerformanceNow: () => performance.now(),
      setTimeout: timer(setTimeout),
      setInterval: timer(setInterval),
      requestAnimationFrame: (run: (now: number) => void) =>
        timer(setTimeout)(() => run(performance.now()), 16),
      clearTimeout: clear,
      clearInterval: clear,
      cancelAnimationFrame: clear,
    });
  }

  /** The module, with a complaint in place of each function or class that it lacks. */
  private strict(name: string, members: Members): Members {
    const complain = (member: string) => this.complain(`Nobody answers ${name}.${member}`);
    return new Proxy(native(members), {
      get: (_, member) => {
        if (typeof member === 'symbol' || member in members || /^(then|toJSON|_.*)$/.test(member))
          return members[member as string];
        return function unanswered() {
          complain(member);
        };
      },
    });
  }

  /** A module of the host app is that of the simulated phone. */
  private ofHost(name: string): Members | undefined {
    const { phone } = this;
    if (!OF_HOST.test(name) || this.build.lacks?.test(name)) return undefined;
    // The framework and the packages look for modules that may be missing; a device's protocol never is.
    if (!phone.has(name)) return name.includes('Protocol') ? {} : undefined;
    const complain = (text: string) => this.complain(text);
    const counts = (argumentCounts as Record<string, Record<string, number>>)[name] ?? {};
    const operations = Object.entries(counts).map(([operation, count]) => {
      const ask = this.late((args: string) => this.call(name, operation, ...JSON.parse(args)));
      const run = name.includes('Protocol') ? this.awaiting('device', ask) : ask;
      function plain(this: Members, key: string, value: unknown) {
        if (typeof value === 'function' || this[key] !== value)
          complain(`${name}.${operation} is given more than plain data in "${key}"`);
        return value;
      }
      const checked = (...args: unknown[]) => {
        if (args.length !== count)
          complain(`${name}.${operation} is given ${args.length} arguments in place of ${count}`);
        return run(JSON.stringify(args, plain));
      };
      return [operation, checked];
    });
    return { addListener() {}, removeListeners() {}, ...Object.fromEntries(operations) };
  }

  private installModules(modules: Record<string, Members>): void {
    const found = new Map<string, Members | null>();
    const get = (_: unknown, name: string | symbol) => {
      if (typeof name === 'symbol') return undefined;
      if (!found.has(name)) {
        const members = modules[name] ?? this.ofHost(name);
        found.set(name, members ? this.strict(name, members) : null);
      }
      return found.get(name) ?? undefined;
    };
    this.global.nativeModuleProxy = new Proxy({}, { get });
    this.phone.port.listen((module, event, payload) => {
      if (OF_HOST.test(module) && !this.build.lacks?.test(module))
        this.emit(event, this.global.JSON.parse(payload));
    });
  }

  private installExpo(modules: Record<string, Members>, views: NativeSide['expoViews']): void {
    const withEvents = ([name, members]: [string, Members]) => {
      const events = new SharedObject();
      this.expoEvents.set(name, events);
      const addListener = events.addListener.bind(events);
      return [name, this.strict(name, { addListener, ViewPrototypes: {}, ...members })];
    };
    const getViewConfig = (module: string) => {
      const { props = [], events = [] } = views?.[module] ?? {};
      return {
        validAttributes: Object.fromEntries(props.map((prop) => [prop, true])),
        directEventTypes: Object.fromEntries(
          events.map((event) => [event.replace(/^on/, 'top'), { registrationName: event }]),
        ),
      };
    };
    Object.assign(this.global, {
      expo: {
        modules: Object.fromEntries(Object.entries(modules).map(withEvents)),
        EventEmitter: SharedObject,
        NativeModule: SharedObject,
        SharedObject,
        SharedRef: SharedObject,
        uuidv4: randomUUID,
        getViewConfig,
      },
    });
  }

  /** Metro's bundle defines each of its modules by `__d`, with a function that runs at its first use. */
  private countModules(): void {
    type Run = (...args: unknown[]) => void;
    let define: Run | undefined;
    const counting = (run: Run, ...rest: unknown[]) => {
      const at = this.hasRun.push(false) - 1;
      const counted: Run = (...args) => {
        this.hasRun[at] = true;
        run(...args);
      };
      define?.(counted, ...rest);
    };
    Object.defineProperty(this.global, '__d', {
      get: () => define && counting,
      set: (given: Run) => (define = given),
    });
  }
}
