/*
 * Pounds are set twice, on a copy of the family's scale and through `inPounds` for the scene.
 */
import { family } from '../parts/households';
import { scaleScene } from '../parts/scaleScene';

export const scene = scaleScene({
  name: 'scale pounds',
  title: 'With a scale that shows pounds',
  households: [{ ...family, scale: { ...family.scale, weightUnit: 'LB' } }],
  inPounds: true,
});
