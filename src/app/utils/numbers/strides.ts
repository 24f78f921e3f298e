// Agreed names without a caller here, all that follows.

export const calcStepLen = (height: number): number => 0.45 * Math.round(height / 100);

export const calcCal = (weight: number, distance: number): number =>
  Math.round(weight * (distance / 1000) * 1.036 * 1000);
