/*
 * Takes accounts through their whole life in the simulated phone: signing up, signing in again,
 * changing the password, signing out and closing the account. What belongs to the app is looked up
 * in the phone's frame; the keyboard, the watch's settings, the sign-in sheets and the system's
 * dialogs are looked up in the page around it. The ways to sign up are rows of data from which one
 * loop makes a test each. Before an app is ended or restarted, the tests wait until what they look
 * for later has been stored.
 */
import type { FrameLocator } from '@playwright/test';
import {
  atRest,
  controls,
  expect,
  onTop,
  openSynced,
  press,
  showsBriefly,
  tap,
  test,
  untilKept,
} from './simulator';

/** Timed by the app's own clock: on a busy machine two clicks from outside lie too far apart. */
async function pressTwice(app: FrameLocator, name: string): Promise<void> {
  await atRest(app.owner().page());
  // A trial click checks that the button can be pressed without pressing it, since the clicks
  // below are made by script and wait for nothing.
  await onTop(app, name).click({ trial: true });
  await onTop(app, name).evaluate(async (button) => {
    const { x, y, width, height } = button.getBoundingClientRect();
    for (let presses = 0; presses < 2; presses += 1) {
      // Looks up anew what lies at the button's centre, so that the second press hits whatever has
      // taken its place 250 ms later, as a finger would.
      (document.elementFromPoint(x + width / 2, y + height / 2) as HTMLElement).click();
      await new Promise((resolve) => setTimeout(resolve, 250));
    }
  });
}

test('someone signs up by e-mail, and no field lies under the keyboard', async ({ page, app }) => {
  const keyboard = page.locator('.keyboard');
  const type = async (name: string, text: string) => {
    const field = app.getByPlaceholder(name).locator('visible=true');
    await tap(field);
    // Tried again until it holds, because keyboard and page may still be moving. The field's lower
    // edge has to lie above the keyboard's upper one: a field at 400, 40 high, fits above a
    // keyboard at 500.
    await expect(async () => {
      const [key, typed] = [await keyboard.boundingBox(), await field.boundingBox()];
      expect(typed!.y + typed!.height).toBeLessThan(key!.y);
    }).toPass();
    // Goes to whatever has the focus, so the tap on the field has to come first.
    await page.keyboard.type(text);
    await page.getByRole('button', { name: 'done' }).click();
  };
  await (await controls(page, 'Keyboard')).getByLabel('On-screen keyboard').check();

  await expect(onTop(app, 'SIGN UP WITH YOUR EMAIL')).toBeVisible();
  await showsBriefly(app, 'Please accept the terms', () => press(app, 'SIGN UP WITH YOUR EMAIL'));
  await app.getByRole('checkbox').click();
  await press(app, 'SIGN UP WITH YOUR EMAIL', 'Smartwatches and trackers', 'OK');
  await type('First name', 'Mia');
  await showsBriefly(app, 'Please enter your last name', () => press(app, 'OK'));
  await type('Last name', 'Lund');
  await press(app, 'OK', 'CHOOSE YOUR AVATAR', 'FROM LIBRARY');
  await page.getByRole('button', { name: 'Portrait' }).click();
  await press(app, 'Next', 'Next');
  await pressTwice(app, 'OK');
  // A double press may count only once. Had the second press counted too, the year would be here
  // already; it has to come with the single press that follows.
  await expect(app.getByText('1991')).toHaveCount(0);
  await press(app, 'OK');
  await expect(app.getByText('1991')).toHaveCount(1);
  await press(app, 'OK');
  await type('Email', 'mia@example.com');
  await type('Password', 'secret1');

  await press(app, 'SET YOUR GOALS', 'OK', 'OK', 'OK', 'OK');
  await expect(app.getByRole('heading', { name: 'Mia Lund' })).toBeVisible();
  await press(app, '170 cm', 'OK', 'OK', 'SKIP');
  await expect(app.getByText('Mia', { exact: true }).locator('visible=true').last()).toBeVisible();
  await expect(app.getByText('SELECT YOUR')).toHaveCount(0);
});

