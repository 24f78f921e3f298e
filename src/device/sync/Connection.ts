import type { DeviceProduct } from '@/app/store/types/WearableDevice';

type Step = () => unknown;

/** One device for as long as it stays connected. What was begun for it ends with it, and never reaches the next one. */
export class Connection {
  isOver = false;
  hearsHistories = false;

  constructor(readonly productId: DeviceProduct) {}

  /** Takes the steps one after another. One that fails keeps nothing from the next. */
  async inOrder(steps: readonly Step[]): Promise<void> {
    for (const step of steps) {
      if (this.isOver) return;
      try {
        await step();
      } catch {
        // Its own log tells of it, and the next sync tries again.
      }
    }
  }
}

/** A step that is begun and not waited for. */
export const begin = (work: () => Promise<unknown>): Step => {
  return () => {
    work().catch(() => {});
  };
};
