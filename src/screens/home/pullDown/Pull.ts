import { Animated, PanResponder } from 'react-native';
import { mixin } from '@/ui/theme/mixin';

/** A finger that has moved this far means to pull. */
const SLOP = 5;
/** How much of the finger's way the content goes along. */
const GIVE = 0.35;
/** The part of the area's height at which letting go counts. */
const ENOUGH = 0.1;
const HIDDEN = 0.01;

/** The motion of content that is pulled down and springs back when it is let go. */
export class Pull {
  readonly offset = new Animated.Value(0);
  /** The size of the sign that letting go counts now. */
  readonly sign = new Animated.Value(HIDDEN);
  private height = 0;
  private isFar = false;
  private isReturning = false;

  constructor(
    private readonly mayPull: () => boolean,
    private readonly onPull: () => void,
  ) {}

  readonly handlers = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) =>
      this.mayPull() && Math.max(Math.abs(dx), Math.abs(dy)) > SLOP,
    onPanResponderMove: (_, { dy }) => this.move(dy),
    onPanResponderRelease: () => {
      if (this.isFar) this.onPull();
      this.letGo();
    },
    onPanResponderTerminate: () => this.letGo(),
  }).panHandlers;

  /** Tells the height of the area. */
  measure(height: number): void {
    this.height = height;
  }

  private move(distance: number): void {
    const offset = this.isReturning ? 0 : Math.max(0, GIVE * distance);
    this.offset.setValue(offset);
    const isFar = offset > 0 && offset >= ENOUGH * this.height;
    if (isFar === this.isFar) return;
    this.isFar = isFar;
    Animated.timing(this.sign, { ...mixin.animate(150), toValue: isFar ? 1 : HIDDEN }).start();
  }

  private letGo(): void {
    this.isReturning = true;
    this.isFar = false;
    Animated.parallel([
      Animated.spring(this.offset, {
        toValue: 0,
        bounciness: 0,
        useNativeDriver: false,
        isInteraction: false,
      }),
      Animated.timing(this.sign, { ...mixin.animate(), toValue: HIDDEN }),
    ]).start(() => {
      this.isReturning = false;
    });
  }
}
