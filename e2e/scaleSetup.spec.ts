import type { FrameLocator, Locator, Page } from '@playwright/test';
import jsQR from 'jsqr';
import { controls, expect, press as pressIn, showsBriefly, test } from './simulator';

const KEY = 'lime-blossom';
const FIRST = 'I’m the first person to set up this scale';
const JOINING = 'I’m joining a scale that’s already set up';

/** Of the pages on the stack only the one on top can be seen. */
const onTop = (found: Locator) => found.locator('visible=true').last();

function user(app: FrameLocator) {
  const see = (text: string) => expect(onTop(app.getByText(text))).toBeVisible();
  const press = (...names: string[]) => pressIn(app, ...names);
  const type = (field: string, text: string) => onTop(app.getByPlaceholder(field)).fill(text);
  /** From the hint about the floor to the start of the registration. */
  async function register(scale: string) {
    await see('Ensure your scale');
    await press('OK');
    await see('Enable Bluetooth');
    await press('OK', scale, 'OK');
  }
  return { see, press, type, register };
}

async function begin(page: Page, address: string, scene: string, platform = 'Android') {
  await page.goto(`${address}?scene=${scene}`);
  if (platform !== 'Android') await page.getByLabel('Platform').selectOption(platform);
  await page.waitForFunction(() => window.simulator && (window.simulator.phone.devices.pace = 0.2));
  return page.frameLocator('iframe[title="Phone"]');
}

async function stepOn(page: Page, app: FrameLocator) {
  await user(app).see('Step onto your Tarvel');
  const scale = await controls(page, 'Scale');
  await scale.getByRole('button', { name: 'Step on the scale' }).click();
  await user(app).see('Successful pairing');
  return scale.getByRole('status');
}

/** What a camera reads that is held over the code. */
async function scan(page: Page, code: Locator): Promise<string | undefined> {
  const picture = (await code.screenshot()).toString('base64');
  const side = 260;
  const pixels = await page.evaluate(
    async ([picture, side]) => {
      const bytes = Uint8Array.from(atob(picture), (letter) => letter.charCodeAt(0));
      const canvas = new OffscreenCanvas(side, side).getContext('2d')!;
      canvas.fillStyle = 'white';
      canvas.fillRect(0, 0, side, side);
      canvas.drawImage(await createImageBitmap(new Blob([bytes])), 20, 20);
      return canvas.getImageData(0, 0, side, side).data.join();
    },
    [picture, side] as const,
  );
  return jsQR(Uint8ClampedArray.from(pixels.split(','), Number), side, side)?.data;
}

test('the first user signs up, sets a scale up and shows an invitation', async ({
  page,
  address,
}) => {
  const app = await begin(page, address, 'first start');
  const { press, type, register } = user(app);
  await app.getByRole('checkbox').click();
  await press('SIGN UP WITH YOUR EMAIL', 'Smart devices', 'OK');
  for (const [field, text] of [
    ['First name', 'Sam'],
    ['Last name', 'Keller'],
    ['Alias', 'SAM'],
  ])
    await type(field!, text!);
  await press('OK', 'Next', 'Next', 'OK', 'OK', 'OK');
  await type('Email', 'sam@example.com');
  await type('Password', 'secret1');
  await press('OK', 'SET YOUR GOALS', 'WEIGHT LOSS', 'OK', FIRST, 'Select Wi-Fi network');
  await press('Atelier');
  await expect(app.getByText(/^(Lindenweg 12 5G|.*hidden.*)$/)).toHaveCount(0);
  await type('Enter the network key', 'north-light');
  await press('OK');
  await register('Tarvel#47:21');
  await expect(await stepOn(page, app)).toHaveText('78.4 kg of SAM, sent');

  await press('OK', 'Generate a QR code to invite users', 'Next');
  const code = app.getByRole('img', { name: 'QR code of the invitation' });
  const link = /^rudiredadirerizevo:\/\/invitation\?code=\w{12}&product=tarvel$/;
  await expect.poll(() => scan(page, code)).toMatch(link);

  await page.request.post(`${address}control/faults`, { data: { path: '/invit', answer: 500 } });
  await showsBriefly(app, 'Failed.', () => press('Generate a new QR code'));
  await expect(code).toHaveCount(0);
});

test('somebody who is signed out starts the app by an invitation on an iPhone', async ({
  page,
  address,
}) => {
  const app = await begin(page, address, 'first start', 'iOS');
  const { see, press, type, register } = user(app);
  await see('I ALREADY HAVE AN ACCOUNT');
  await (
    await controls(page, 'App')
  )
    .getByRole('button', { name: 'Start the app by the link' })
    .click();
  await see('You are invited to join Tarvel');
  await press('OK', 'SKIP');
  await type('Email', 'mira@example.com');
  await type('Password', 'Rivanta1');
  await press('OK', JOINING);
  await expect(app.getByText(FIRST)).toHaveCount(0);
  await app.getByLabel('Pseudonym').fill('MIRA');
  await press('Confirm');
  await register('Tarvel#00:55');
  await expect(await stepOn(page, app)).toHaveText('78.4 kg of MIRA, sent');
  const journal = await (await page.request.get(`${address}control/journal`)).text();
  expect(journal).toMatch(/invitations\/A1B2","status":204/);
  expect(journal).not.toContain('joining');
});

test('who joins a new scale becomes its master, and mends a wrong key', async ({
  page,
  address,
}) => {
  const app = await begin(page, address, 'first start');
  const { see, press, type, register } = user(app);
  await press('SKIP', 'Smart devices', 'Tarvel');
  await type('Email', 'mira@example.com');
  await type('Password', 'Rivanta1');
  await press('OK', JOINING);
  await app.getByLabel('Pseudonym').fill('MIRA');
  await press('Confirm');
  await register('Tarvel#47:21');
  await see('This scale is not configured yet.');
  await press('OK', 'Quick setup');
  await see('Lindenweg 12');
  await type('Enter the network key', 'lime');
  await press('OK');
  await register('Tarvel#47:21');

  await see('UNABLE TO CONNECT TO THE WIFI NETWORK');
  await press('Try again');
  await see('Make sure you entered the right password.');
  await press('OK', 'Quick setup');
  const key = onTop(app.getByPlaceholder('Enter the network key'));
  await expect(key).toHaveValue('lime');
  await expect(key).toHaveAttribute('type', 'password');
  await key.fill(KEY);
  await press('OK');
  await register('Tarvel#47:21');
  await expect(await stepOn(page, app)).toHaveText('78.4 kg of MIRA, sent');
});
