import type { Phone, PhoneModule } from '../Phone';

/** The apps with which some watches were used before. Each opens by links that begin with its name. */
export const olderApps = ['halvo', 'pemra4'] as const;

export type OtherApp = (typeof olderApps)[number] | 'googleFit';

const GOOGLE_FIT = 'com.google.android.apps.fitness';

/** The older app asks the service for the person's data with the code that it was opened with, and says so. */
async function moveData(phone: Phone, code: string): Promise<void> {
  const started = ['production', 'preproduction'].map((site) =>
    fetch(`${phone.serviceAddress}/${site}/v1/jwt/account/migration/start`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ code }),
    }),
  );
  if ((await Promise.all(started)).some(({ ok }) => ok))
    phone.emit('AccountMigrationProtocolModule', 'AccountMigrationEvent', {});
}

/** Links that the app hands on: to the browser, or to another app if the phone has it. */
export const module: PhoneModule = {
  name: 'Links',
  create: (phone) => {
    const installed = new Set<OtherApp>([...olderApps, 'googleFit']);
    let browse: (address: string) => void = () => {};
    return {
      open(link: string): void {
        const app = olderApps.find((name) => link.startsWith(`${name}:`));
        if (/^https?:/.test(link)) browse(link);
        else if (!app) throw new Error(`No app opens ${link}`);
        else if (installed.has(app))
          void moveData(phone, new URL(link).searchParams.get('code') ?? '').catch(() => {});
        else throw new Error(`No app opens ${app} links`);
      },

      hasPackage: (name: string): boolean => name === GOOGLE_FIT && installed.has('googleFit'),

      // For the panel and tests.
      has: (app: OtherApp): boolean => installed.has(app),
      install(app: OtherApp, on: boolean): void {
        if (on) installed.add(app);
        else installed.delete(app);
        phone.changed();
      },
      browseWith(browser: (address: string) => void): void {
        browse = browser;
      },
    };
  },
};
