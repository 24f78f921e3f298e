/*
 * Runs the reminders tab inside the started app against a simulated phone and watch, and compares
 * the screen with the calls the watch got and the memory it holds. One service serves all tests.
 * `open` puts the scene in place, starts the app and waits until the link and the list have
 * settled, so it has to come first in a test. From there `choose`, `refused` and `editorClosed`
 * return once their sheet, card or editor is gone, which lets the next press meet the page
 * beneath.
 */
import { act, fireEvent, screen, within } from '@testing-library/react';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { RemindMode, RemindType } from '@/app/config/reminders';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { press } from '@/root/testing/fingers';
import { startApp } from '@/root/testing/startApp';
import { thePhone } from '../../../sim/testing/phone';
import { enterScene } from '../../../sim/testing/scene';
import { startService } from '../../../sim/testing/service';

let service: Awaited<ReturnType<typeof startService>>;
beforeAll(async () => void (service = await startService()));
afterAll(() => service.close());
afterEach(async () => {
  await ble.unPair('the test is over');
  vi.useRealTimers();
});

const until = (check: () => void) => vi.waitFor(check);
const settled = () => until(() => expect(stateStore.getState().control.reminderLoad).toBe(0));
/**
 * Looked up afresh on every call, as each test enters a scene of its own.
 */
const watch = () => thePhone().devices.inHand;

/** Opens the tab at 14:20 on the last day of April. */
async function open(name: string) {
  // Only `Date` is faked: timers run on, so the waits on the screen still work. Month 3 is April,
  // and 14:20 is minute 860 of the day.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 3, 30, 14, 20) });
  enterScene(service, name, { os: 'ios' });
  await startApp(/^Last sync/);
  await until(() => expect(stateStore.getState().local.device.isConnect).toBe(true));
  await press('Reminders');
  // A scene given to `open` must list a reminder at 06:45.
  await screen.findByText('06:45');
  await settled();
}

/** Opens a field's sheet, turns its wheels by keys and confirms. Answers what the wheels showed last. */
async function choose(field: string | RegExp, turns: Record<string, string> = {}) {
  await press(field);
  const sheet = document.querySelector<HTMLElement>('[role=dialog]')!;
  // The keys go one by one in the order written, so the second wheel turns from where the first
  // has left the sheet.
  for (const [wheel, key] of Object.entries(turns))
    await act(async () => void fireEvent.keyDown(within(sheet).getByLabelText(wheel), { key }));
  // Read before OK, since the sheet goes away with it. A sheet without wheels answers an empty
  // string.
  const shown = [...sheet.querySelectorAll('[role=slider]')].map((wheel) =>
    wheel.getAttribute('aria-valuetext'),
  );
  await press(within(sheet).getByLabelText('OK'));
  await until(() => expect(sheet.isConnected).toBe(false));
  return shown.join(' ');
}

async function refused(text: RegExp) {
  const card = await screen.findByText(text);
  await press('OK');
  await until(() => expect(card.isConnected).toBe(false));
}

const editorClosed = () => until(() => expect(screen.queryByLabelText('Back')).toBeNull());

test('a refused reminder keeps its choices, and a double press saves it once', async () => {
  await open('halvo');
  await screen.findByText('M,T,W,T,F,S,S');
  await press(/^ALARM, 06:45/);
  await press('OK');
  await editorClosed();
  // An unchanged reminder closes the editor without an edit being sent.
  expect(watch().got('editRemind')).toEqual([]);

  await press(/^MEDICINE, 08:00/);
  await press(/× 2$/);
  await press('ICON, MEDICINE');
  await press(await screen.findByText('ALARM'));
  await until(() => expect(screen.queryByLabelText(/× 2$/)).toBeNull());
  await until(() => expect(screen.queryByText('BILLS')).toBeNull());
  await press('OK');
  await refused(/^To save a reminder/);

  const reads = watch().got('getAllRemind').length;
  await press('Reminders');
  // The day is today and 08:00 has gone by at 14:20, so `chooseDay` shows a toast and leaves the
  // draft as it was.
  await choose('DATE');
  await screen.findByText(/^Please choose the date or time that is later/);
  expect(watch().got('getAllRemind')).toHaveLength(reads);
  // Home stays on the 30th, which is today, and the turn to the next month keeps that day.
  expect(await choose('DATE', { DAY: 'Home', MONTH: 'ArrowDown' })).toBe('30 May 2024');
  expect(screen.getByLabelText('Monday').getAttribute('aria-checked')).toBe('false');
  await press('Vibrate');
  const confirm = screen.getByLabelText('OK');
  // The second click meets a page that is being left, so a single edit reaches the watch.
  for (let times = 0; times < 2; times += 1) await act(async () => void fireEvent.click(confirm));
  await screen.findByLabelText(/^ALARM, .*30.*, 08:00$/);
  expect(watch().got('editRemind')).toHaveLength(1);
  expect(watch().memory.reminders[1]).toMatchObject({
    remindType: RemindType.WAKEUP,
    remindMode: RemindMode.VIBRATION,
    weekRepeatMode: [],
  });
});

