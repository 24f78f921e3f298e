import type { WantedDevice } from '../contract/link';

class GivenUp extends Error {}

/** One try to link a device. Whoever wants something else of the link ends it, and then it gets no further. */
export class Attempt {
  isOver = false;
  private giveUp = (): void => {};
  private readonly over = new Promise<never>((_, reject) => {
    this.giveUp = () => reject(new GivenUp('Something else is wanted of the link'));
  });

  constructor(
    readonly device: WantedDevice,
    /** Whether others follow until the device is there. */
    readonly isLasting = false,
  ) {
    this.over.catch(() => {});
  }

  end(): void {
    this.isOver = true;
    this.giveUp();
  }

  /** The work's answer. Fails as soon as the attempt is over, whatever becomes of the work. */
  async until<Answer>(work: Answer | Promise<Answer>): Promise<Answer> {
    const answer = await Promise.race([work, this.over]);
    return this.isOver ? this.over : answer;
  }
}
