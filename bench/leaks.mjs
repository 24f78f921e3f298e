import { freeCores } from '../scripts/freeCores.mjs';
import { openSimulator } from '../scripts/simulator.mjs';
import { withBrowser } from './support/withBrowser.mjs';

const SETTLED = 5;
const ROUNDS = 50;
const GROWTH = 1.1;
const STEADY_READINGS = 4;
const kinds = ['listeners', 'timers', 'subscriptions'];

/**
 * The engine only interprets, as a phone's does. Its compilers put a megabyte or two of machine code on the heap for
 * whatever runs often, the driver's scripts too. Nor does it drop code that has lain idle, which would hide growth.
 */
const interpreted = ['--js-flags=--no-sparkplug --no-maglev --no-turbofan --no-flush-bytecode'];

/** The main page of each flow: its scene, the way to where it opens, and the presses that open and close it. */
const pages = {
  'a detail page': { scene: 'halvo', round: [/STEPS$/, 'Home'] },
  'the community': { scene: 'halvo', round: ['Community', 'Home'] },
  'the settings': { scene: 'halvo', round: ['SETTINGS', 'HEART RATE', 'Back key', 'Back key'] },
  'the paired devices': { scene: 'halvo', round: [/Halvo$/, 'Back key'] },
  'a new reminder': { scene: 'halvo', way: ['Reminders'], round: ['ADD REMINDER', 'Back'] },
  'the creations': { scene: 'halvo', way: ['Watch faces'], round: ['MY CREATIONS', 'Close'] },
  "the earbuds' settings": { scene: 'earbuds', round: ['SETTINGS', 'Back key'] },
  "a scale's chart": { scene: 'scale', round: [/^Weight \d/, 'DASHBOARD'] },
  "a scale's settings": {
    scene: 'scale',
    way: ['SETTINGS'],
    round: ['DEVICE MANAGEMENT', 'Back key'],
  },
};

/**
 * Runs in the app's frame before the app. Whoever can be listened to keeps the listeners in a set, the device's events
 * and the phone's among them; the store keeps them in a map.
 */
function countWhatIsLeft() {
  if (window === window.top) return;
  const holders = [];
  const known = new WeakSet();
  const note = (holder, value) => {
    const isListener = typeof value === 'function' || typeof value?.listener === 'function';
    if (!isListener || known.has(holder)) return;
    known.add(holder);
    holders.push(new WeakRef(holder));
  };
  const { add } = Set.prototype;
  const { set } = Map.prototype;
  Object.assign(Set.prototype, {
    add(value) {
      note(this, value);
      return add.call(this, value);
    },
  });
  Object.assign(Map.prototype, {
    set(key, value) {
      if (typeof key === 'number') note(this, value);
      return set.call(this, key, value);
    },
  });
  window.listenersLeft = () => {
    holders.splice(0, Infinity, ...holders.filter((holder) => holder.deref()));
    return holders.reduce((sum, holder) => sum + (holder.deref()?.size ?? 0), 0);
  };
}

/**
 * Runs before the app. The engine keeps the first getter of a kind with the objects' shape, and that of a layout event
 * holds a view: now and then one closed page would stay with it. So a getter that holds nothing comes first.
 */
function takeLayoutEventsShape() {
  window.firstLayoutEvent = Object.defineProperty({ layout: {} }, 'target', {
    enumerable: true,
    get: () => null,
  });
}

async function readOnce(page, session) {
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize: heap } = await session.send('Runtime.getHeapUsage');
  const { jsEventListeners } = await session.send('Memory.getDOMCounters');
  const inSets = await page.frames()[1].evaluate(() => window.listenersLeft());
  // On Android every timer of the app is the phone's.
  const onPhone = await page.evaluate(() => {
    const { phone } = window.simulator;
    return {
      timers: phone.module('TimerUtilsModule').count(),
      subscriptions: phone.devices.linked?.eventsHeard ?? 0,
    };
  });
  return { heap, listeners: jsEventListeners + inSets, ...onPhone };
}

/**
 * The least of each figure, once none of the counts falls any more. What is left behind is in every reading. One alone
 * may also hold what passes: the browser counts a replaced listener until it is collected, and a screen whose code is
 * still to be read waits in a set.
 */
async function left(page, session) {
  // The short time limits of the last round are over by then.
  await page.waitForTimeout(6000);
  const least = await readOnce(page, session);
  for (let steady = 0; steady < STEADY_READINGS;) {
    await page.waitForTimeout(300);
    const now = await readOnce(page, session);
    steady = kinds.some((kind) => now[kind] < least[kind]) ? 0 : steady + 1;
    for (const figure of Object.keys(least)) least[figure] = Math.min(least[figure], now[figure]);
  }
  return least;
}

async function measurePage(page, address, [name, { scene, way = [], round }]) {
  await page.addInitScript(countWhatIsLeft);
  await page.addInitScript(takeLayoutEventsShape);
  await page.goto(`${address}?scene=${scene}`);
  const app = page.frameLocator('iframe[title="Phone"]');
  const press = async (label) => {
    if (label === 'Back key') {
      await page.waitForTimeout(350);
      return page.getByRole('button', { name: label }).click();
    }
    const found = app
      .getByRole('button', { name: label, exact: true })
      .or(app.getByLabel(label, { exact: true }));
    return found.locator('visible=true').last().click();
  };
  // The first sync is over by then.
  await page.waitForTimeout(15_000);
  for (const label of way) await press(label);

  const session = await page.context().newCDPSession(page);
  let before;
  for (let done = 1; done <= ROUNDS; done += 1) {
    for (const label of round) await press(label);
    if (done === SETTLED) before = await left(page, session);
  }
  const after = await left(page, session);
  const more = kinds.reduce((sum, kind) => sum + Math.max(0, after[kind] - before[kind]), 0);
  const told = kinds.map((kind) => `${kind} ${before[kind]} to ${after[kind]}`).join(', ');
  const growth = after.heap / before.heap;
  return [
    {
      name: `left behind by ${name} in ${ROUNDS} rounds (${told})`,
      value: more,
      target: 0,
      ok: more === 0,
    },
    {
      name: `its heap after the last round, against ${(before.heap / 2 ** 20).toFixed(1)} MB after the fifth`,
      value: growth.toFixed(2),
      target: GROWTH,
      ok: growth <= GROWTH,
    },
  ];
}

/** What stays behind when a page is opened and closed again and again. */
export async function measure({ browserPath }) {
  const rows = new Map();
  const waiting = Object.entries(pages);
  // No time is taken here, so the pages go side by side, each with a service of its own.
  const worker = async () => {
    const { address, close } = await openSimulator();
    for (let entry = waiting.shift(); entry; entry = waiting.shift()) {
      const walk = (page) => measurePage(page, address, entry);
      const viewport = { width: 1280, height: 940 };
      rows.set(entry[0], await withBrowser(browserPath, viewport, walk, interpreted));
    }
    close();
  };
  await Promise.all(Array.from({ length: freeCores(1.5) }, worker));
  return Object.keys(pages).flatMap((name) => rows.get(name));
}