test('who signs in again finds the goals, and the watch gets them', async ({ page, address }) => {
  const app = await openSynced(page, address, 'watch');
  const goal = page.getByLabel('Goal, steps');
  await goal.fill('12000');
  // The next step ends the app.
  await untilKept(page, '"step":"12000"');
  // Storing the goal and coming to rest are two things, and both have to be over before the clock
  // is moved.
  await atRest(page);

  // After a week the session has to be renewed, and is refused.
  const faults = `${address}control/faults`;
  // Refuses up to nine attempts, so that trying again doesn't save the session.
  const refusal = { path: '/accounts/token', answer: 401, times: 9 };
  await page.request.post(faults, { data: refusal });
  // Seven days of 24 hours.
  await (await controls(page, 'App')).getByLabel('Clock, hours ahead').fill('168');
  // The sign-in page shows that the session has ended, and the address is still filled in.
  await expect(app.getByPlaceholder('Email')).toHaveValue('robin@example.com');
  // Lifted before a password is tried, so that the service itself judges it.
  await page.request.delete(faults);
  await controls(page, 'Settings of the watch');
  // The watch gets another goal while nobody is signed in. The 12000 at the end can then only have
  // come back with the account.
  await goal.fill('5000');

  await app.getByPlaceholder('Password').fill('wrong one');
  await showsBriefly(app, 'Invalid user or password', () => press(app, 'OK'));
  await app.getByPlaceholder('Password').fill('Rivanta1');
  await press(app, 'OK');
  await expect(goal).toHaveValue('12000');
});

/** A button of the app, an account on a sign-in service's sheet, or texts for the fields by their names. */
type Step = string | Record<string, string>;

const BY_EMAIL = 'SIGN UP WITH YOUR EMAIL';
const WATCHES = 'Smartwatches and trackers';
/**
 * The key "as" is reserved for an account on the sheet; no field of the app can be filled by that
 * name.
 */
const sam = { as: 'Sam Keller' };
/**
 * An object only fills in fields, so the press that confirms them is a step of its own.
 */
const names = [{ 'First name': 'Sam', 'Last name': 'Keller' }, 'OK'];
const entry = [{ Email: 'sam@example.com', Password: 'secret1' }, 'OK'];
const avatarToBirth = ['Next', 'Next', 'OK', 'OK', 'OK'];
/**
 * What proves each home after the restart. Where two things may show first, either will do.
 */
const homes = {
  watch: (app: FrameLocator) => app.getByText('Sam', { exact: true }),
  earbuds: (app: FrameLocator) =>
    app.getByRole('switch', { name: 'Equaliser' }).or(app.getByText('Troubleshooting')),
  // On Android the dashboard offers the export after a second.
  scale: (app: FrameLocator) => app.getByText(/^This week$|Google Fit/i),
};

/**
 * The steps differ by what is known already: with Apple no names are typed, with Google they are,
 * and Facebook after the profile replaces the e-mail and password.
 */
const signUps: [how: string, platform: string, home: keyof typeof homes, steps: Step[]][] = [
  ['with Google', 'Android', 'watch', ['Google', sam, WATCHES, 'OK', ...names, ...avatarToBirth]],
  [
    'with Facebook after the profile',
    'Android',
    'watch',
    [BY_EMAIL, WATCHES, 'OK', ...names, 'Next', 'Next', 'SKIP', 'Facebook', sam],
  ],
  ['by e-mail', 'Android', 'earbuds', [BY_EMAIL, 'Earphones', ...names, 'Next', ...entry]],
  ['with Apple, which tells the name,', 'iOS', 'earbuds', ['Apple', sam, 'Earphones', 'Next']],
  [
    'by e-mail',
    'Android',
    'scale',
    [BY_EMAIL, 'Smart devices', 'OK', { Alias: 'SAM' }, ...names, ...avatarToBirth, ...entry],
  ],
  ['with Apple', 'iOS', 'scale', ['Apple', sam, 'Smart devices', 'OK', ...avatarToBirth]],
];

