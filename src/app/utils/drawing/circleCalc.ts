/**
 * Style of a circle: size 40 gets corners of radius 20.
 */
export const circleCalc = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });
