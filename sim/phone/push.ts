import type { Disk } from './disk';
import { keptRecord } from './jsonFile';

/** What the phone's push services know: the topics it hears, and the message that it shows. */
export function createPush(disk: Disk, mayShow: () => boolean, changed: () => void) {
  const kept = keptRecord(disk, 'push.json', { topics: [] as string[] });
  const push = {
    token: 'push-token-of-this-phone',
    /** Its text stays on the screen until somebody presses it. */
    notice: '',

    get topics(): readonly string[] {
      return kept.get().topics;
    },

    subscribe(topic: string, on: boolean): void {
      const others = push.topics.filter((heard) => heard !== topic);
      kept.set({ topics: on ? [...others, topic] : others });
      changed();
    },

    show(notice: string): void {
      push.notice = mayShow() ? notice : '';
      changed();
    },
  };
  return push;
}

export type Push = ReturnType<typeof createPush>;
