/*
 * Turns a tree of shadow nodes into a tree of views with sizes and places. A matching tree of Yoga
 * boxes is built and calculated first; a second walk then reads each box beside its node and adds
 * up positions on the screen. Props set by animations override the renderer's in both walks.
 * Scroll offsets count only in the second, since they move children without changing the layout.
 */
import Yoga, { Direction, Edge, Errata, Gutter, MeasureMode, type Node as Box } from 'yoga-layout';
import {
  isField,
  isSwitch,
  isText,
  textOf,
  type Point,
  type Props,
  type ShadowNode,
  type View,
} from './View';

export type Insets = Record<'top' | 'bottom' | 'left' | 'right', number>;

/** What the native side knows of views beyond what the renderer gave. */
export interface Surroundings {
  insets: Insets;
  /** Props that animations have set, by tag. */
  animated: Map<number, Props>;
  scrolled: Map<number, Point>;
}

const config = Yoga.Config.create();
// Keeps Yoga's older layout quirks in place of its stricter rules, so results can differ from what
// the web would give.
config.setErrata(Errata.All);

const sizes = /^(flex(Grow|Shrink|Basis)?|width|height|(min|max)(Width|Height)|aspectRatio)$/;
const choices: Record<string, string> = {
  flexDirection: 'FLEX_DIRECTION',
  justifyContent: 'JUSTIFY',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  alignContent: 'ALIGN',
  flexWrap: 'WRAP',
  display: 'DISPLAY',
  overflow: 'OVERFLOW',
  position: 'POSITION_TYPE',
};
const gaps: Record<string, Gutter> = {
  gap: Gutter.All,
  rowGap: Gutter.Row,
  columnGap: Gutter.Column,
};

const capital = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

function style(box: Box, name: string, value: unknown): void {
  const set = (what: string, ...args: unknown[]) =>
    (box[`set${capital(what)}` as 'setFlex'] as (...args: unknown[]) => void)(...args);
  // "paddingTop" splits into "padding" and "Top", "borderTopWidth" into "border" and "Top". A
  // border name must end in "Width", which keeps borderColor and borderRadius away from the
  // layout.
  const [, around = '', side] =
    /^(margin|padding|border(?=.*Width$))(.*?)(?:Width)?$/.exec(name) ?? [];
  // A name without a side means all edges. A side that Yoga has no edge for gives undefined, and
  // the style is then skipped.
  const edge = Edge[(side || 'All') as 'All'] as Edge | undefined;
  if (sizes.test(name)) set(name, value);
  else if (name in gaps) set('gap', gaps[name], value);
  else if (around && edge !== undefined) set(around, edge, value);
  else if (/^(left|top|right|bottom|start|end|inset)$/.test(name))
    set('position', Edge[capital(name) as 'All'] ?? Edge.All, value);
  else if (name in choices) {
    // "space-between" for justifyContent becomes JUSTIFY_SPACE_BETWEEN. The dash has to go into
    // "nowrap" before dashes turn into underscores, as Yoga's constant is WRAP_NO_WRAP.
    const choice = String(value).replace('nowrap', 'no-wrap').replaceAll('-', '_').toUpperCase();
    set(
      name === 'position' ? 'positionType' : name,
      Reflect.get(Yoga, `${choices[name]}_${choice}`),
    );
  }
}

/** Letters are taken to be half as wide as they are high. */
const measureText = (node: ShadowNode, props: Props) => (room: number, mode: MeasureMode) => {
  const size = Number(props.fontSize ?? 14);
  // Empty text is measured as one space, so it keeps some width. At size 14 a line of 5 letters is
  // 35 wide.
  const lines = (textOf(node) || ' ').split('\n').map((line) => (line.length * size) / 2);
  // No limit means that no line wraps. Otherwise the room is at least 1, which keeps the division
  // below from dividing by zero.
  const most = mode === MeasureMode.Undefined ? Infinity : Math.max(room, 1);
  const count = lines.reduce((sum, line) => sum + Math.max(1, Math.ceil(line / most)), 0);
  const shown = Math.min(count, Number(props.numberOfLines) || count);
  const height = shown * Number(props.lineHeight ?? size * 1.2);
  return { width: Math.min(Math.max(...lines), most), height };
};

function boxOf(node: ShadowNode, around: Surroundings): Box {
  const props = { ...node.props, ...around.animated.get(node.tag) };
  const box = Yoga.Node.create(config);
  for (const [name, value] of Object.entries(props))
    if (value !== null && value !== undefined) style(box, name, value);
  if (node.name === 'RNCSafeAreaView')
    for (const side of ['top', 'bottom'] as const)
      if ((props.edges as Props | undefined)?.[side] !== 'off') {
        const padding = `padding${capital(side)}`;
        // Comes after the loop over the styles because it sets the same edge again: an inset of 47
        // and a paddingTop of 10 give 57.
        style(box, padding, around.insets[side] + Number(props[padding] ?? 0));
      }
  // Yoga allows no children in a box that has a measure function, so texts, fields and switches
  // are leaves here.
  if (isText({ node }) || isField({ node })) box.setMeasureFunc(measureText(node, props));
  else if (isSwitch({ node })) box.setMeasureFunc(() => ({ width: 51, height: 31 }));
  else node.children.forEach((child, at) => box.insertChild(boxOf(child, around), at));
  return box;
}

function viewOf(node: ShadowNode, box: Box, around: Surroundings, parent?: View): View {
  const props = { ...node.props, ...around.animated.get(node.tag) };
  const { left: x, top: y, width, height } = box.getComputedLayout();
  const steps = Array.isArray(props.transform) ? (props.transform as Props[]) : [];
  const offset =
    parent &&
    (around.scrolled.get(parent.node.tag) ?? (parent.props.contentOffset as Point | null));
  // A view at 10 in a parent whose page position is 20, scrolled by 5 and translated by 3, lands
  // at 28. The parent's page must be known already, so views are made from the outside in. A
  // translation that is no number counts as 0.
  const along = (axis: keyof Point, start: number) =>
    steps.reduce(
      (sum, step) => sum + (Number(step[`translate${capital(axis)}`]) || 0),
      start + (parent?.page[axis] ?? 0) - (offset?.[axis] ?? 0),
    );
  const page = { x: along('x', x), y: along('y', y) };
  const view: View = { node, props, parent, x, y, width, height, page, children: [] };
  // Boxes and nodes share their order, so the index pairs them. Leaves have no boxes below them,
  // and their views get no children.
  if (box.getChildCount() > 0)
    view.children = node.children.map((child, at) => viewOf(child, box.getChild(at), around, view));
  return view;
}

/** Gives every view its place, with the layout engine that phones use. */
export function layOut(root: ShadowNode, around: Surroundings): View {
  const box = boxOf(root, around);
  box.calculateLayout(undefined, undefined, Direction.LTR);
  const view = viewOf(root, box, around);
  // Yoga's boxes are not garbage collected, so they are freed by hand, and only after the views
  // have taken their numbers.
  box.freeRecursive();
  return view;
}
