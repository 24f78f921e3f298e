import type { FrameLocator } from '@playwright/test';
import { expect, test } from './simulator';

/** Of the pages on the stack only the one on top can be seen. */
const onTop = (app: FrameLocator, name: string | RegExp) =>
  app.getByRole('button', { name, exact: true }).locator('visible=true').last();

async function press(app: FrameLocator, ...names: (string | RegExp)[]): Promise<void> {
  for (const name of names) await onTop(app, name).click();
}

test('someone signs up by e-mail, and no field lies under the keyboard', async ({ page, app }) => {
  const keyboard = page.locator('.keyboard');
  const type = async (name: string, text: string) => {
    const field = app.getByPlaceholder(name).locator('visible=true');
    await field.click();
    await expect(async () => {
      const [key, typed] = [await keyboard.boundingBox(), await field.boundingBox()];
      expect(typed!.y + typed!.height).toBeLessThan(key!.y);
    }).toPass();
    await page.keyboard.type(text);
    await page.getByRole('button', { name: 'done' }).click();
  };
  await page.getByLabel('On-screen keyboard').check();

  await press(app, 'SIGN UP WITH YOUR EMAIL');
  await expect(app.getByText('Please accept the terms')).toBeVisible();
  await app.getByRole('checkbox').click();
  await press(app, 'SIGN UP WITH YOUR EMAIL', 'Smartwatches and trackers', 'OK');
  await type('First name', 'Mia');
  await press(app, 'OK');
  await expect(app.getByText('Please enter your last name')).toBeVisible();
  await type('Last name', 'Lund');
  await press(app, 'OK', 'CHOOSE YOUR AVATAR', 'FROM LIBRARY');
  await page.getByRole('button', { name: 'Portrait' }).click();
  await press(app, 'Next', 'Next', 'OK', 'OK', 'OK');
  await type('Email', 'mia@example.com');
  await type('Password', 'secret1');

  await press(app, 'SET YOUR GOALS', 'OK', 'OK', 'OK', 'OK');
  await expect(app.getByRole('heading', { name: 'Mia Lund' })).toBeVisible();
  await press(app, '170 cm', 'OK', 'OK', 'SKIP');
  await expect(app.getByText('Mia', { exact: true }).locator('visible=true').last()).toBeVisible();
  await expect(app.getByText('SELECT YOUR')).toHaveCount(0);
});

test('who signs in again finds the goals, and the watch gets them', async ({ page, address }) => {
  await page.goto(`${address}?scene=watch`);
  const app = page.frameLocator('iframe[title="Phone"]');
  const goal = page.getByLabel('Goal, steps');
  await expect(app.getByText(/^Last sync .* at /)).toBeVisible({ timeout: 15_000 });
  await goal.fill('12000');
  // The app needs a moment to write it down, and is ended by the next step.
  await page.waitForTimeout(500);

  // After a week the session has to be renewed, and is refused.
  const faults = `${address}control/faults`;
  const refusal = { path: '/accounts/token', answer: 401, times: 9 };
  await page.request.post(faults, { data: refusal });
  await page.getByLabel('Clock, hours ahead').fill('168');
  await expect(app.getByPlaceholder('Email')).toHaveValue('robin@example.com');
  await page.request.delete(faults);
  await goal.fill('5000');

  await app.getByPlaceholder('Password').fill('wrong one');
  await press(app, 'OK');
  await expect(app.getByText('Invalid user or password')).toBeVisible();
  await app.getByPlaceholder('Password').fill('Rivanta1');
  await press(app, 'OK');
  await expect(goal).toHaveValue('12000', { timeout: 15_000 });
});

test('Apple tells the name of whoever signs up for earbuds', async ({ page, app }) => {
  await page.getByLabel('Platform').selectOption('iOS');
  await app.getByRole('checkbox').click();
  await press(app, 'Apple');
  await page.getByRole('button', { name: 'Sam Keller' }).click();
  await press(app, 'Earphones', 'Next', 'SKIP');
  await expect(app.getByRole('heading', { name: 'Earphones' })).toBeVisible();
});

test('who signs out finds everything again, and who closes the account nothing', async ({
  page,
  app,
}) => {
  const account = async (what: string) => {
    await page.getByRole('button', { name: 'Open the developer page' }).click();
    await press(app, what);
  };
  const signIn = async (password: string) => {
    await app.getByPlaceholder('Email').fill('noel@example.com');
    await app.getByPlaceholder('Password').fill(password);
    await press(app, 'OK');
  };
  const isIn = () => expect(onTop(app, 'SELECT YOUR DEVICE')).toBeVisible();
  await press(app, 'SKIP', 'Smartwatches and trackers');
  await signIn('Rivanta1');
  await isIn();

  await account('Change the password');
  await app.getByRole('textbox').locator('visible=true').last().fill('Rivanta2');
  await app.getByText('OK', { exact: true }).click();
  await press(app, 'OK');
  await signIn('Rivanta1');
  await expect(app.getByText('Invalid user or password')).toBeVisible();
  await signIn('Rivanta2');
  await isIn();

  await account('Delete the account');
  await press(app, 'OK', 'SKIP', 'Smartwatches and trackers');
  await expect(app.getByPlaceholder('Email')).toHaveValue('');
  await signIn('Rivanta2');
  await expect(app.getByText('Invalid user or password')).toBeVisible();
});
