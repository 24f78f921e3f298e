import dayjs from 'dayjs';
import { expect } from 'vitest';
import { area as community } from '../../service/areas/community';
import { ELSEWHERE } from '../../service/webApp';
import { flow } from '../flow';
import { webPage } from '../standIns/webView';

flow('details open, and a finger reads a temperature', { scene: 'miles' }, async ({ app }) => {
  await app.see(/^Last sync/);
  await app.press('HOURS');
  await app.see('DEEP SLEEP');
  await app.press('HOURS', 'STEPS');
  await app.see('ACHIEVED');
  await app.press('Home', '°F');
  await app.see('AVERAGE');
  await app.drag('plot', { x: -150 });
  await app.see(/^\d\d:\d\d: \d+(\.\d)?°F$/);
});

flow('a workout opens, and its card is posted', { scene: 'dashel' }, async ({ app, service }) => {
  await app.see(/^Last sync/);
  await app.drag('avatar', { y: 300 });
  // The day of a ride that only the service knows.
  await app.press(dayjs().subtract(36, 'day').format('MMMM YYYY').toUpperCase());
  await app.press('BIKING');
  await app.see('Track');
  await app.see(/^HEART RATE/);
  await app.press('Share', /COMMUNITY$/, 'OK');
  const { pictures } = service.production.of(community);
  expect((await app.until(() => pictures[0])).type).toBe('image/png');
});

flow(
  'the community is answered and obeyed, and no other site',
  { scene: 'watch' },
  async ({ app, os }) => {
    await app.see(/^Last sync/);
    await app.press('Community');
    const page = await app.until(() => webPage(app.handset, '/community/'));
    page.post('get/position');
    await app.until(() => page.heard.length === 2);
    expect(page.heard).toMatchObject([
      [os === 'ios' ? 'window' : 'document', { type: 'language', language: 'en' }],
      [os === 'ios' ? 'bridge' : 'document', { code: 1, data: { isGoogle: true } }],
    ]);

    page.follow('mailto:community@quillmor.example');
    await app.settle();
    page.follow(ELSEWHERE);
    const foreign = await app.until(() => webPage(app.handset, ELSEWHERE));
    foreign.post('get/position');
    foreign.send('LOGOUT');
    await app.settle();
    expect(foreign.heard).toEqual([]);

    await app.press('Community');
    (await app.until(() => webPage(app.handset, '/community/'))).send('LOGOUT');
    await app.see('Forgot your password?');
  },
);
