import { nativeModule, onNativeEvent } from '@/platform/native';

export interface TimerModule {
  /** The event brings the id when the time is up, also while the app is in the background. */
  setTimeout: (id: number, ms: number) => void;
  clearTimeout: (id: number) => void;
}

interface Timer {
  func: () => void;
  isLoop: boolean;
  timeout: number;
}

const native = nativeModule<TimerModule>('TimerUtilsModule');
const timers = new Map<number, Timer>();
// Far from the ids of timers that were set before these took over: clearing one of those must not end one of these.
let lastId = 1_000_000_000;

const { setTimeout: engineTimeout } = globalThis;

/** A timer that the phone doesn't take is run by the engine, at least while the app is in front. */
const arm = (id: number, ms: number): void =>
  void native.setTimeout(id, ms).catch(() => engineTimeout(() => expired(id), ms));

function add(timer: Timer): number {
  lastId += 1;
  timers.set(lastId, timer);
  arm(lastId, timer.timeout);
  return lastId;
}

function expired(id: number): void {
  const timer = timers.get(id);
  if (!timer) return;
  timer.func();
  if (timer.isLoop) arm(id, timer.timeout);
  else timers.delete(id);
}

/** Timers that the phone runs, so that they go on while the app is in the background. */
export const TimerUtils = {
  /** Hears expired timers; answers the way to stop. Called once, when the app starts. */
  start: (): (() => void) => onNativeEvent<number>('TimerUtilsModule', 'TimerUtilsEvent', expired),

  setTimeout: (func: () => void, timeout: number): number => add({ func, isLoop: false, timeout }),

  setInterval: (func: () => void, timeout: number): number => add({ func, isLoop: true, timeout }),

  clearTimeout(id: number): void {
    timers.delete(id);
    native.clearTimeout(id).catch(() => {});
  },

  clearInterval: (id: number): void => TimerUtils.clearTimeout(id),
};
