import type { Handset } from './Handset';
import type { ViewKind } from './screen/View';

/** The constants, functions and classes of a native module. Calling any other fails the flow. */
export type Members = Record<string, unknown>;

/** What a package brings on the native side. */
export interface NativeSide {
  /** By their names in `NativeModules` and `TurboModuleRegistry`. */
  modules?: Record<string, Members>;
  /** By their names in `requireNativeModule`. */
  expo?: Record<string, Members>;
  /** The props and events of the view of an Expo module. */
  expoViews?: Record<string, { props: string[]; events?: string[] }>;
  /** What native views do by themselves, by the name of their component or Expo module. */
  views?: Record<string, ViewKind>;
}

/** What each file of `standIns/` exports as `standIn`. It is called at every start of the app. */
export type StandIn = (handset: Handset) => NativeSide;

/** Operations whose effect no flow can see. */
export const idle = (...names: string[]): Members =>
  Object.fromEntries(names.map((name) => [name, () => {}]));

/** The constants of a module of the framework's kind. */
export const constants = (values: Members): Members => ({
  ...values,
  getConstants: () => native(values),
});

/** By this key the animation packages know an object of the phone's, which they don't copy. */
export const native = <T extends object>(object: T): T =>
  Object.assign(object, { REANIMATED_MAGIC_KEY: undefined });

type Listener = (payload: unknown) => void;

/** The base of Expo's modules and shared objects. */
export class SharedObject {
  readonly #listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    this.#listeners.set(event, (this.#listeners.get(event) ?? new Set()).add(listener));
    return { remove: () => this.removeListener(event, listener) };
  }

  removeListener(event: string, listener: Listener): void {
    this.#listeners.get(event)?.delete(listener);
  }

  removeAllListeners(event: string): void {
    this.#listeners.delete(event);
  }

  emit(event: string, payload?: unknown): void {
    for (const listener of [...(this.#listeners.get(event) ?? [])]) listener(payload);
  }

  /** The phone forgets the object: whatever is asked of it later throws, but to hear or to release it. */
  release(): void {
    Object.setPrototypeOf(this, released);
  }
}

const released = new Proxy(SharedObject.prototype, {
  get(target, member) {
    if (member in target || typeof member === 'symbol') return Reflect.get(target, member);
    throw new Error(`Cannot use shared object that was already released: ${member}`);
  },
});
