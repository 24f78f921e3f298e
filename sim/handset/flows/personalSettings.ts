import { expect } from 'vitest';
import { mira } from '../../scenes/parts/people';
import { flow } from '../flow';
import { KEPT } from '../standIns/image';

for (const [scene, version] of [
  ['halvo', /^Firmware: .*\(57\)$/],
  ['virell plus', /^Device code: \d+$/],
] as const)
  flow(`profile, goals, weather, help and sign-out with a ${scene}`, { scene }, async (world) => {
    const { app, phone, service } = world;
    await app.see(/^Last sync .* at /);
    const watch = await app.until(() => phone.devices.linked);
    await app.press('SETTINGS', 'PROFILE', /^Gender, /, 'Male');
    await app.see('Gender, Male');
    await expect.poll(() => service.production.people.get(mira.id)?.profile?.gender).toBe('MALE');
    await app.press(/^Birthday, /, 'CANCEL', 'GOALS', 'Steps, 7000', '8000', 'OK');
    await app.until(() => watch.memory.goals.step === 8000);

    await app.press('ADVANCED', 'WEATHER');
    await app.until(() => watch.memory.weather.city === 'Zurich');
    await app.press('Auto track', 'City, Zurich');
    await app.type('Search', 'Lis');
    await app.press('Lisbon, Portugal');
    await app.until(() => watch.memory.weather.city === 'Lisbon');
    await app.press('SECOND TIME ZONE', 'City, New York');
    await app.type('Search', 'tok');
    await app.press('OK');
    await app.until(() => watch.memory.secondTimeZone.timeZone === 9 * 3600);

    await app.press('HELP');
    await app.see(version);
    await app.press('ABOUT US');
    await app.see('Read more');
    await app.press('LOG OUT', 'OK');
    await app.see('Password');
  });

flow('a new portrait replaces the one that the phone keeps', { scene: 'halvo' }, async (world) => {
  const { app, phone } = world;
  const kept = () => [...phone.disk.files.keys()].filter((name) => name.startsWith(KEPT));
  const change = async () => {
    await app.see(/^Last sync .* at /);
    await app.press('SETTINGS', 'PROFILE', 'Change the picture', 'FROM LIBRARY', 'Portrait', 'OK');
    await app.settle();
  };
  await change();
  app.restart();
  await app.until(() => kept().length > 0);
  await change();
  expect(kept()).toEqual([]);
});
