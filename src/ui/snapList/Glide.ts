/** A throw reaches as far as its speed would carry it in this time, in milliseconds. */
const FLING = 400;
const SHORTEST = 260;
const LONGEST = 1300;
/** Slower than this, in points a millisecond, a finger sets down and doesn't throw. */
const THROW = 0.2;
/** A finger that rests this long before it lifts throws nothing. */
const MEMORY = 80;
/** How far a list gives way beyond its ends. */
const GIVE = 0.35;

interface Bounds {
  itemSize: number;
  count: number;
}

/** The motion of a snapping list under a finger: it follows, is thrown, and always lands on a row. */
export class Glide {
  position: number;
  moving = false;
  private frame = 0;
  private grip = 0;
  private trail: { at: number; position: number }[] = [];

  private held = false;
  private onMove: (position: number) => void = () => {};
  private onAim: (row: number | undefined) => void = () => {};

  constructor(
    private bounds: Bounds,
    row: number,
  ) {
    this.position = row * bounds.itemSize;
  }

  /** `onAim` hears on which row the list will rest as soon as it is let go, and of none while it is held. */
  listen(onMove: (position: number) => void, onAim: (row: number | undefined) => void): void {
    this.onMove = onMove;
    this.onAim = onAim;
  }

  /** Rows of another size or number; the place in the list stays what it was. */
  resize(bounds: Bounds): void {
    const row = this.position / this.bounds.itemSize;
    this.bounds = bounds;
    this.place(this.inside(row * bounds.itemSize));
  }

  hold(now: number): void {
    this.stop();
    this.held = true;
    this.onAim(undefined);
    this.grip = this.position;
    this.trail = [{ at: now, position: this.position }];
  }

  /** The finger is this far from where it took hold. */
  drag(distance: number, now: number): void {
    const wanted = this.grip + distance;
    const inside = this.inside(wanted);
    this.place(inside + (wanted - inside) * GIVE);
    this.trail = this.trail.filter(({ at }) => now - at <= MEMORY);
    this.trail.push({ at: now, position: this.position });
  }

  release(now: number): void {
    this.held = false;
    const [first] = this.trail;
    const last = this.trail.at(-1);
    const time = first && last && now - last.at <= MEMORY ? last.at - first.at : 0;
    const speed = first && last && time > 0 ? (last.position - first.position) / time : 0;
    this.aimAt(this.rowAt(this.position + speed * FLING), Math.abs(speed) > THROW ? speed : 0);
  }

  glideTo(row: number): void {
    if (!this.held) this.run(row, 0);
  }

  jumpTo(row: number): void {
    this.stop();
    this.place(row * this.bounds.itemSize);
  }

  /** Scrolls without a finger; the caller settles the list when nothing more comes. */
  push(distance: number): void {
    this.stop();
    this.onAim(undefined);
    this.place(this.inside(this.position + distance));
  }

  settle(): void {
    if (!this.held) this.aimAt(this.rowAt(this.position), 0);
  }

  stop(): void {
    cancelAnimationFrame(this.frame);
    this.moving = false;
  }

  private rowAt(position: number): number {
    return Math.round(this.inside(position) / this.bounds.itemSize);
  }

  private inside(position: number): number {
    const end = (this.bounds.count - 1) * this.bounds.itemSize;
    return Math.min(Math.max(position, 0), Math.max(end, 0));
  }

  private place(position: number): void {
    this.position = position;
    this.onMove(position);
  }

  private aimAt(row: number, speed: number): void {
    this.run(row, speed);
    this.onAim(row);
  }

  private run(row: number, speed: number): void {
    this.stop();
    const target = row * this.bounds.itemSize;
    const distance = target - this.position;
    const start = this.position;
    // Slowing down by the fourth power, a glide that begins at the finger's speed takes four times its distance.
    const carried = speed === 0 ? 0 : (4 * distance) / speed;
    const duration = Math.min(Math.max(carried, SHORTEST), LONGEST);
    let began: number | undefined;
    const step = (now: number) => {
      began ??= now;
      const left = 1 - (now - began) / duration;
      if (left > 0) {
        this.place(target - (target - start) * left ** 4);
        this.frame = requestAnimationFrame(step);
        return;
      }
      this.moving = false;
      this.place(target);
    };
    this.moving = true;
    this.frame = requestAnimationFrame(step);
  }
}
