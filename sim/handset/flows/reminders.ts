import { expect } from 'vitest';
import { RemindMode, RemindType } from '@/app/config/reminders';
import { flow } from '../flow';

flow('a Halvo gets a weekly reminder', { scene: 'halvo' }, async ({ app, phone }) => {
  await app.see(/^Last sync/);
  const { memory } = await app.until(() => phone.devices.linked);
  await app.press('Reminders');
  await app.see(/^ALARM, 06:45/);
  await app.press('ADD REMINDER', 'ICON', 'BILLS', 'TIME', 'OK', 'DATE', 'Back');
  await app.press('Sunday', 'Vibrate', 'OK');
  await app.see(/^BILLS, \d\d:\d\d, Sunday$/);
  expect(memory.reminders.at(-1)).toMatchObject({
    remindType: RemindType.BILL,
    remindMode: RemindMode.VIBRATION,
    weekRepeatMode: [0],
  });
});

flow('a Virell gets a repeated reminder', { scene: 'virell' }, async ({ app, phone }) => {
  await app.see(/^Last sync/);
  const watch = await app.until(() => phone.devices.linked);
  await app.press('Reminders');
  await app.see(/^ALARM, 06:45/);
  await app.press('ADD REMINDER');
  await app.until(() => watch.got('getRemindMaxCountByRemindType').length === 5);
  // A tile stays grey until the watch's last answer has come.
  await app.settle();
  await app.press('MEDICINE', 'BEGIN TIME', '7', 'OK', 'END TIME', 'OK');
  await app.press('CUSTOM REPEAT', '4 h', 'OK');
  await app.see('CUSTOM REPEAT, 4 h');
  await app.press('OK');
  await app.see('MEDICINE, 07:00');
  expect(watch.memory.remindersOne.at(-1)).toMatchObject({
    beginTime: 420,
    endTime: 1200,
    interval: 4,
  });
});
