import type { Phone } from '../../phone/Phone';
import { family, households } from '../../scenes/parts/households';
import { Scale } from './Scale';
import { ScaleLink } from './ScaleLink';

/**
 * The scales around the phone, and the phone's link to one of them. A test plays their user:
 * `await thePhone().scales.stepOn(78.4)`, `scales.link.mishap = 'silent'`; `scales.inHand.memory` is what one was told.
 */
export class Scales {
  readonly link: ScaleLink;
  private known: Scale[] | undefined;
  private readonly chosen;

  constructor(private readonly phone: Phone) {
    this.link = new ScaleLink(phone);
    this.chosen = phone.devices.kept('scale in hand.json', { mac: family.scale.macAddress });
  }

  get all(): Scale[] {
    return (this.known ??= households.map((household) => new Scale(this.phone, household)));
  }

  find(mac: string): Scale | undefined {
    return this.all.find((scale) => scale.mac === mac);
  }

  /** The one that was last picked up or linked. */
  get inHand(): Scale {
    return this.find(this.chosen.get().mac)!;
  }

  pickUp(mac: string): void {
    this.chosen.set({ mac });
    this.phone.changed();
  }

  /** Somebody of so many kg steps on the scale in hand. Answers when the service has heard of it. */
  stepOn(weight: number): Promise<void> {
    return this.link.visit?.scale === this.inHand && this.link.visit.measure
      ? this.link.visit.measure(weight)
      : this.inHand.weigh(weight);
  }
}
