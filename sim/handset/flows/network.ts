import { flow } from '../flow';

flow('a day is read when the network is back', { scene: 'offline' }, async ({ app, phone }) => {
  const notice = /^Network is unavailable/;
  await app.see(notice);
  await app.press(String(new Date(Date.now() - 2 * 86_400_000).getDate()));
  await app.until(() => app.figureOf('STEPS') === 0);
  phone.network.set('on');
  await app.until(() => app.figureOf('STEPS') > 0 && !app.shows(notice));
});
