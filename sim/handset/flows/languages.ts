import { isDeepStrictEqual } from 'node:util';
import { flow } from '../flow';

const homes = {
  'de-CH': { steps: /SCHRITTE/, settings: 'EINSTELLUNGEN', help: 'HILFE' },
  'ja-JP': { steps: /歩$/, settings: '設定', help: 'ヘルプ' },
};

for (const [locale, { steps, settings, help }] of Object.entries(homes))
  flow(
    `a phone set to ${locale} gets the app in its language`,
    { scene: 'watch', before: ({ phone }) => phone.set({ locales: [locale] }) },
    async ({ app, service }) => {
      await app.see(steps);
      await app.until(() =>
        service.journal.some(({ body }) => isDeepStrictEqual(body, { locale })),
      );
      await app.press(settings);
      await app.see(help);
    },
  );
