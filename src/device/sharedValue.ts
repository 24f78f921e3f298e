import { sameValue } from '@/app/calls/sameValue';
import { linkNumber } from './linkState';

/**
 * A value of the person's own that the watch has too, and can change. Until the watch got it, what stands there is the
 * factory's or somebody else's, and is taken for nobody's.
 */
export class SharedValue<Value> {
  private held: { value: Value; link: number } | undefined;

  constructor(private readonly stored: () => Value) {}

  /** The linked watch took this value, or told it. */
  note(value: Value = this.stored()): void {
    this.held = { value, link: linkNumber() };
  }

  /** The watch's answer; nothing when it hasn't got the person's value, or that was changed meanwhile. */
  async ask<Answer>(read: () => Promise<Answer>): Promise<Answer | undefined> {
    if (!this.isOnWatch()) return undefined;
    const answer = await read();
    return this.isOnWatch() ? answer : undefined;
  }

  private isOnWatch(): boolean {
    return this.held?.link === linkNumber() && sameValue(this.held.value, this.stored());
  }
}
