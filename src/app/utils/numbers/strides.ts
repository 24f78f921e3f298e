// Named for others, all that follows: unused here.

export const calcStepLen = (height: number): number => 0.45 * Math.round(height / 100);

export const calcCal = (weight: number, distance: number): number =>
  Math.round(weight * (distance / 1000) * 1.036 * 1000);
