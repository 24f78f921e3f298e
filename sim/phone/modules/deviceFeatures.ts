import type { Protocol } from '../../devices/Protocol';
import type { PhoneModule } from '../Phone';

const found = import.meta.glob<Protocol>('../../devices/protocols/*.ts', {
  eager: true,
  import: 'protocol',
});

/** A module for each feature of the devices. The linked device answers, if it has the feature. */
export const module: PhoneModule[] = Object.values(found).map(({ module: name, answers }) => ({
  name,
  create: ({ devices }) =>
    Object.fromEntries(
      Object.entries(answers).map(([operation, run]) => [
        operation,
        (...args: never[]) => devices.ask(name, operation, args, (linked) => run(linked, ...args)),
      ]),
    ),
}));
