import { Animated, PanResponder } from 'react-native';
import { mixin } from '@/ui/theme/mixin';

/** Which page of the two shows. */
export enum PageState {
  GOALS = 0,
  HISTORY = 1,
}

const FAR = mixin.zoom(150);

/** Lets the goal page be drawn down from the history behind it, and up again. */
export class PageDrag {
  readonly offset = new Animated.Value(0);
  private height = 0;
  private state = PageState.GOALS;
  private at = 0;

  constructor(private readonly onTouch: () => void) {}

  readonly handlers = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderGrant: () => this.onTouch(),
    onPanResponderMove: (_, { dy }) => {
      this.at = Math.max(0, this.rest + dy);
      this.offset.setValue(this.at);
    },
    onPanResponderRelease: () => {
      const isAway = this.state === PageState.HISTORY;
      const isFar = (isAway ? this.height - this.at : this.at) > FAR;
      if (isFar) this.state = isAway ? PageState.GOALS : PageState.HISTORY;
      this.settle();
    },
    onPanResponderTerminate: () => this.settle(),
  }).panHandlers;

  /** Tells how far the goal page has to go to be away. */
  measure(height: number): void {
    this.height = height;
  }

  /** Shows the goal page, wherever it was. */
  close(): void {
    if (this.at === 0) return;
    this.state = PageState.GOALS;
    this.settle();
  }

  private get rest(): number {
    return this.state === PageState.HISTORY ? this.height : 0;
  }

  private settle(): void {
    this.at = this.rest;
    Animated.spring(this.offset, {
      toValue: this.rest,
      useNativeDriver: false,
      isInteraction: false,
    }).start();
  }
}