for (const [how, platform, home, steps] of signUps)
  test(`who signs up ${how} finds the ${home} home at the next start`, async ({
    page,
    address,
  }) => {
    await page.goto(`${address}?scene=first start`);
    const app = page.frameLocator('iframe[title="Phone"]');
    // Only iOS has to be chosen; the rows for Android go on with the platform as it is.
    if (platform === 'iOS') await page.getByLabel('Platform').selectOption(platform);
    await app.getByRole('checkbox').click();
    for (const step of steps) {
      // A text is pressed in the app, an object with "as" presses that account in the page, and
      // any other object fills its fields: { Alias: 'SAM' } writes SAM into Alias.
      if (typeof step === 'string') await press(app, step);
      else if (step.as) await page.getByRole('button', { name: step.as }).click();
      else
        for (const [name, text] of Object.entries(step))
          await app.getByPlaceholder(name).locator('visible=true').fill(text);
    }
    const cards = {
      watch: ['SET YOUR GOALS', 'SELECT YOUR DEVICE'],
      earbuds: ['PAIR YOUR ORYNE'],
      scale: ['SET YOUR GOALS'],
    };
    // Each card has to be on top before it is skipped, because SKIP has the same name on all of
    // them. The watch has two to pass, the others one.
    for (const card of cards[home]) {
      await expect(onTop(app, card)).toBeVisible();
      await press(app, 'SKIP');
    }
    // The last name occurs in every way to sign up, typed or told by the service, so its being
    // stored shows that the profile will outlive the restart.
    await untilKept(page, 'Keller');
    await atRest(page);
    await page.getByRole('button', { name: 'Start the app again' }).click();
    await expect(homes[home](app).locator('visible=true').last()).toBeVisible();
  });

test('who signs out finds everything again, and who closes the account nothing', async ({
  page,
  app,
}) => {
  const settings = (...names: (string | RegExp)[]) => press(app, 'SETTINGS', ...names);
  // Runs in the page, where the simulator lives, and not in the app's frame.
  const network = (state: string) => page.evaluate(`simulator.phone.network.set('${state}')`);
  // Doesn't wait for an outcome, so that it serves for refused passwords as well as for accepted
  // ones.
  const signIn = async (password: string) => {
    await app.getByPlaceholder('Email').fill('noel@example.com');
    await app.getByPlaceholder('Password').fill(password);
    await press(app, 'OK');
  };
  // The device card shows that the sign-in worked; skipping it leaves the app ready for the
  // settings.
  const isIn = async () => {
    await expect(onTop(app, 'SELECT YOUR DEVICE')).toBeVisible();
    await press(app, 'SKIP');
  };
  await press(app, 'SKIP', 'Smartwatches and trackers');
  await signIn('Rivanta1');
  // Nobody has entered a profile for this account yet.
  await press(app, WATCHES, 'OK');
  for (const field of ['First name', 'Last name'])
    await app.getByPlaceholder(field).locator('visible=true').fill('Noel');
  await press(app, 'OK', ...avatarToBirth, 'SKIP');
  await isIn();
  // The address isn't confirmed yet, which the app asks about once a day.
  for (const name of ['Yes', 'OK'])
    await page.getByRole('alertdialog').getByRole('button', { name }).click();

  await settings('LOG OUT', 'OK');
  // No profile is asked for this time: the device card follows at once, so the one entered above
  // was found again.
  await signIn('Rivanta1');
  await isIn();

  await settings('PROFILE', /^Password/);
  for (const field of ['New', 'Repeat']) await app.getByLabel(field).fill('Rivanta2');
  await press(app, 'OK');
  // The settings have to be gone before the next OK, which is meant for what comes after them.
  await expect(app.getByRole('menu')).toHaveCount(0);
  await press(app, 'OK');
  // First the old password has to fail, then the new one has to work; either alone wouldn't prove
  // the change.
  await showsBriefly(app, 'Invalid user or password', () => signIn('Rivanta1'));
  await signIn('Rivanta2');
  await isIn();

  await settings('HELP', 'Delete account');
  // Without a network the account must stay, and the same button must still be there for the
  // second attempt.
  await network('off');
  await showsBriefly(app, 'Delete account failed', () => press(app, 'OK'));
  await network('on');
  await press(app, 'Delete account', 'OK', 'SKIP', 'Smartwatches and trackers');
  // After a mere end of the session the address stays filled in; after closing the account it must
  // not.
  await expect(app.getByPlaceholder('Email')).toHaveValue('');
  // This password was right until now, so the refusal shows that the account itself is gone.
  await showsBriefly(app, 'Invalid user or password', () => signIn('Rivanta2'));
});
