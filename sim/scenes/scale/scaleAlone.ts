/*
 * Filters the residents in a copy of the household, so the shared `family` keeps everyone for the
 * other scenes.
 */
import { family } from '../parts/households';
import { scaleScene } from '../parts/scaleScene';

export const scene = scaleScene({
  name: 'scale alone',
  title: 'Master of a scale that nobody else uses',
  households: [{ ...family, residents: family.residents.filter(({ master }) => master) }],
});
