import { expect, it } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { RemindMode, RemindType } from '@/app/config/reminders';
import { newPhone } from '../../../sim/testing/phone';
import { getDeviceSpecifyImpl } from './getDeviceSpecifyImpl';

it.each([
  [DeviceType.Tamsa, 'X_V1.1.0_Y', true],
  [DeviceType.Tamsa, 'X_V1.0.99_Y', false],
  [DeviceType.Corvik3, 'X_V1.1.11_Y', false],
  [DeviceType.Corvik3, 'x_t1.1.12_y', true],
  [DeviceType.Corvik3, '1.1.17', false],
  [DeviceType.Corvik4, 'X_V1.1.11_Y', false],
  [DeviceType.Corvik3Lite, 'X_V1.0.5_Y', true],
  [DeviceType.Corvik3Lite, 'X_V1.0.4_Y', false],
  [DeviceType.TamsaPlus, '', true],
  [DeviceType.Dashel, 'X_V9.9.9_Y', false],
])('a %s with firmware "%s" tells how its anti-lost alert is switched: %s', (type, text, tells) => {
  const model = getDeviceSpecifyImpl(type);
  model.setupVersion(text);
  expect(model.isSupportGetAntiLostStatus()).toBe(tells);
});

it.each([
  ['android', ['Pemra4', 'Corvik3', 'Corvik4Lite', 'Tamsa']],
  ['ios', ['Pemra4']],
] as const)('on %s only these are looked for before they are connected: %s', (os, names) => {
  newPhone({ os });
  const asked = ['Halvo', 'Pemra4', 'Dashel', 'Corvik3', 'Corvik4Lite', 'Tamsa', 'Virell', 'Oryne'];
  const scanned = asked.filter((name) =>
    getDeviceSpecifyImpl(name as DeviceType).needScanBeforeConnect(),
  );
  expect(scanned).toEqual(names);
});

it('answers for each model, and fails where a model has no answer', () => {
  const halvo = getDeviceSpecifyImpl(DeviceType.Halvo);
  const virell = getDeviceSpecifyImpl(DeviceType.VirellPlus);
  const oryne = getDeviceSpecifyImpl(DeviceType.Oryne);
  expect(halvo.getSupportedRemindModeByType(RemindType.WAKEUP)).not.toContain(RemindMode.MUTE);
  expect(halvo.getSupportedRemindModeByType(RemindType.EAT)).toContain(RemindMode.MUTE);
  expect(halvo.getCustomWatchButtonsType(true).map(({ value }) => value)).toEqual([17, 19, 18, 0]);
  expect(halvo.getCustomWatchButtonsType()).toHaveLength(17);
  expect(virell.getSupportedTimeFormat()).toEqual([]);
  expect(() => virell.getSnoozeRange()).toThrow();
  expect(() => oryne.getSupportedTimeFormat()).toThrow();
  expect(getDeviceSpecifyImpl(DeviceType.Fake).getSnoozeRange().min).toBe(5);
});
