import type { Handset } from '../Handset';
import { idle, native } from '../StandIn';
import { layOut, type Insets, type Surroundings } from './layOut';
import { hit, type Point, type Props, type ShadowNode, type View, type ViewKind } from './View';

type Tell = (...numbers: number[]) => void;
type Dispatch = (handle: unknown, type: string, event: Props) => void;

const clone = (node: ShadowNode, props: Props, children: ShadowNode[]): ShadowNode =>
  native({ ...node, props: { ...node.props, ...props }, children });

const within = (value: number, most: number) => Math.max(0, Math.min(value, most));

/** As far towards the offset as the list goes. */
export function reached(list: View, { x, y }: Point): Point {
  const { width, height } = list.children.at(-1) ?? list;
  return { x: within(x, width - list.width), y: within(y, height - list.height) };
}

/** The phone's side of the renderer: keeps the views, lays them out and takes a finger. */
export class Screen {
  readonly size = { width: 390, height: 844 };
  readonly insets: Insets;
  kinds: Record<string, ViewKind> = {};
  /** By tag, in the order in which they are drawn. */
  views = new Map<number, View>();
  /** Counts changes. */
  version = 0;
  /** Hear every event that a view sends. */
  readonly watchers = new Set<(tag: number, type: string, event: Props) => void>();
  /** Are told of each change that the renderer makes. */
  readonly onCommit = new Set<() => void>();

  private roots: ShadowNode[] = [];
  /** The views before the change that the renderer is making. */
  private replaced?: Map<number, View>;
  private dispatch?: Dispatch;
  private isDue = false;
  private readonly around: Surroundings;

  constructor(private readonly handset: Handset) {
    const insets = handset.phone.module<{ insets: () => Insets }>('host').insets();
    this.insets = { ...insets, left: 0, right: 0 };
    this.around = { insets: this.insets, animated: new Map(), scrolled: new Map() };
  }

  /** Gives the app an event of a view: "topChange" for its `onChange`. */
  send({ node }: View, type: string, event: Props = {}): void {
    for (const watcher of this.watchers) watcher(node.tag, type, event);
    this.handset.enter(() => this.dispatch?.(node.handle, type, { ...event, target: node.tag }));
  }

  hit(point: Point): View | undefined {
    const [root] = this.views.values();
    return root && hit(root, point);
  }

  /** Changes a view past the renderer, as animations do. */
  setProps(tag: number, props: Props): void {
    const before = this.around.animated.get(tag);
    const after = { ...before, ...props };
    if (JSON.stringify(before) === JSON.stringify(after)) return;
    this.around.animated.set(tag, after);
    if (!this.isDue) this.handset.later(() => this.isDue && this.update());
    this.isDue = true;
  }

  offsetOf({ node, props }: View): Point {
    const start = (props.contentOffset as Point | null) ?? { x: 0, y: 0 };
    return this.around.scrolled.get(node.tag) ?? start;
  }

  /** Scrolls a list as far towards the offset as it goes, and sends the events. */
  scrollTo(list: View, to: Point, events = ['topScroll'], more = {}): void {
    const { width, height } = list.children.at(-1) ?? list;
    const contentOffset = reached(list, to);
    this.around.scrolled.set(list.node.tag, contentOffset);
    this.update();
    for (const type of events)
      this.send(list, type, {
        contentOffset,
        contentSize: { width, height },
        layoutMeasurement: { width: list.width, height: list.height },
        velocity: { x: 0, y: 0 },
        ...more,
      });
  }

  /** Puts a finger down; answers the ways to move and to lift it. */
  touch(start: Point) {
    const view = this.hit(start);
    let at = start;
    const tell = (type: string) => {
      if (!view) return;
      const touch = {
        identifier: 0,
        pageX: at.x,
        pageY: at.y,
        locationX: at.x - view.page.x,
        locationY: at.y - view.page.y,
        timestamp: performance.now(),
        target: view.node.tag,
      };
      const touches = type === 'topTouchEnd' ? [] : [touch];
      this.send(view, type, { ...touch, changedTouches: [touch], touches });
    };
    tell('topTouchStart');
    const move = (to: Point) => {
      at = to;
      tell('topTouchMove');
    };
    return { view, move, lift: () => tell('topTouchEnd') };
  }

  private kindOf({ node }: View): ViewKind | undefined {
    return this.kinds[node.name.replace(/^ViewManagerAdapter_([^_]+).*/, '$1')];
  }

