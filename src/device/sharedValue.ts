import { sameValue } from '@/app/calls/sameValue';
import { toldOverThisLink } from '@/app/calls/thisLink';

/**
 * A value of the person's own that the watch has too, and can change. Until the watch got it, what stands there is the
 * factory's or somebody else's, and is taken for nobody's.
 */
export class SharedValue<Value> {
  constructor(
    private readonly stored: () => Value,
    /** Whether the person has none yet, and whatever the watch holds is taken. */
    private readonly isUnchosen: () => boolean | undefined = () => false,
  ) {}

  /** The linked watch took this value, or told it. */
  note(value: Value = this.stored()): void {
    toldOverThisLink().set(this, value);
  }

  /** The watch's answer; nothing when it hasn't got the person's value, or that was changed meanwhile. */
  async ask<Answer>(read: () => Promise<Answer>): Promise<Answer | undefined> {
    if (!this.mayFollow()) return undefined;
    const answer = await read();
    return this.mayFollow() ? answer : undefined;
  }

  isOnWatch(): boolean {
    return sameValue(toldOverThisLink().get(this), this.stored());
  }

  private mayFollow(): boolean {
    return Boolean(this.isUnchosen()) || this.isOnWatch();
  }
}
