/*
 * Joins two households: the club's first two residents plus Robin under user index 4, and the
 * family as it stands.
 */
import { club, family, robinOnScale } from '../parts/households';
import { scaleScene } from '../parts/scaleScene';

const residents = [...club.residents.slice(0, 2), { ...robinOnScale, userIndex: 4, weight: 78.5 }];

export const scene = scaleScene({
  name: 'two scales',
  title: 'Master of one scale, and a member of an older one',
  households: [{ ...club, residents }, family],
});
