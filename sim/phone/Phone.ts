import type { AppStateName, HostInfo, HostOS, PhonePort } from '@/platform/phonePort';
import { Devices } from '../devices/Devices';
import { createDialogs, type Dialogs } from './dialogs';
import { createDisk, type Disk } from './disk';
import { createNetwork, type Network } from './network';
import { createPermissions, type Permissions } from './permissions';
import { createPush, type Push } from './push';
import { buildSettings } from './settings';

/** The operations of one module of the phone, by name. They may answer at once or later, and fail. */
export type Operations = Record<string, (...args: never[]) => unknown>;

/** What a file of `modules/` exports, alone or in a list: a module that the app calls by name. */
export interface PhoneModule {
  name: string;
  create: (phone: Phone) => Operations;
}

export interface PhoneState {
  os: HostOS;
  apiLevel: number;
  locales: string[];
  /** How far the phone's clock is ahead of this machine's, in ms. */
  clockAhead: number;
  /** Whether the app is in front. */
  appState: AppStateName;
  /** The app asked to go on in the background. */
  keepsRunning: boolean;
}

const models: Record<HostOS, Pick<HostInfo, 'brand' | 'model' | 'systemName' | 'systemVersion'>> = {
  android: { brand: 'Brell', model: 'Brell 9', systemName: 'Android', systemVersion: '14' },
  ios: { brand: 'Apple', model: 'iPhone 15', systemName: 'iOS', systemVersion: '18.1' },
};

const found = import.meta.glob<PhoneModule | PhoneModule[]>('./modules/*.ts', {
  eager: true,
  import: 'module',
});

/**
 * The phone around the app. It outlives the app as a real one does: the app may be started again and finds its
 * files, secrets and permissions as it left them.
 */
export class Phone {
  readonly disk: Disk = createDisk();
  readonly network: Network = createNetwork(() => this.changed());
  readonly permissions: Permissions = createPermissions(() => this.changed());
  readonly push: Push = createPush(() => this.changed());
  readonly dialogs: Dialogs = createDialogs(() => this.changed());
  readonly devices = new Devices(this);
  state: PhoneState = {
    os: 'android',
    apiLevel: 34,
    locales: ['en-GB'],
    clockAhead: 0,
    appState: 'active',
    keepsRunning: false,
  };

  /** Counts changes, for whoever draws the phone's state. */
  version = 0;

  private readonly modules = new Map<string, Operations>();
  private readonly appListeners = new Set<Parameters<PhonePort['listen']>[0]>();
  private readonly watchers = new Set<() => void>();

  constructor(readonly serviceAddress: string) {
    for (const module of Object.values(found).flat())
      this.modules.set(module.name, module.create(this));
  }

  /** Changes what the phone is; the panel is told. */
  set(change: Partial<PhoneState>): void {
    this.state = { ...this.state, ...change };
    if (change.appState) this.emit('App', 'state', change.appState);
    this.changed();
  }

  /** Tells the panel that something it shows is different now. */
  changed(): void {
    this.version += 1;
    for (const watcher of [...this.watchers]) watcher();
  }

  watch(watcher: () => void): () => void {
    this.watchers.add(watcher);
    return () => this.watchers.delete(watcher);
  }

  /** Sends an event of a module to the app. */
  emit(module: string, event: string, payload?: unknown): void {
    const text = toText(payload);
    for (const listener of [...this.appListeners]) listener(module, event, text);
  }

  /** The operations of a module, for panel controls and tests that act on its state. */
  module<T extends Operations>(name: string): T {
    const module = this.modules.get(name);
    if (!module) throw new Error(`The phone has no ${name}`);
    return module as T;
  }

  /** The app was ended: what it listened to is forgotten, all else stays. */
  appEnded(): void {
    this.appListeners.clear();
    this.dialogs.forget();
    this.devices.link.reset();
    this.module<{ ring: (on: boolean) => void }>('Alarm').ring(false);
  }

  /** What the app sees of this phone. */
  readonly port: PhonePort = {
    ask: (capability, operation, args) => toText(this.answer(capability, operation, args)),
    call: async (module, operation, args) => toText(await this.answer(module, operation, args)),
    listen: (listener) => {
      this.appListeners.add(listener);
      return () => this.appListeners.delete(listener);
    },
    readBytes: (file) => this.disk.files.get(file),
    writeBytes: (file, bytes) => {
      this.disk.files.set(file, new Uint8Array(bytes));
      this.disk.changed();
    },
  };

  private answer(module: string, operation: string, args: string): unknown {
    const run = this.modules.get(module)?.[operation];
    if (!run) throw new Error(`The phone has no ${module}.${operation}`);
    return run(...(JSON.parse(args) as never[]));
  }

  info(): HostInfo {
    const { os, apiLevel } = this.state;
    return {
      ...models[os],
      apiLevel: os === 'android' ? apiLevel : 0,
      deviceName: `Robin's ${models[os].model}`,
      buildVersion: '1',
      bundleIdentifier: 'app.rivanta.simulated',
      statusBarHeight: 24,
    };
  }

  settings() {
    return buildSettings(this.serviceAddress);
  }
}

const toText = (value: unknown) => JSON.stringify(value) ?? 'null';