  private update(): void {
    const { handset, views: before } = this;
    const props = { ...this.size, pointerEvents: 'box-none' };
    const views = new Map<number, View>();
    const add = (view: View) => {
      const { node, x, y, width, height } = view;
      const old = before.get(node.tag);
      views.set(node.tag, view);
      if (node.name === 'RCTRawText') handset.complain(`Text outside <Text>: ${node.props.text}`);
      const hasMoved = old?.x !== x || old.y !== y || old.width !== width || old.height !== height;
      if (hasMoved && view.props.onLayout)
        handset.later(() => this.send(view, 'topLayout', { layout: { x, y, width, height } }));
      const changed = this.kindOf(view)?.changed;
      if (changed && old?.node.props !== node.props) handset.later(() => changed(view, old?.props));
      view.children.forEach(add);
    };
    add(layOut({ tag: 1, name: 'Root', props, children: this.roots }, this.around));
    for (const [tag, view] of before) if (!views.has(tag)) this.kindOf(view)?.removed?.(view);
    this.views = views;
    this.isDue = false;
    this.version += 1;
  }

  private frameOf({ tag }: ShadowNode): number[] {
    const { x = 0, y = 0, width = 0, height = 0, page } = this.views.get(tag) ?? {};
    return [x, y, width, height, page?.x ?? 0, page?.y ?? 0];
  }

  /** What the app may ask of a view. */
  readonly measuring = {
    measure: (node: ShadowNode, tell: Tell) => tell(...this.frameOf(node)),
    measureInWindow: (node: ShadowNode, tell: Tell) =>
      tell(...this.measuring.getBoundingClientRect(node)),
    measureLayout: (node: ShadowNode, other: ShadowNode, _fail: unknown, tell: Tell) => {
      const [x = 0, y = 0, ...size] = this.measuring.getBoundingClientRect(node);
      const [left = 0, top = 0] = this.measuring.getBoundingClientRect(other);
      tell(x - left, y - top, ...size);
    },
    getBoundingClientRect: (node: ShadowNode): number[] => {
      const frame = this.frameOf(node);
      return [...frame.slice(4), ...frame.slice(2, 4)];
    },
    setNativeProps: (node: ShadowNode, props: Props) => this.setProps(node.tag, props),
    linkRootNode: () => ({}),
  };

  /** What the renderer talks to. */
  readonly manager = {
    ...this.measuring,
    ...idle('setIsJSResponder', 'sendAccessibilityEvent', 'configureNextLayoutAnimation'),
    createNode: (tag: number, name: string, _root: number, props: Props, handle: unknown) =>
      clone({ tag, name, props, handle, children: [] }, {}, []),
    cloneNodeWithNewChildren: (node: ShadowNode) => native({ ...node, children: [] }),
    cloneNodeWithNewProps: (node: ShadowNode, props: Props) =>
      this.withProps(node, props, [...node.children]),
    cloneNodeWithNewChildrenAndProps: (node: ShadowNode, props: Props) =>
      this.withProps(node, props, []),
    createChildSet: () => [],
    appendChild: (parent: ShadowNode, child: ShadowNode) => parent.children.push(child),
    appendChildToSet: (all: ShadowNode[], child: ShadowNode) => all.push(child),
    completeRoot: (_root: number, all: ShadowNode[]) => {
      this.roots = all;
      this.replaced = this.views;
      queueMicrotask(() => (this.replaced = undefined));
      this.handset.enter(() => this.update());
      for (const tell of this.onCommit) tell();
    },
    registerEventHandler: (dispatch: Dispatch) => (this.dispatch = dispatch),
    dispatchCommand: ({ tag }: ShadowNode, name: string, args: unknown[]) => {
      // Android carries out what is called along with a change before the change itself.
      const before = this.handset.os === 'android' ? this.replaced?.get(tag) : undefined;
      this.handset.later(() => {
        const view = this.views.get(tag);
        if (view) this.kindOf(view)?.command?.(view, name, args, before ?? view);
      });
    },
    findShadowNodeByTag_DEPRECATED: (tag: number) => this.views.get(tag)?.node,
  };

  /** What the renderer sets anew replaces what was set past it. */
  private withProps(node: ShadowNode, props: Props, children: ShadowNode[]): ShadowNode {
    const animated = this.around.animated.get(node.tag);
    for (const name in props) if (name !== 'transform') delete animated?.[name];
    return clone(node, props, children);
  }
}
