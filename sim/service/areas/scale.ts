import type { Scale } from '../../scenes/parts/people';
import { flag, optional, readBody } from '../readBody';
import { refusal, type Site } from '../Site';

interface Switches {
  measurement: boolean;
  progress: boolean;
  goal: boolean;
  reminder: boolean;
}

const allOn: Switches = { measurement: true, progress: true, goal: true, reminder: true };

/** Scales and what their owners are told of. */
export const area = (site: Site) => {
  const scales = new Map<string, Scale[]>();
  const notifications = new Map<string, Switches>();
  for (const person of site.people.values()) scales.set(person.id, [...person.scales]);
  const scalesOf = (account: string) => scales.get(account) ?? [];
  const switchesOf = (account: string) => notifications.get(account) ?? allOn;

  const { paths } = site;

  paths.get('/v2/tarvel/:account/devices', (context) =>
    context.json({ devices: scalesOf(site.account(context)) }),
  );

  // The one that was set up last.
  paths.get('/v2/tarvel/:account/devices/current', (context) => {
    const current = scalesOf(site.account(context)).at(-1);
    if (!current) throw refusal(404, 'The account has no scale');
    return context.json(current);
  });

  paths.get('/v2/tarvel/:account/notifications', (context) =>
    context.json(switchesOf(site.account(context))),
  );

  paths.put('/v2/tarvel/:account/notifications', async (context) => {
    const account = site.account(context);
    const { measurement, progress, goal, reminder } = await readBody(context, {
      measurement: optional(flag),
      progress: optional(flag),
      goal: optional(flag),
      reminder: optional(flag),
    });
    const before = switchesOf(account);
    notifications.set(account, {
      measurement: measurement ?? before.measurement,
      progress: progress ?? before.progress,
      goal: goal ?? before.goal,
      reminder: reminder ?? before.reminder,
    });
    return context.body(null, 204);
  });

  return { scales, notifications };
};
