/** In points a millisecond: a slower finger throws nothing, and a faster one no further. */
const SLOWEST = 0.05;
const FASTEST = 8;

/** What slows a list down on Android, in points a second, and how much further a faster throw reaches. */
const DRAG = 778.35;
const POWER = 1.7363;

/** How far Android lets a list go on that was let go at this speed, in points. It tells nobody itself. */
export function throwReach(speed: number): number {
  const thrown = Math.min(Math.abs(speed), FASTEST);
  if (thrown < SLOWEST) return 0;
  return Math.sign(speed) * DRAG * ((0.35 * 1000 * thrown) / DRAG) ** POWER;
}
