import { test as base, expect, type FrameLocator, type Locator, type Page } from '@playwright/test';
import { setClock } from '../sim/phone/setClock';
import { beginTestTime } from '../sim/testing/testTime';

declare global {
  interface Window {
    /** How many of this window's requests aren't answered yet. */
    unanswered?: number;
    /** The time at which its clock stands. */
    stoppedAt?: number;
  }
}

interface Fixtures {
  /** Of the simulator. Its service is as at the start, and all clocks show the time at which flows begin. */
  address: string;
  /** The app inside the phone's frame, started. */
  app: FrameLocator;
}

const PHONE = 'iframe[title="Phone"]';

/** Runs in each window. A request counts until the app has had the time to follow it with the next. */
function countRequests(): void {
  const send = window.fetch.bind(window);
  const count = (more: number) => (window.unanswered = (window.unanswered ?? 0) + more);
  const end = () => setTimeout(count, 30, -1);
  window.fetch = (...request) => {
    count(1);
    const answer = send(...request);
    answer.then((response) => response.clone().arrayBuffer()).then(end, end);
    return answer;
  };
}

/** A busy browser may take the focus from the app's frame just after the first press there, which would end a drag. */
function keepDrags(): void {
  window.addEventListener('blur', (event) => event.stopImmediatePropagation());
}

/** Each worker opens a simulator of its own; each test gets a browser and a service without a past. */
export const test = base.extend<Fixtures, { simulator: string }>({
  simulator: [
    async ({}, provide) => {
      const { openSimulator } = (await import('../scripts/simulator.mjs')) as {
        openSimulator: () => Promise<{ address: string; close: () => void }>;
      };
      const simulator = await openSimulator();
      await provide(simulator.address);
      simulator.close();
    },
    { scope: 'worker' },
  ],
  address: async ({ simulator, context }, provide) => {
    // The service runs in this process.
    const { ahead, setBack } = beginTestTime();
    await context.addInitScript(
      `(${String(setClock)})(window, (time) => window.stoppedAt ?? time + ${ahead})`,
    );
    await context.addInitScript(countRequests);
    await context.addInitScript(keepDrags);
    await context.request.post(`${simulator}control/scene`, {
      data: { name: 'first start' },
      failOnStatusCode: true,
    });
    await provide(simulator);
    setBack();
  },
  app: async ({ page, address }, provide) => {
    await page.goto(address);
    await provide(page.frameLocator(PHONE));
  },
});

/** Waits until the app has the service's answers, and no page is too new to take a press. */
export async function atRest(page: Page): Promise<void> {
  await page.waitForFunction((phone) => {
    const app = document.querySelector<HTMLIFrameElement>(phone)?.contentWindow ?? window;
    const guards = [...app.document.querySelectorAll('[data-testid="just opened"]')];
    return !app.unanswered && !guards.some((guard) => guard.checkVisibility());
  }, PHONE);
}

/** It is looked for again once the app is at rest: the first find may be of a page that was being left. */
async function ready(target: Locator): Promise<Locator> {
  await target.first().waitFor();
  await atRest(target.page());
  return target;
}

export const tap = async (target: Locator): Promise<void> => (await ready(target)).click();

/** Of the pages on the stack only the one on top can be seen. */
export const onTop = (app: FrameLocator, name: string | RegExp): Locator =>
  app.getByRole('button', { name, exact: true }).locator('visible=true').last();

export async function press(app: FrameLocator, ...names: (string | RegExp)[]): Promise<void> {
  for (const name of names) await tap(onTop(app, name));
}

/** Puts the mouse down in the middle of it, once that can be reached; answers where. */
export async function grab(target: Locator): Promise<{ x: number; y: number }> {
  await (await ready(target)).hover();
  const { x, y, width, height } = (await target.boundingBox())!;
  await target.page().mouse.down();
  return { x: x + width / 2, y: y + height / 2 };
}

export async function drag(target: Locator, right: number, down = 0): Promise<void> {
  const { mouse } = target.page();
  const { x, y } = await grab(target);
  await mouse.move(x + right, y + down, { steps: 10 });
  await mouse.up();
}

/** A long press, which lasts until the app has taken it for one. */
export async function hold(target: Locator, until: Locator): Promise<void> {
  await grab(target);
  await expect(until).toBeVisible();
  await target.page().mouse.up();
}

/** For a gesture that only counts when it is quick: the app's clock stands meanwhile. */
export async function inNoTime(app: FrameLocator, gesture: () => Promise<unknown>): Promise<void> {
  const body = app.locator('body');
  await atRest(body.page());
  await body.evaluate(() => (window.stoppedAt = Date.now()));
  await gesture();
  await body.evaluate(() => delete window.stoppedAt);
}

/** Expects the steps to show a text or label that goes by itself, as a toast does. The page keeps watch, so none is missed. */
export async function showsBriefly(
  app: FrameLocator,
  name: string,
  steps: () => Promise<unknown>,
): Promise<void> {
  const watch = await app.locator('body').evaluateHandle((body: HTMLElement, name) => {
    const seen = { wasShown: false };
    const observer = new MutationObserver(() => {
      const labelled = [...body.querySelectorAll(`[aria-label="${name}"]`)];
      seen.wasShown =
        labelled.some((view) => view.checkVisibility()) ||
        (body.textContent.includes(name) && body.innerText.includes(name));
      if (seen.wasShown) observer.disconnect();
    });
    observer.observe(body, { subtree: true, childList: true, characterData: true });
    return seen;
  }, name);
  await steps();
  await expect.poll(() => watch.evaluate(({ wasShown }) => wasShown), name).toBe(true);
}

/** Waits until the app has written this down for its next start. */
export const untilKept = (page: Page, text: string | RegExp): Promise<void> =>
  expect
    .poll(() =>
      // Each part of the state is a JSON text within one.
      page.evaluate(() =>
        (window.simulator?.phone.disk.texts.get('persist:root') ?? '').replaceAll('\\', ''),
      ),
    )
    .toMatch(text);

/** A section of the panel, with its group opened. */
export async function controls(page: Page, title: string): Promise<Locator> {
  const section = page.locator(`.controls section[aria-label="${title}"]`);
  const group = await section.evaluate((found) => found.parentElement?.dataset.group);
  if (group) await page.getByRole('tab', { name: group, exact: true }).click();
  return section;
}

/** Lets the devices hurry through what is not the flow's subject. */
export async function hurried(page: Page, steps: () => Promise<unknown>): Promise<void> {
  const setPace = (pace: number) =>
    page.waitForFunction(
      (to) => window.simulator && (window.simulator.phone.devices.pace = to),
      pace,
    );
  await setPace(0.01);
  await steps();
  await setPace(1);
}

/** The app in a scene with a watch, once the first sync is over. */
export async function openSynced(page: Page, address: string, scene: string) {
  await page.goto(`${address}?scene=${scene}`);
  const app = page.frameLocator(PHONE);
  await hurried(page, async () => {
    await expect(app.getByText(/^Last sync .* at /)).toBeVisible();
    await atRest(page);
    await expect(app.getByRole('progressbar', { name: 'Refresh' })).toBeHidden();
  });
  return app;
}

export { expect };
