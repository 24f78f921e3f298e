import type { Device } from '../../devices/Device';
import { activity } from '../../devices/features/activity';
import { alerts } from '../../devices/features/alerts';
import { clock } from '../../devices/features/clock';
import { commands } from '../../devices/features/commands';
import { device } from '../../devices/features/device';
import { measuring } from '../../devices/features/measuring';
import { reminders } from '../../devices/features/reminders';
import { settings } from '../../devices/features/settings';
import type { PhoneModule } from '../Phone';

type Answers = Record<string, (device: Device, ...args: never[]) => unknown>;

const features = {
  ...{ ...activity, ...alerts, ...clock, ...commands },
  ...{ ...device, ...measuring, ...reminders, ...settings },
};

/** A module for each feature of the devices. The linked device answers, if it has the feature. */
export const module: PhoneModule[] = Object.entries<Answers>(features).map(([name, answers]) => ({
  name,
  create: ({ devices }) =>
    Object.fromEntries(
      Object.entries(answers).map(([operation, run]) => [
        operation,
        (...args: never[]) => devices.ask(name, operation, args, (linked) => run(linked, ...args)),
      ]),
    ),
}));
