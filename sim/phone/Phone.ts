import type { AppStateName, HostInfo, HostOS, PhonePort } from '@/platform/phonePort';
import { Devices } from '../devices/Devices';
import { Scales } from '../devices/scale/Scales';
import { androidVersions } from './androidVersions';
import { createDialogs, type Dialogs } from './dialogs';
import { createDisk, readFile, write, type Disk } from './disk';
import { keptRecord } from './jsonFile';
import { createNetwork, type Network } from './network';
import { createPermissions, type Permissions } from './permissions';
import { createPush, type Push } from './push';
import { buildSettings } from './settings';
import { sqliteOn } from './sqlite';

/** The operations of one module of the phone, by name. They may answer at once or later, and fail. */
export type Operations = Record<string, (...args: never[]) => unknown>;

/** What a file of `modules/` exports, alone or in a list: a module that the app calls by name. */
export interface PhoneModule {
  name: string;
  /** The one platform that has it. */
  only?: HostOS;
  create: (phone: Phone) => Operations;
}

export interface PhoneState {
  os: HostOS;
  /** Of an iPhone: what the names begin with that it has for the devices around. Each phone has names of its own. */
  names: string;
  apiLevel: number;
  locales: string[];
  /** How far the phone's clock is ahead of this machine's, in ms. */
  clockAhead: number;
  /** Whether the app is in front. */
  appState: AppStateName;
}

const newState: PhoneState = {
  os: 'android',
  names: '7C1B0C52',
  apiLevel: 34,
  locales: ['en-GB'],
  clockAhead: 0,
  appState: 'active',
};

const models: Record<HostOS, Pick<HostInfo, 'brand' | 'model' | 'systemName'>> = {
  android: { brand: 'Brell', model: 'Brell 9', systemName: 'Android' },
  ios: { brand: 'Apple', model: 'iPhone 15', systemName: 'iOS' },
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
  private readonly kept = keptRecord<PhoneState>(this.disk, 'phone.json', newState);
  readonly network: Network = createNetwork(
    this.disk,
    () => this.changed(),
    (isThere) => this.emit('Network', 'change', isThere),
  );
  readonly permissions: Permissions = createPermissions(this.disk, () => this.changed());
  readonly push: Push = createPush(
    this.disk,
    // Before Android 13 nobody was asked, and an iPhone's host app asks by itself.
    () =>
      this.state.os === 'ios' ||
      this.state.apiLevel < 33 ||
      this.permissions.isGranted('POST_NOTIFICATIONS'),
    () => this.changed(),
  );
  readonly dialogs: Dialogs = createDialogs(() => this.changed());
  readonly devices = new Devices(this);
  readonly scales = new Scales(this);

  /** Counts changes, for whoever draws the phone's state. */
  version = 0;

  private readonly modules = new Map<string, Operations>();
  private readonly onlyOn = new Map<string, HostOS>();
  private readonly appListeners = new Set<Parameters<PhonePort['listen']>[0]>();
  private readonly watchers = new Set<() => void>();

  constructor(readonly serviceAddress: string) {
    for (const { name, only, create } of Object.values(found).flat()) {
      this.modules.set(name, create(this));
      if (only) this.onlyOn.set(name, only);
    }
  }

  get state(): Readonly<PhoneState> {
    return this.kept.get();
  }

  /** Changes what the phone is; the panel is told. */
  set(change: Partial<PhoneState>): void {
    this.kept.set(change);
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

  /** The app was ended, and begins anew in front: what it listened to is forgotten, all else stays. */
  appEnded(): void {
    this.appListeners.clear();
    this.set({ appState: 'active' });
    this.module<{ clearAll: () => void }>('TimerUtilsModule').clearAll();
    this.dialogs.forget();
    this.devices.link.reset();
    this.scales.link.reset();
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
    readBytes: (file) => readFile(this.disk, file),
    writeBytes: (file, bytes) => write(this.disk, this.disk.files, file, new Uint8Array(bytes)),
    sqlite: () => sqliteOn(this.disk),
  };

  /** Whether the app finds a module of that name. */
  has(module: string): boolean {
    const { os } = this.state;
    return this.modules.has(module) && (this.onlyOn.get(module) ?? os) === os;
  }

  private answer(module: string, operation: string, args: string): unknown {
    const run = this.has(module) && this.modules.get(module)?.[operation];
    if (!run) throw new Error(`The phone has no ${module}.${operation}`);
    return run(...(JSON.parse(args) as never[]));
  }

  info(): HostInfo {
    const { os, apiLevel } = this.state;
    return {
      ...models[os],
      apiLevel: os === 'android' ? apiLevel : 0,
      systemVersion: os === 'android' ? (androidVersions[apiLevel] ?? '') : '18.1',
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
