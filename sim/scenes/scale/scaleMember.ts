/*
 * Makes ANNA the only master in a copy of the family, which turns everybody else into a plain
 * member.
 */
import { family } from '../parts/households';
import { scaleScene } from '../parts/scaleScene';

const residents = family.residents.map((one) => ({ ...one, master: one.pseudonym === 'ANNA' }));

export const scene = scaleScene({
  name: 'scale member',
  title: "A member of somebody's scale",
  households: [{ ...family, residents }],
});