test('a full, a refusing and an absent watch leave the list as it is', async () => {
  await open('pemra');
  const [first] = watch().memory.reminders;
  // Ids 0 to 9 ring on the hour from 00:00 to 09:00, so turning the first by one hour meets the
  // second.
  const ten = Array.from({ length: 10 }, (_, id) => ({ ...first!, id, time: 60 * id }));
  await act(async () => watch().change({ reminders: ten }));
  await screen.findByText('09:00');
  await press('ADD REMINDER');
  await refused(/^The number of reminders/);

  await press(/^ALARM, 00:00/);
  await screen.findByText('ALERT TYPE');
  await until(() =>
    expect(screen.getByLabelText('Vibrate').parentElement?.children).toHaveLength(1),
  );
  expect(await choose('TIME, 0:00', { HOURS: 'ArrowDown' })).toBe('1 00');
  await press('OK');
  await refused(/^A reminder with same time/);
  await choose('TIME, 1:00', { MINS: 'End' });
  // The editor closes without waiting for the answer, so the failed write shows just in the list,
  // which still has 00:00.
  watch().nextCall('fails', 'editRemind');
  await press('OK');
  await editorClosed();
  await settled();
  expect(watch().got('editRemind')).toHaveLength(1);
  screen.getByText('00:00');

  await press(/^ALARM, 00:00/);
  await screen.findByText('ALERT TYPE');
  // With the editor already open, it is the check in `save` that refuses, and the editor stays
  // until Back.
  await act(async () => thePhone().devices.link.setBluetooth(false));
  await until(() => expect(stateStore.getState().local.device.isConnect).toBe(false));
  await press('OK');
  await refused(/^Please pair your smart watch first!$/);
  await press('Back');
  await editorClosed();
  for (const action of ['ADD REMINDER', /^ALARM, 09:00/]) {
    await press(action);
    await refused(/^Please pair your smart watch first!$/);
  }
  expect(screen.queryByText('ALERT TYPE')).toBeNull();
});

test('none is deleted in place of another that the watch holds when it comes back', async () => {
  await open('halvo');
  const [alarm, , event, ...others] = watch().memory.reminders;
  fireEvent.mouseDown(await screen.findByLabelText(/^MEDICINE, 08:00/), { buttons: 1 });
  await press(await screen.findByLabelText(/^DELETE MEDICINE/));

  // The event now bears id 1, which belonged to the medicine when the question about deleting was
  // asked.
  const held = [alarm!, { ...event!, id: 1, time: 20 * 60 }, ...others];
  watch().memory.reminders = held;
  await act(async () => watch().loseLink());
  await screen.findByText('20:00');
  expect(screen.queryByText('08:00')).toBeNull();
  await press('OK');
  await settled();
  expect(watch().got('deleteRemind')).toEqual([]);
  expect(watch().memory.reminders).toBe(held);
});

test("another watch's show once it has told them, and none until then", async () => {
  await open('several devices');
  const other = thePhone().devices.get('Corvik4 3871');
  other.memory.reminders = [{ ...other.memory.reminders[0]!, time: 20 * 60 }];
  // The first read fails, so the list is still empty after the switch, and 20:00 has to come from
  // a later read.
  other.nextCall('fails', 'getAllRemind');
  await press('Home', 'Halvo');
  const row = screen.getByRole('group', { name: other.name });
  await press(within(row).getByText('USE'), 'OK');
  await until(() => expect(stateStore.getState().local.device.name).toBe(other.name));
  expect(stateStore.getState().local.reminders).toEqual([]);
  await press('Reminders');
  await screen.findByText('20:00');
});

test('a Virell offers the types that have room, and an event whose time is past begins tomorrow', async () => {
  await open('virell');
  await press('ADD REMINDER');
  const event = await screen.findByText('EVENT');
  const colour = (label: HTMLElement) =>
    label.parentElement?.querySelector('path')?.getAttribute('stroke');
  // The stroke of the icon tells whether a type has room: red for EVENT, grey for DRINK, whose
  // press opens no editor.
  await until(() => expect(colour(event)).toBe('#D42625'));
  expect(colour(screen.getByText('DRINK'))).toBe('#A5A5A5');
  await press(screen.getByText('DRINK'));
  expect(screen.queryByText('BEGIN TIME')).toBeNull();

  await press(event);
  // One minute back from 14:20 is 14:19, past for today, so the date sheet begins at 1 May. The
  // watch gets 14 × 60 + 19 = 859.
  expect(await choose('TIME', { MINS: 'ArrowUp' })).toBe('14 19');
  expect(await choose('DATE')).toBe('1 May 2024');
  await press('OK');
  await editorClosed();
  await screen.findByText('14:19');
  expect(watch().memory.remindersOne.at(-1)).toMatchObject({ id: 4, day: 20240501, time: 859 });

  // Without the intervals the sheet has no wheels, and its OK keeps the 2 hours the reminder had.
  watch().nextCall('fails', 'getSupportedRemindIntervalsByRemindType');
  await press(/^DRINK, 09:00/);
  expect(await choose('CUSTOM REPEAT, 2 h')).toBe('');
  expect(await choose('BEGIN TIME, 9:00', { HOURS: 'Home' })).toBe('0 00');
  expect(await choose('END TIME, 18:00')).toBe('18 00');
  await press('OK');
  await screen.findByText('00:00');
  expect(watch().memory.remindersOne[1]).toMatchObject({ beginTime: 0, interval: 2 });

  // The app once told it midnight as "not set".
  const unset = watch().memory.remindersOne.map((each) => ({ ...each, endTime: -1 }));
  await act(async () => watch().change({ remindersOne: unset }));
  await press(/^DRINK, 00:00/);
  expect(await choose('END TIME, 0:00')).toBe('0 00');
  await press('OK');
  await editorClosed();
  // The sheet shows 0:00 for the unset end, yet 0 differs from the held -1, so saving writes it.
  await until(() => expect(watch().memory.remindersOne[1]).toMatchObject({ endTime: 0 }));
});
