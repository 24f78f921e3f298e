export interface Point {
  x: number;
  y: number;
}

export interface Frame extends Point {
  width: number;
  height: number;
}

export type Props = Record<string, unknown>;

/** What the renderer hands over: styles are among the props. */
export interface ShadowNode {
  tag: number;
  name: string;
  props: Props;
  handle?: unknown;
  children: ShadowNode[];
}

/** A native view, laid out. Each change of the screen makes new ones; the tag stays. */
export interface View extends Frame {
  node: ShadowNode;
  props: Props;
  /** Where it is on the screen. */
  page: Point;
  parent?: View;
  children: View[];
}

/** What native views of one kind do by themselves. `screen.send` gives their events to the app. */
export interface ViewKind {
  /** It has appeared, or has other props than `before`. */
  changed?: (view: View, before?: Props) => void;
  /** `met` is the view as the command finds it, which may be that of before the latest change. */
  command?: (view: View, name: string, args: unknown[], met: View) => void;
  removed?: (view: View) => void;
}

export const isText = ({ node }: Pick<View, 'node'>): boolean => node.name === 'RCTText';
export const isField = ({ node }: Pick<View, 'node'>): boolean => node.name.includes('TextInput');
export const isSwitch = ({ node }: Pick<View, 'node'>): boolean => node.name.endsWith('Switch');
export const isList = ({ node }: View): boolean => node.name.endsWith('ScrollView');

export const textOf = (node: ShadowNode): string =>
  node.name === 'RCTRawText' ? String(node.props.text) : node.children.map(textOf).join('');

export const middleOf = ({ page, width, height }: View): Point => ({
  x: page.x + width / 2,
  y: page.y + height / 2,
});

/** The view and those that it lies in, from the inside out. */
export const upFrom = (view?: View): View[] => (view ? [view, ...upFrom(view.parent)] : []);

/** The view that a finger at the point touches. */
export function hit(view: View, point: Point): View | undefined {
  const { pointerEvents, display, overflow, hitSlop } = view.props;
  if (display === 'none' || pointerEvents === 'none') return undefined;
  const slop = typeof hitSlop === 'number' ? hitSlop : 0;
  const middle = middleOf(view);
  const isInside =
    Math.abs(point.x - middle.x) <= view.width / 2 + slop &&
    Math.abs(point.y - middle.y) <= view.height / 2 + slop;
  if (!isInside && (overflow === 'hidden' || overflow === 'scroll')) return undefined;
  const depth = ({ props }: View) => Number(props.zIndex ?? 0);
  if (pointerEvents !== 'box-only')
    for (const child of [...view.children].sort((a, b) => depth(a) - depth(b)).reverse()) {
      const found = hit(child, point);
      if (found) return found;
    }
  return isInside && pointerEvents !== 'box-none' ? view : undefined;
}
