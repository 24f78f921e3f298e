import { setTimeout as pause } from 'node:timers/promises';
import type { Phone } from '../phone/Phone';
import { Handset, type Build } from './Handset';
import {
  isField,
  isList,
  isSwitch,
  isText,
  middleOf,
  textOf,
  upFrom,
  type Point,
  type View,
} from './screen/View';

/** The text, placeholder, label, role or test id of a view. */
export type Name = string | RegExp;

const TICK_MS = 20;
/** Only a flow that fails waits this long, and a busy machine fails none. */
const PATIENCE_MS = 90_000;

const fits = (text: unknown, name: Name) =>
  typeof text === 'string' && (typeof name === 'string' ? text === name : name.test(text));

function isNamed(view: View, name: Name): boolean {
  const { placeholder, accessibilityLabel, accessibilityRole, role, testID } = view.props;
  if (isText(view) && fits(textOf(view.node), name)) return true;
  if (fits(placeholder, name) || fits(accessibilityLabel, name)) return true;
  return [accessibilityRole, role, testID].includes(name);
}

const isEnabled = (view: View) =>
  upFrom(view).every(
    ({ props }) => !(props.accessibilityState as { disabled?: boolean })?.disabled,
  );

const isToast = ({ props }: View) => props.role === 'status';

/** The app in a person's hands. Whatever looks for a view waits for it, and scrolls to it. */
export class App {
  /** What went wrong in the app, in all its runs. */
  readonly complaints = new Set<string>();
  handset: Handset;
  /** The toasts that could be seen since the last press. */
  private readonly toasts = new Set<string>();

  constructor(
    private readonly phone: Phone,
    private readonly build: Build,
  ) {
    this.handset = new Handset(phone, build, this.complaints);
  }

  /** Ends the app and starts it again on the same phone. */
  restart(): void {
    this.handset.end();
    this.handset = new Handset(this.phone, this.build, this.complaints);
    this.handset.start();
  }

  /** The texts that can be seen. */
  texts(): string[] {
    const shown = this.views().filter((view) => isText(view) && this.isOnTop(view));
    return shown.map(({ node }) => textOf(node));
  }

  /** The figure that stands before a text, such as its unit. */
  figureOf(text: string): number {
    const texts = this.texts();
    return Number(texts[texts.indexOf(text) - 1]);
  }

  /** Whether it can be seen right now. */
  shows(name: Name): boolean {
    return this.views().some((view) => isNamed(view, name) && this.isOnTop(view));
  }

  /** Waits until the question has an answer. */
  async until<Answer>(ask: () => Answer, what = String(ask)): Promise<NonNullable<Answer>> {
    for (const begun = Date.now(); Date.now() - begun < PATIENCE_MS; await this.tick()) {
      if (this.complaints.size > 0) throw new Error([...this.complaints].join('\n\n'));
      const answer = ask();
      if (answer) return answer;
    }
    const dialogs = this.phone.dialogs.open.map(({ message, buttons }) => [message, buttons]);
    throw new Error(
      `Waited in vain for ${what} with ${JSON.stringify([...this.texts(), ...dialogs])}`,
    );
  }

  /** The view of that name; of several, the one that is drawn last. */
  see(name: Name): Promise<View> {
    return this.until(() => this.find(name), String(name));
  }

  /** Waits for a toast that answers the last press; it may be gone again. */
  async isTold(text: Name): Promise<void> {
    await this.until(() => [...this.toasts].some((toast) => fits(toast, text)), String(text));
  }

  /** Presses one after the other: views, or buttons of the phone's own dialog while one is open. */
  async press(...names: Name[]): Promise<void> {
    for (const name of names) {
      const target = await this.ready(() => {
        const [dialog] = this.phone.dialogs.open;
        if (!dialog) return this.find(name, isEnabled);
        const button = dialog.buttons.find((text) => fits(text, name));
        return button === undefined ? undefined : () => dialog.press(button);
      }, String(name));
      this.toasts.clear();
      if (typeof target === 'function') target();
      else await this.tap(middleOf(target));
      await this.settle();
    }
  }

  /** Puts a finger on a point of the screen for a while. */
  async tap(point: Point, ms = TICK_MS): Promise<void> {
    const { screen } = this.handset;
    // Begun first, it ends before the app's timer for a long press, however long the touch keeps the app busy.
    const held = pause(ms);
    const { view, lift } = screen.touch(point);
    await held;
    lift();
    if (view && isSwitch(view))
      screen.send(view, 'topChange', { value: !(view.props.value ?? view.props.on) });
  }

  /** Replaces the text of a field, and leaves it. */
  async type(name: Name, text: string): Promise<void> {
    const field = await this.ready(() => this.find(name, isField), `the field ${name}`);
    const eventCount = Number(field.props.mostRecentEventCount ?? 0) + 1;
    const typed = text.slice(0, Number(field.props.maxLength ?? Infinity));
    for (const type of ['topFocus', 'topChange', 'topEndEditing', 'topBlur']) {
      this.handset.screen.send(field, type, { text: typed, eventCount });
      await pause(TICK_MS);
    }
  }

