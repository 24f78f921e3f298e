/*
 * Takes the usual scale scene and then clears, in the production set, Robin's weigh-ins and the
 * `unknown` list of each of Robin's scales.
 */
import { area as scales } from '../../service/areas/scale';
import { area as weighIns } from '../../service/areas/weighIns';
import { robin } from '../parts/people';
import { scaleScene } from '../parts/scaleScene';

export const scene = scaleScene({
  name: 'no weigh-ins',
  title: 'With a scale that nobody has stood on',
  service({ production }) {
    production.of(weighIns).of(robin.id).length = 0;
    for (const scale of production.of(scales).of(robin.id)) scale.unknown = [];
  },
});
