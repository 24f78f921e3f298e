/*
 * Keeps the graph of animated nodes that the app builds and works out values from it on demand. No
 * result is cached: a change writes to one node, and drawing then evaluates each node tied to a
 * view, back through its inputs. An animation jumps to its end value, and scroll events feed the
 * values tied to them. Both use the same setter, which tells listeners and redraws.
 */
import type { Props } from '../screen/View';
import { idle, type StandIn } from '../StandIn';

type Ids = Record<string, unknown>;

/**
 * An interpolation gets its input through `parent`, which is filled in when the nodes are
 * connected. The other kinds name their inputs by id from the start.
 */
type AnimatedNode = { parent?: number } & (
  | { type: 'value'; value: number; offset?: number }
  | { type: 'addition' | 'subtraction' | 'multiplication' | 'division'; input: number[] }
  | ({ type: 'interpolation' } & Record<'inputRange' | 'outputRange', number[]> &
      Record<'extrapolateLeft' | 'extrapolateRight', string>)
  | { type: 'transform'; transforms: { property: string; nodeTag?: number; value?: number }[] }
  | { type: 'style'; style: Ids }
  | { type: 'props'; props: Ids }
);

const sums = {
  addition: (a: number, b: number) => a + b,
  subtraction: (a: number, b: number) => a - b,
  multiplication: (a: number, b: number) => a * b,
  division: (a: number, b: number) => a / b,
};

/**
 * With input 150, ranges [0, 100, 200] and [0, 1, 3], the loop stops at the second segment, the
 * part is 0.5 and the result is 2.
 */
function interpolated(node: AnimatedNode & { type: 'interpolation' }, input: number): number {
  const { inputRange: from, outputRange: to } = node;
  let at = input;
  if (node.extrapolateLeft === 'clamp') at = Math.max(at, from[0]!);
  if (node.extrapolateRight === 'clamp') at = Math.min(at, from.at(-1)!);
  let end = 1;
  // Stops at the last segment at the latest, so an input beyond the range extends that segment's
  // line unless it was clamped above.
  while (end < from.length - 1 && from[end]! < at) end += 1;
  // Two equal input points would divide by zero; the 1 prevents that.
  const part = (at - from[end - 1]!) / (from[end]! - from[end - 1]! || 1);
  return to[end - 1]! + (to[end]! - to[end - 1]!) * part;
}

/** Animations that the phone runs end at once; scrolling drives the values that are tied to it. */
export const standIn: StandIn = (handset) => {
  const nodes = new Map<number, AnimatedNode>();
  const heard = new Set<number>();
  // From the id of a node to the tag of the view that shows it.
  const drawn = new Map<number, number>();
  // Keyed by view tag and event name, such as "12 onScroll", so a view has one tie for each event.
  const tied = new Map<string, { animatedValueTag: number; nativeEventPath: string[] }>();

  const each = (ids: Ids): Props =>
    Object.fromEntries(
      Object.entries(ids).flatMap(([name, id]) =>
        typeof id === 'number' ? [[name, valueOf(id)]] : [],
      ),
    );
  function valueOf(id = 0): unknown {
    const node = nodes.get(id);
    if (!node) return undefined;
    switch (node.type) {
      case 'value':
        return node.value + (node.offset ?? 0);
      case 'interpolation':
        return interpolated(node, Number(valueOf(node.parent) ?? 0));
      case 'transform':
        // A step is either animated, with the id of a node, or fixed, with a value of its own that
        // is used when no node answers.
        return node.transforms.map((step) => ({
          [step.property]: valueOf(step.nodeTag) ?? step.value,
        }));
      case 'style':
        return each(node.style);
      case 'props':
        // Only the style part of the animated props is passed on, already flat, since views keep
        // styles among their props.
        return each(node.props).style;
      default:
        // Inputs are combined from left to right: a subtraction of 10, 4 and 1 gives 5.
        return node.input?.map((input) => Number(valueOf(input))).reduce(sums[node.type]);
    }
  }
  const draw = () => drawn.forEach((tag, id) => handset.screen.setProps(tag, valueOf(id) as Props));
  // For an unknown id the change lands in a throwaway object and has no effect.
  const change = (id: number, to: object) => Object.assign(nodes.get(id) ?? {}, to);
  const set = (id: number, value: number) => {
    change(id, { value });
    if (heard.has(id)) handset.emit('onAnimatedValueUpdate', { tag: id, value, offset: 0 });
    draw();
  };
  handset.screen.watchers.add((tag, type, event) => {
    // Screen events are called "topScroll" where the app registered "onScroll"; the prefix is
    // swapped to match the key.
    const tie = tied.get(`${tag} ${type.replace(/^top/, 'on')}`);
    // Follows the path into the event: contentOffset, then y, ends at the scrolled distance.
    const value = tie?.nativeEventPath.reduce<unknown>(
      (part, name) => (part as Props)[name],
      event,
    );
    if (tie) set(tie.animatedValueTag, Number(value));
  });

  const module = {
    ...idle('addListener', 'removeListeners', 'startOperationBatch', 'finishOperationBatch'),
    ...idle('disconnectAnimatedNodes', 'restoreDefaultValues', 'stopAnimation'),
    ...idle('updateAnimatedNodeConfig', 'connectAnimatedNodeToShadowNodeFamily'),
    queueAndExecuteBatchedOperations: undefined,
    // Stored as a copy because later changes are written into the node.
    createAnimatedNode: (id: number, node: AnimatedNode) => nodes.set(id, { ...node }),
    dropAnimatedNode: (id: number) => nodes.delete(id),
    connectAnimatedNodes: (parent: number, child: number) => change(child, { parent }),
    connectAnimatedNodeToView: (id: number, tag: number) => {
      drawn.set(id, tag);
      handset.later(draw);
    },
    disconnectAnimatedNodeFromView: (id: number) => drawn.delete(id),
    setAnimatedNodeValue: set,
    setAnimatedNodeOffset: (id: number, offset: number) => change(id, { offset }),
    // Value 5 with offset 3 becomes value 8 with offset 0; extracting gives value 0 with offset 8.
    // The sum stays the same, so neither needs a redraw.
    flattenAnimatedNodeOffset: (id: number) => change(id, { value: valueOf(id), offset: 0 }),
    extractAnimatedNodeOffset: (id: number) => change(id, { offset: valueOf(id), value: 0 }),
    getValue: (id: number, tell: (value: unknown) => void) => {
      // Read before the delay, so the answer is the value at the time of the call.
      const value = valueOf(id);
      handset.later(() => tell(value));
    },
    startListeningToAnimatedNodeValue: (id: number) => heard.add(id),
    stopListeningToAnimatedNodeValue: (id: number) => heard.delete(id),
    addAnimatedEventToView: (tag: number, event: string, tie: Parameters<typeof tied.set>[1]) =>
      tied.set(`${tag} ${event}`, tie),
    removeAnimatedEventFromView: (tag: number, event: string) => tied.delete(`${tag} ${event}`),
    startAnimatingNode(
      _animation: number,
      id: number,
      { toValue, iterations }: { toValue: number; iterations: number },
      end: (result: object) => void,
    ) {
      // An endless loop has no end to jump to, so it neither moves the value nor calls back.
      if (iterations === -1) return;
      handset.later(() => {
        // The value is set first, so the app finds it in place when it hears of the end.
        set(id, toValue);
        end({ finished: true, value: toValue });
      });
    },
  };
  const name = handset.os === 'ios' ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule';
  return { modules: { [name]: module } };
};
