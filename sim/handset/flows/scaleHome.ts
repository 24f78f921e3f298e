import { expect } from 'vitest';
import { robin } from '../../scenes/parts/people';
import { area as weighIns } from '../../service/areas/weighIns';
import { flow, type World } from '../flow';

async function walk({ app, phone, service }: World) {
  const ledger = service.production.of(weighIns).of(robin.id);
  await app.see(/^Weight \d/);
  void phone.scales.stepOn(76.3);
  await app.until(() => ledger.at(-1)?.weight === 76.3);
  await app.drag(/^Weight \d/, { y: 90 });
  await app.press('Weight 76.3 Kg', 'Year');
  await app.drag('weight chart', { x: 120 });
  await app.see(String(new Date().getFullYear() - 1));
  await app.press('weight chart');
  await app.until(() => app.views().some(({ props }) => props.testID === 'weight bubble'));
  await app.press('What the values mean');
  await app.see('25 - 29.9');

  await app.press('HISTORY', '76.3');
  await app.see(/^HEART RATE \d+ BPM/);
  const count = ledger.length;
  await app.press('HISTORY', 'Add a weigh-in', 'OK');
  await app.until(() => ledger.length > count);
  expect(ledger.filter(({ id, weight }) => id.startsWith('added') && weight === 78)).toHaveLength(
    1,
  );

  await app.press('GOAL', 'EDIT GOAL', 'OK');
  await app.see('WEIGHT PROGRESS');
}

flow(
  "a weigh-in is seen on the scale's dashboard, in its chart, history and goal",
  { scene: 'scale' },
  walk,
);

flow("so it is in a build without the host app's modules", { scene: 'scale', lacks: /./ }, walk);
