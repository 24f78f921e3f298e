import type { PhoneModule } from '../Phone';

// The app may put its own timers in place of these.
const { setTimeout, clearTimeout } = globalThis;

export const module: PhoneModule = {
  name: 'TimerUtilsModule',
  create: (phone) => {
    const running = new Map<number, ReturnType<typeof setTimeout>>();
    return {
      setTimeout: (id: number, ms: number) => {
        const fire = () => {
          running.delete(id);
          phone.emit('TimerUtilsModule', 'TimerUtilsEvent', id);
        };
        running.set(id, setTimeout(fire, ms));
      },
      clearTimeout: (id: number) => {
        clearTimeout(running.get(id));
        running.delete(id);
      },
      count: () => running.size,
      /** The next app numbers its timers anew: those of the last one would pass for them. */
      clearAll: () => {
        for (const timer of running.values()) clearTimeout(timer);
        running.clear();
      },
    };
  },
};