  /** Moves a finger from the middle of a view by so many points. Lists don't follow it: see `scroll`. */
  async drag(name: Name, { x = 0, y = 0 }: Partial<Point>): Promise<void> {
    const start = middleOf(await this.ready(() => this.find(name), String(name)));
    // A swipe is quick, also on a busy machine.
    this.handset.stoppedAt = Date.now();
    const finger = this.handset.screen.touch(start);
    for (let tenths = 1; tenths <= 10; tenths += 1) {
      await pause(TICK_MS);
      finger.move({ x: start.x + (x * tenths) / 10, y: start.y + (y * tenths) / 10 });
    }
    finger.lift();
    this.handset.stoppedAt = undefined;
    await this.settle();
  }

  /** Scrolls the list that holds the view by so many points, and lets it come to rest. */
  async scroll(name: Name, { x = 0, y = 0 }: Partial<Point>): Promise<void> {
    const { screen } = this.handset;
    const list = upFrom(await this.see(name)).find(
      (view) => isList(view) && isSideways(view) === (x !== 0),
    );
    if (!list) throw new Error(`${name} is in no list that scrolls that way`);
    const { snapToOffsets, pagingEnabled } = list.props;
    const page = pagingEnabled ? (x ? list.width : list.height) : 1;
    const snapped = (to: number) =>
      (snapToOffsets as number[] | undefined)?.reduce((one, other) =>
        Math.abs(other - to) < Math.abs(one - to) ? other : one,
      ) ?? Math.round(to / page) * page;
    const from = screen.offsetOf(list);
    const to = { x: from.x + x, y: from.y + y };
    const rest = { x: snapped(to.x), y: snapped(to.y) };
    screen.scrollTo(list, from, ['topScrollBeginDrag']);
    screen.scrollTo(list, to);
    // Only iOS knows by then where the list will rest.
    const known = this.handset.os === 'ios' ? { targetContentOffset: rest } : {};
    screen.scrollTo(list, to, ['topScrollEndDrag', 'topMomentumScrollBegin'], known);
    await pause(TICK_MS);
    screen.scrollTo(list, rest, ['topScroll', 'topMomentumScrollEnd']);
    await this.settle();
  }

  /** Android's back key. */
  async back(): Promise<void> {
    this.handset.emit('hardwareBackPress');
    await this.settle();
  }

  /** Waits for the service's answers, and for screen and device to stand still, but not for those that always move. */
  async settle(): Promise<void> {
    const { screen, awaited } = this.handset;
    for (let ticks = 0, still = 0; ticks < 40 && still < 8;) {
      const { version } = screen;
      await this.tick();
      const isStill = version === screen.version && awaited.service + awaited.device === 0;
      still = isStill ? still + 1 : 0;
      if (awaited.service === 0) ticks += 1;
    }
  }

  /** Every view, also those that can't be seen. */
  views(): View[] {
    return [...this.handset.screen.views.values()];
  }

  /** What is to be touched, once the service has answered: till then the page may be unfilled, or about to be left. */
  private ready<Target>(find: () => Target, what: string): Promise<NonNullable<Target>> {
    return this.until(() => (this.handset.awaited.service > 0 ? undefined : find()), what);
  }

  /** Lets a moment pass, and reads the toasts. */
  private async tick(): Promise<void> {
    await pause(TICK_MS);
    const views = this.views();
    if (!views.some(isToast)) return;
    for (const view of views)
      if (isText(view) && upFrom(view).some(isToast) && this.isOnTop(view))
        this.toasts.add(textOf(view.node));
  }

  /** Whether a finger in its middle would reach it, or the view that takes touches for it. */
  private isOnTop(view: View): boolean {
    const touched = view.width > 0 && view.height > 0 && this.handset.screen.hit(middleOf(view));
    if (!touched) return false;
    const around = upFrom(view);
    // A tab that isn't open lies behind the one that is.
    if (around.some(({ props }) => props.display === 'none' || props.zIndex === -1)) return false;
    if (upFrom(touched).includes(view) || around.includes(touched)) return true;
    // A toast lets the finger through to what is drawn before it.
    const letsThrough = around.some(({ props }) => props.pointerEvents === 'none');
    if (!letsThrough || around.some(({ props }) => props.opacity === 0)) return false;
    const drawn = this.views();
    return drawn.indexOf(touched) < drawn.indexOf(view);
  }

  private find(name: Name, suits: (view: View) => boolean = () => true): View | undefined {
    const named = this.views().filter((view) => isNamed(view, name) && suits(view));
    const shown = named.filter((view) => this.isOnTop(view));
    if (shown.length === 0) named.reverse().some((view) => this.scrollTowards(view));
    return shown.findLast((view) => !isText(view)) ?? shown.at(-1);
  }

  /** Brings a view to the middle of a list that can be seen; answers whether one has moved. */
  private scrollTowards(view: View): boolean {
    const { screen } = this.handset;
    const lists = upFrom(view.parent).filter(
      (list) => isList(list) && !list.props.pagingEnabled && list.props.scrollEnabled !== false,
    );
    return lists.some((list) => {
      if (!this.isOnTop(list)) return false;
      const axis = isSideways(list) ? 'x' : 'y';
      const from = screen.offsetOf(list);
      const away = middleOf(view)[axis] - middleOf(list)[axis];
      if (Math.abs(away) < 1) return false;
      screen.scrollTo(list, { ...from, [axis]: from[axis] + away });
      return screen.offsetOf(list)[axis] !== from[axis];
    });
  }
}

const isSideways = ({ node, props }: View) =>
  node.name.includes('Horizontal') || props.horizontal === true;
