/*
 * Relies on the defaults of `scaleScene` for everything but the name and title.
 */
import { scaleScene } from '../parts/scaleScene';

export const scene = scaleScene({
  name: 'scale',
  title: 'Master of a scale, with three years of weigh-ins',
});
